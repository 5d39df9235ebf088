/*
 * Pins down what the report helpers return for names, subtitles, icons, permissions and payments,
 * and which records the buildOptimistic functions make before the server answers. Before each test
 * the store is emptied and given the same session, four people and workspace P, so a test adds
 * just the reports and actions it is about. The chat and comment builders make those records from
 * defaults that a test overrides. Many helpers look up related records in the store by ID, so
 * within a test the order of writes and checks matters.
 */
import {beforeAll, beforeEach, expect, it, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import Log from '@src/libs/diagnostics/Log';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {
    buildOptimisticAddCommentReportAction,
    buildOptimisticAnnounceChat,
    buildOptimisticChatReport,
    buildOptimisticEmptyReport,
    buildOptimisticExpenseReport,
    buildOptimisticHoldReportActionComment,
    buildOptimisticInvoiceReport,
    buildOptimisticIOUReport,
    buildOptimisticIOUReportAction,
    buildOptimisticModifiedExpenseReportAction,
    buildOptimisticMoneyRequestEntities,
    canDeleteReportAction,
    canIOUBePaid,
    canSubmitReport,
    canUserPerformWriteAction,
    generateReportID,
    getChatRoomSubtitle,
    getGroupChatName,
    getIcons,
    getIOUReportActionDisplayMessage,
    getMoneyRequestSpendBreakdown,
    getNextApproverAccountID,
    getParticipantsAccountIDsForDisplay,
    getReasonAndReportActionThatRequiresAttention,
    getReportName,
    getRootParentReport,
    populateOptimisticReportFormula,
} from '.';
import {getDisplayNameForParticipant} from './wording/participants';

/**
 * The session belongs to ME, who is admin and owner of the workspace. ANN approves there, BOB has
 * no part in it, and GUEST is known by a phone number alone.
 */
const [ME, ANN, BOB, GUEST] = [1, 2, 3, 9];
const POLICY = {
    id: 'P',
    name: 'Harbor',
    type: 'team',
    role: 'admin',
    owner: 'me@harbor.co',
    approver: 'ann@harbor.co',
    outputCurrency: 'USD',
    approvalMode: 'BASIC',
} satisfies Policy;

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});
// Clearing has to come before the seeding, or records of the test before, such as an archived chat
// or a changed role, would decide the next result.
beforeEach(async () => {
    await Lodex.clear();
    await Lodex.multiSet({
        session: {accountID: ME, email: 'me@harbor.co'},
        personalDetailsList: {
            [ME]: {accountID: ME, login: 'me@harbor.co', displayName: 'Mia Me', firstName: 'Mia'},
            [ANN]: {accountID: ANN, login: 'ann@harbor.co', displayName: 'Ann Lee', firstName: 'Ann'},
            [BOB]: {accountID: BOB, login: 'bob@harbor.co', displayName: 'Bob Ray', firstName: 'Bob'},
            [GUEST]: {accountID: GUEST, login: '+4915112345678@tallivo.sms', displayName: '+4915112345678'},
        },
        policy_P: POLICY,
    });
});

const people = (...accountIDs: number[]) => Object.fromEntries(accountIDs.map((id) => [id, {notificationPreference: 'always' as const}]));
/**
 * The given fields come last and so win over the defaults: type 'expense' turns the chat into a
 * money report that keeps ID 10 and the two participants.
 */
const chat = (fields: Partial<Report> = {}): Report => ({reportID: '10', type: 'chat', participants: people(ME, ANN), ...fields});
/**
 * Written by ANN unless a test says otherwise, which matters where rights depend on the author.
 * The cast lets tests give only the fields that their kind of action needs.
 */
const comment = (fields: object = {}) =>
    ({
        reportActionID: 'a',
        actionName: 'ADDCOMMENT',
        created: '2026-01-01 10:00:00.000',
        actorAccountID: ANN,
        message: [{html: 'Hi', text: 'Hi'}],
        ...fields,
    }) as ReportAction;

// An unnamed chat lists first names without the user, while a group counts the user in, so the
// same three people give "Ann, Bob" and "Ann, Bob, Mia". Totals are in cents: 1234 reads as
// $12.34. A task's title loses its tags, and its entities are decoded.
test.each([
    ['a chat with one person', chat(), 'Ann Lee'],
    ['a chat with somebody known by telephone only', chat({participants: people(ME, GUEST)}), '+49 1511 2345678'],
    ['a chat with several', chat({participants: people(ME, ANN, BOB)}), 'Ann, Bob'],
    ['a group', chat({chatType: 'group', participants: people(ME, ANN, BOB)}), 'Ann, Bob, Mia'],
    ['a group with a name', chat({chatType: 'group', reportName: 'Lunch'}), 'Lunch'],
    ['the own space', chat({chatType: 'selfDM', participants: people(ME)}), 'Mia Me (You)'],
    ['a room', chat({chatType: 'policyRoom', reportName: '#trips'}), '#trips'],
    ['the own workspace chat', chat({chatType: 'policyExpenseChat', policyID: 'P', isOwnPolicyExpenseChat: true}), 'Harbor'],
    ["a member's workspace chat", chat({chatType: 'policyExpenseChat', policyID: 'P', ownerAccountID: ANN}), 'Ann Lee'],
    ['a task', chat({type: 'task', reportName: 'Call <strong>Ann</strong> &amp; Bob'}), 'Call Ann & Bob'],
    ['a draft without expenses', chat({type: 'expense', policyID: 'P', currency: 'USD', total: 0}), 'Harbor owes $0.00'],
    [
        'an approved IOU',
        chat({type: 'iou', managerID: ANN, total: 1234, currency: 'USD', stateNum: 2, statusNum: 3}),
        'Ann Lee approved $12.34',
    ],
    ['a business that an invoice goes to', chat({chatType: 'invoice', invoiceReceiver: {type: 'individual', accountID: BOB}}), 'Bob Ray'],
])('names %s', (_what, report, name) => {
    expect(getReportName(report)).toBe(name);
});

// The action holds only the ID of invoice 11. That invoice leads to chat 10, where BOB is the
// receiver and the user's workspace the sender, so both reports have to be stored before the
// sentence is asked for.
test('an invoice that was paid elsewhere asks its sender for a bank account, and says how much was paid', async () => {
    await Lodex.multiSet({
        report_10: chat({chatType: 'invoice', policyID: 'P', invoiceReceiver: {type: 'individual', accountID: BOB}}),
        report_11: chat({reportID: '11', chatReportID: '10', type: 'invoice', policyID: 'P', ownerAccountID: ME}),
    });
    const originalMessage = {type: 'pay', paymentType: 'Elsewhere', amount: 15000, currency: 'EUR', IOUReportID: '11'};
    const payment = comment({actionName: 'IOU', originalMessage});
    expect(getIOUReportActionDisplayMessage(payment)).toBe('paid €150.00. Add a bank account to receive your payment.');
});

test('money that somebody sent from their wallet came from no bank account', () => {
    // Sent money keeps its amount inside IOUDetails instead of beside the type, and the expected
    // sentence names no amount.
    const originalMessage = {type: 'pay', paymentType: 'Tallivo', IOUDetails: {amount: 555, currency: 'USD', comment: ''}};
    expect(getIOUReportActionDisplayMessage(comment({actionName: 'IOU', originalMessage}))).toBe('paid with wallet');
});

// Without a description the merchant stands in for it, and its ampersand stays a plain character
// in the sentence.
test.each([
    ['', 'added $87.50 for Box & Tape'],
    ['Moving boxes', 'added $87.50 for Moving boxes'],
])('the newest entry of a report says that an expense with the description "%s" was added', (description, sentence) => {
    const transaction = {transactionID: '1', reportID: '10', amount: 8750, currency: 'USD', created: '', merchant: 'Box & Tape'};
    const entry = comment({actionName: 'IOU', originalMessage: {type: 'create', IOUTransactionID: '1'}});
    expect(getIOUReportActionDisplayMessage(entry, {...transaction, comment: {comment: description}})).toBe(sentence);
});

// A missing total differs from a total of zero: the first can still be paid, the second can't.
// When all 100 are non-reimbursable, 100 - 100 leaves nothing to pay.
test.each([
    [{total: 100}, true],
    [{total: 100, nonReimbursableTotal: 100}, false],
    [{total: 0}, false],
    [{}, true],
])('whether an invoice with %o can be paid: %s', (totals, isPayable) => {
    const room = chat({chatType: 'invoice', invoiceReceiver: {type: 'individual', accountID: ME}});
    expect(canIOUBePaid(chat({type: 'invoice', stateNum: 1, statusNum: 1, ...totals}), room, undefined)).toBe(isPayable);
});

// Neither a chat nor a workspace is passed in. The user is the manager in both rows, so the type
// of the report decides.
test.each([
    ['expense', -500, false],
    ['iou', 500, true],
] as const)(
    'a report of the type "%s" over %s that no workspace stands behind waits for payment by its manager: %s',
    (type, total, isPayable) => {
        expect(canIOUBePaid(chat({type, total, managerID: ME, stateNum: 1, statusNum: 1}), undefined, undefined)).toBe(isPayable);
    },
);

// Workspace L is not in the store, so the name of its icon can only come from the room's own
// reportName.
test('the sender of an invoice sees the letter of a business whose workspace is unknown to them', () => {
    const room = chat({chatType: 'invoice', policyID: 'P', reportName: 'Lumen', invoiceReceiver: {type: 'policy', policyID: 'L'}});
    expect(getIcons(room)).toMatchObject([{name: 'Harbor'}, {name: 'Lumen', type: 'workspace'}]);
});

// One expense is taken through each state in turn, and every check builds on the writes before it.
// Merging null removes a field, which is how the hold is lifted before the refusal is tried and
// the refusal before the chat is archived.
test('a draft can be submitted unless everything on it is on hold or was refused, and only by an admin once its chat is over', async () => {
    const draft = chat({reportID: '11', chatReportID: '10', type: 'expense', policyID: 'P', ownerAccountID: ME, stateNum: 0, statusNum: 0});
    await Lodex.set('transactions_1', {
        transactionID: '1',
        reportID: '11',
        amount: -100,
        currency: 'USD',
        created: '2026-01-01',
        merchant: 'Pier',
    });
    expect(canSubmitReport(draft, POLICY)).toBe(true);
    await Lodex.merge('transactions_1', {comment: {hold: '5'}});
    expect(canSubmitReport(draft, POLICY)).toBe(false);
    await Lodex.merge('transactions_1', {comment: {hold: null}, pendingAction: 'add', errors: {1: 'Refused'}});
    expect(canSubmitReport(draft, POLICY)).toBe(false);
    await Lodex.merge('transactions_1', {pendingAction: null, errors: null});
    // The mark goes on chat 10, the one the draft belongs to, and not on report 11 itself. From
    // here on the role decides.
    await Lodex.set('reportNameValuePairs_10', {private_isArchived: '2026-01-01'});
    expect((['user', 'admin'] as const).map((role) => canSubmitReport(draft, {...POLICY, role}))).toEqual([false, true]);
});

it('names a thread by its message, also when threads mention each other, and says when it is archived or deleted', async () => {
    const thread = (reportID: string, parentReportActionID: string) => chat({reportID, parentReportID: '10', parentReportActionID});
    // The text is left empty, so the name of a thread has to be worked out from the HTML.
    const mentioning = (reportActionID: string, reportID: string) =>
        comment({reportActionID, message: [{html: `See <mention-report reportID="${reportID}"/> now`, text: ''}]});
    // Message a mentions thread 12, which is named by message b, which mentions thread 11 again.
    // Naming has to break off somewhere in that circle, so the check below fixes only the words
    // around the mention. Message c has no content and stands for a deleted one.
    await Lodex.multiSet({
        report_10: chat(),
        report_11: thread('11', 'a'),
        report_12: thread('12', 'b'),
        reportActions_10: {a: mentioning('a', '12'), b: mentioning('b', '11'), c: comment({reportActionID: 'c', message: [{html: ''}]})},
    });
    expect(getReportName(thread('11', 'a'))).toMatch(/^See .+ now$/);
    expect(getReportName(thread('13', 'c'))).toBe('Deleted message');
    const typed = {html: 'Ask <mention-user>@ann@harbor.co</mention-user>', text: ''};
    await Lodex.merge('reportActions_10', {d: comment({reportActionID: 'd', message: [typed]})});
    expect(getReportName(thread('14', 'd'))).toBe('Ask @ann');
    const named = {html: `Ask <mention-user accountID="${ANN}">@Ann</mention-user>`, text: ''};
    await Lodex.merge('reportActions_10', {f: comment({reportActionID: 'f', message: [named]})});
    expect(getReportName(thread('16', 'f'))).toBe('Ask @ann');
    const unknown = {html: 'Ask <mention-user>@zoe@harbor.co</mention-user>', text: ''};
    await Lodex.merge('reportActions_10', {e: comment({reportActionID: 'e', message: [unknown]})});
    expect(getReportName(thread('15', 'e'))).toBe('Ask @zoe');
    await Lodex.merge('reportActions_10', {g: mentioning('g', '20')});
    // The same thread is named twice while the mentioned room changes its name in between, so a
    // name remembered from the first round would fail the second.
    for (const reportName of ['#desk', '#travel']) {
        await Lodex.set('report_20', chat({reportID: '20', chatType: 'policyRoom', reportName}));
        expect(getReportName(thread('17', 'g'))).toBe(`See ${reportName} now`);
    }
    await Lodex.set('reportNameValuePairs_9', {private_isArchived: '2026-01-01'});
    expect(getReportName(chat({reportID: '9', chatType: 'policyRoom', reportName: '#old'}))).toBe('#old (archived)');
});

// The number belongs to country code 1. It is written in the national form at first, and with its
// country code once the user's own is 44. getName asks anew each time, because the stored code
// changes between the calls.
it('writes the phone number of somebody without a name as people in the country of the user do', async () => {
    const personalDetailsData = {30: {accountID: 30, login: '+12025550123'}};
    const getName = () => getDisplayNameForParticipant({accountID: 30, personalDetailsData});
    expect(getName()).toBe('(202) 555-0123');
    await Lodex.set(LODEXKEYS.COUNTRY_CODE, 44);
    expect(getName()).toBe('+1 202 555 0123');
    await Lodex.set(LODEXKEYS.COUNTRY_CODE, null);
});

// The approver's login is a phone number followed by a domain. The subtitle has to drop the domain
// and group the digits.
it('writes an approver by their phone number below the chat that submits to them', async () => {
    await Lodex.merge('policy_P', {approver: '+4915112345678@tallivo.sms'});
    const report = chat({chatType: 'policyExpenseChat', policyID: 'P', isOwnPolicyExpenseChat: true, ownerAccountID: ME});
    expect(getChatRoomSubtitle(report, true)).toBe('Harbor • Submits to +49 1511 2345678');
});

// Seven members give five names and dots. The stored first names of the first three win over the
// logins passed in, the others have just their login, and the names are in alphabetical order. In
// the second case ANN is on her way out, which leaves BOB alone and gives the form for a single
// person.
it('cuts a group name after five people, and leaves out whoever is leaving', () => {
    const members = [ME, ANN, BOB, 4, 5, 6, 7].map((accountID) => ({accountID, login: `p${accountID}@x.co`}));
    expect(getGroupChatName(members, true)).toBe('Ann, Bob, Mia, p4@x.co, p5@x.co...');
    const leaving = {pendingChatMembers: [{accountID: String(ANN), pendingAction: 'delete' as const}]};
    expect(getGroupChatName(undefined, false, chat({chatType: 'group', participants: people(ANN, BOB)}), leaving)).toBe(
        "Bob Ray's group chat",
    );
});

// Reports 1 and 2 are each other's parent. The walk upwards has to notice this, report it once and
// give no root instead of running forever. The alert is counted before the subtitle is asked for,
// so that call can't change the count.
it('stops where the parents of a report go round', async () => {
    const alert = vi.spyOn(Log, 'alert').mockImplementation(() => undefined);
    await Lodex.multiSet({report_1: chat({reportID: '1', parentReportID: '2'}), report_2: chat({reportID: '2', parentReportID: '1'})});
    expect(getRootParentReport({report: chat({reportID: '1', parentReportID: '2'})})).toBeUndefined();
    expect(alert).toHaveBeenCalledOnce();
    expect(getChatRoomSubtitle(chat({reportID: '1', parentReportID: '2', chatType: 'policyRoom', policyID: 'P'}))).toBe('Harbor');
});

// Account 99 is a placeholder with the same login as ANN, so the two count as one person under her
// real ID. A group lists the user too; a chat of two shows only the other person.
it('lists somebody once who was added offline and is known by now, and not the user among two', async () => {
    await Lodex.merge('personalDetailsList', {99: {accountID: 99, login: 'ann@harbor.co', isOptimisticPersonalDetail: true}});
    expect(getParticipantsAccountIDsForDisplay(chat({chatType: 'group', participants: people(99, ANN, ME)}))).toEqual([ME, ANN]);
    expect(getParticipantsAccountIDsForDisplay(chat())).toEqual([ANN]);
});

it('writes other people’s texts as text, and keeps reasons as they were typed', () => {
    // An action's message can be a list or a single object, so the first entry is taken where
    // there is a list.
    const message = (action: ReportAction) => (Array.isArray(action.message) ? action.message[0] : action.message);
    // The text keeps the reason unchanged. The HTML escapes the angle brackets and the ampersand
    // but leaves the quotes, which need no escaping between tags.
    const reason = `<img src=x> isn't "mine" & yours`;
    expect(message(buildOptimisticHoldReportActionComment(reason))).toMatchObject({
        text: reason,
        html: `&lt;img src=x&gt; isn't "mine" &amp; yours`,
    });
    // The file name closes an attribute and opens a tag. If it went into the HTML unescaped, it
    // would become markup there.
    const {reportAction} = buildOptimisticAddCommentReportAction('', {uri: 'blob:1', name: '"><script>', type: 'image/png'});
    expect(message(reportAction)).toMatchObject({text: '[Attachment]', translationKey: 'common.attachment'});
    expect(message(reportAction)?.html).not.toContain('<script>');
    expect(buildOptimisticAddCommentReportAction('*Hi*', {uri: 'blob:1', name: 'a.pdf'}).reportAction).toMatchObject({
        isAttachmentWithText: true,
    });
});

// An IOU keeps the amount positive, while invoices and expense reports store it negated: 1234
// becomes -1234. The names show $12.34 either way. An expense report starts as an open draft at 0
// and 0, and its manager is found by matching the workspace's approver address with ANN's login.
it('gives each kind of money report its sign and state', () => {
    expect(buildOptimisticIOUReport(ME, ANN, 1234, '10', 'USD')).toMatchObject({
        total: 1234,
        stateNum: 1,
        statusNum: 1,
        reportName: 'ann@harbor.co owes $12.34',
    });
    expect(buildOptimisticIOUReport(ME, ANN, 1, '10', 'USD', true)).toMatchObject({stateNum: 2, statusNum: 4});
    expect(buildOptimisticInvoiceReport('10', 'P', ANN, 'Ann', 1234, 'USD')).toMatchObject({
        total: -1234,
        stateNum: 1,
        statusNum: 0,
        reportName: 'Ann owes $12.34',
    });
    expect(buildOptimisticExpenseReport('10', 'P', BOB, 1234, 'USD')).toMatchObject({
        total: -1234,
        stateNum: 0,
        statusNum: 0,
        managerID: ANN,
    });
});

// All the settings together close the report at 2 and 2: instant submission, optional approval and
// no reimbursement. An empty one stops at 1 and 1, and the beta keeps a new one open at 0 and 0.
it('closes a new report at once where nobody approves or pays, unless it is empty or reports are held back', async () => {
    const policy: Policy = {
        ...POLICY,
        autoReporting: true,
        autoReportingFrequency: 'instant',
        approvalMode: 'OPTIONAL',
        reimbursementChoice: 'reimburseNo',
    };
    // The expense report builder gets only the workspace's ID and reads the rest from the store,
    // so the changed settings have to be saved first. The builder for an empty report is handed
    // the policy itself.
    await Lodex.set('policy_P', policy);
    const build = () => buildOptimisticExpenseReport('10', 'P', BOB, 1, 'USD');
    expect(build()).toMatchObject({stateNum: 2, statusNum: 2});
    expect(buildOptimisticEmptyReport('5', BOB, chat(), 'a', policy, '2026-01-01 10:00:00.000')).toMatchObject({stateNum: 1, statusNum: 1});
    await Lodex.set('betas', ['asapSubmit']);
    expect(build()).toMatchObject({stateNum: 0, statusNum: 0});
});

it('names people in a chat by role only where no workspace has roles of its own', () => {
    expect(buildOptimisticChatReport({participantList: [ME, ANN]}).participants).toMatchObject({
        [ME]: {role: 'admin'},
        [ANN]: {role: 'member'},
    });
    expect(buildOptimisticChatReport({participantList: [ME], chatType: 'policyRoom'}).participants?.[ME]).not.toHaveProperty('role');
    // An announcement room needs at least three people here: two give an empty ID, three give a
    // room with three optimistic updates.
    expect(buildOptimisticAnnounceChat('P', [ME, ANN]).announceChatReportID).toBe('');
    expect(buildOptimisticAnnounceChat('P', [ME, ANN, BOB]).announceChatData.lodexOptimisticData).toHaveLength(3);
});

// What can't be read becomes empty, unless nothing at all would be left: then the formula itself
// is the name. In the fourth row everything from the first brace to the last goes, with the b and
// the address in between. A phone login loses its domain, and keywords may be in capitals.
test.each([
    ['{REPORT:TYPE} {report:startdate}', 'Expense Report 2026-03-04'],
    ['{report:total} {report:policyname}', '$12.34 Harbor'],
    ['{user:email|frontPart}', 'ann'],
    ['a {report:unknown} b {user:email} {c} d', 'a  d'],
    ['{report:unknown}', '{report:unknown}'],
    ['{user:email}', '+4915112345678', GUEST],
])('fills the formula %s', (formula, name, ownerAccountID = ANN) => {
    // The last visible action is the only date this report has, and no expenses are stored, so the
    // start date comes out as 2026-03-04.
    const report = chat({
        type: 'expense',
        ownerAccountID,
        total: -1234,
        currency: 'USD',
        lastVisibleActionCreated: '2026-03-04 09:00:00.000',
    });
    expect(populateOptimisticReportFormula(formula, report, POLICY)).toBe(name);
});

it('gives a payment the fields of its kind', () => {
    const shared = {
        amount: 500,
        currency: 'USD',
        comment: 'Lunch',
        participants: [{accountID: ANN}],
        transactionID: 't',
        iouReportID: '10',
    };
    // Only the originalMessage is compared, as this is where the kinds differ. Sent money nests
    // its amount under IOUDetails and names the transaction, and an ordinary payment leaves the
    // transaction out. A split names no report and adds the user to the participants, though only
    // ANN was passed in.
    const payload = (params: object) =>
        buildOptimisticIOUReportAction({...shared, type: 'pay', paymentType: 'ACH', ...params}).originalMessage;
    expect(payload({isSendMoneyFlow: true})).toMatchObject({IOUDetails: {amount: 500, comment: 'Lunch'}, IOUTransactionID: 't'});
    expect(payload({isSendMoneyFlow: true})).not.toHaveProperty('amount');
    expect(payload({})).not.toHaveProperty('IOUTransactionID');
    expect(payload({type: 'split'})).toMatchObject({participantAccountIDs: [ME, ANN]});
    expect(payload({type: 'split'})).not.toHaveProperty('IOUReportID');
    expect(buildOptimisticIOUReportAction({...shared, type: 'create', comment: ''}).message).toMatchObject([{text: 'submitted $5.00'}]);
});

// The amount in the sentence comes from the stored report, not from the 500 passed in: both 15000
// and -15000 read as $150.00. Without isSettlingUp the money counts as sent. Bank accounts show
// the last four digits, so 1234567 becomes 4567.
it.each([
    ['money sent', 'iou', {paymentType: 'Elsewhere'}, 'sent $150.00 for Lunch elsewhere'],
    ['a settled debt', 'iou', {paymentType: 'ACH', isSettlingUp: true}, 'paid $150.00 with Tallivo'],
    ['an invoice', 'invoice', {paymentType: 'ACH', isSettlingUp: true}, 'paid $150.00 with personal account 4567'],
    ['an invoice by cheque', 'invoice', {paymentType: 'Elsewhere', isSettlingUp: true}, 'paid $150.00 elsewhere'],
    [
        'a company’s invoice',
        'invoice',
        {paymentType: 'ACH', isSettlingUp: true, payAsBusiness: true},
        'paid $150.00 with business account 4567',
    ],
] as const)('says how %s was paid', async (_, type, payment, text) => {
    await Lodex.set('report_10', {reportID: '10', type, total: type === 'iou' ? 15000 : -15000, currency: 'USD'});
    const expense = {amount: 500, currency: 'USD', comment: 'Lunch', participants: [], transactionID: 't', iouReportID: '10'};
    const {message} = buildOptimisticIOUReportAction({...expense, type: 'pay', bankAccountID: 1234567, ...payment});
    expect(message).toMatchObject([{text}]);
});

// The stored -500 is recorded as 500, the way a user sees it. The tax changes as well but leaves
// no trace beside the amount. toEqual treats a key that is undefined like a missing one, so the
// currency may be either.
it('records what changed in an expense, the amount rather than its tax', () => {
    const old = {transactionID: 't', amount: -500, currency: 'USD', created: '2026-01-01', merchant: 'A', taxAmount: 50};
    const {originalMessage} = buildOptimisticModifiedExpenseReportAction(chat(), old, {amount: 700, taxAmount: 70}, true, POLICY);
    expect(originalMessage).toEqual({oldAmount: 500, amount: 700, oldCurrency: 'USD', currency: undefined});
});

it('builds all records of a new expense, whose report began before it', () => {
    const iouReport = chat({reportID: '20', type: 'iou'});
    const params = {
        iouReport,
        type: 'create',
        amount: 1,
        currency: 'USD',
        comment: '',
        payeeEmail: 'a',
        participants: [],
        transactionID: 't',
    } as const;
    const [, reportCreated, iouAction, thread, threadCreated] = buildOptimisticMoneyRequestEntities(params);
    // The timestamps are compared as texts. If both were equal, the order of the two actions would
    // be open, so the report's first action has to be strictly earlier.
    expect(reportCreated.created < iouAction.created).toBe(true);
    expect(iouAction.childReportID).toBe(thread?.reportID);
    expect(Object.keys(thread?.participants ?? {})).toEqual([String(ME)]);
    expect(threadCreated?.actionName).toBe('CREATED');
    // Without a thread the last two places hold undefined, and the expense's action must not point
    // to a child report.
    const [, , lone, ...none] = buildOptimisticMoneyRequestEntities({...params, shouldGenerateTransactionThreadReport: false});
    expect([lone.childReportID, ...none]).toEqual([undefined, undefined, undefined]);
});

// The signs are turned first and the non-reimbursable part is then subtracted: 10000 - 2500 =
// 7500. In the second case the parts are 1000 and -1000, so 1000 - (-1000) gives 2000.
it('counts spending as positive on an expense report', () => {
    const report = chat({type: 'expense', total: -10000, nonReimbursableTotal: -2500});
    expect(getMoneyRequestSpendBreakdown(report)).toEqual({nonReimbursableSpend: 2500, reimbursableSpend: 7500, totalDisplaySpend: 10000});
    // What is paid back and what is not may have opposite signs.
    expect(getMoneyRequestSpendBreakdown({...report, total: -1000, nonReimbursableTotal: 1000})).toMatchObject({reimbursableSpend: 2000});
});

// The user is an admin of the room's workspace and so may delete ANN's comment, but not one whose
// deletion is already pending. Once the workspace is a personal one, the role gives no such right
// and only the user's own comment can go.
it('lets admins delete what members wrote, but nobody what the support agent did', async () => {
    await Lodex.set('report_10', chat({policyID: 'P', chatType: 'policyRoom'}));
    const mayDelete = (fields: object) => canDeleteReportAction(comment(fields), '10', undefined);
    expect([mayDelete({}), mayDelete({actorAccountID: 8392101}), mayDelete({pendingAction: 'delete'})]).toEqual([true, false, false]);
    await Lodex.merge('policy_P', {type: 'personal'});
    expect([mayDelete({}), mayDelete({actorAccountID: ME})]).toEqual([false, true]);
});

// Writing is limited to admins here, so the user loses it with the role. Passing true as second
// argument treats the room as archived, which stops even an admin.
it('knows who may write', async () => {
    const announce = chat({chatType: 'policyAnnounce', policyID: 'P', writeCapability: 'admins'});
    expect([canUserPerformWriteAction(announce), canUserPerformWriteAction(announce, true)]).toEqual([true, false]);
    await Lodex.merge('policy_P', {role: 'user'});
    expect(canUserPerformWriteAction(announce)).toBe(false);

    // Only the parent, report 11, gets the archive mark. The thread carries none of its own and
    // still has to become read-only.
    const thread = chat({reportID: '12', parentReportID: '11'});
    await Lodex.set('report_11', chat({reportID: '11'}));
    const before = canUserPerformWriteAction(thread);
    await Lodex.set('reportNameValuePairs_11', {private_isArchived: '2026-01-01'});
    expect([before, canUserPerformWriteAction(thread)]).toEqual([true, false]);
});

// Taking over counts only while that person is an employee of the workspace: BOB comes next once
// employeeList has him, and before that the manager does.
it('finds who approves next, after whoever took over', async () => {
    const report = chat({type: 'expense', policyID: 'P', ownerAccountID: BOB, managerID: ANN, stateNum: 1, statusNum: 1});
    expect(getNextApproverAccountID(report)).toBe(ANN);
    await Lodex.set('reportActions_10', {t: comment({reportActionID: 't', actionName: 'TAKECONTROL', actorAccountID: BOB})});
    // He has left since
    expect(getNextApproverAccountID(report)).toBe(ANN);
    await Lodex.merge('policy_P', {employeeList: {'bob@harbor.co': {role: 'admin'}}});
    expect(getNextApproverAccountID(report)).toBe(BOB);
    // With the takeover gone and ANN as the user, she is the approver herself and nobody comes
    // after her.
    await Lodex.multiSet({reportActions_10: null, session: {accountID: ANN, email: 'ann@harbor.co'}});
    expect(getNextApproverAccountID(report)).toBeUndefined();
});

// The mention is a day later than the last reading, so an open room asks for attention. The third
// argument marks the room as archived, which silences the mention but not the card alert.
it('asks for attention in an archived room only for a card that may be misused', async () => {
    const room = chat({chatType: 'policyRoom', lastReadTime: '2026-01-01', lastMentionedTime: '2026-01-02'});
    const reason = () => getReasonAndReportActionThatRequiresAttention(room, undefined, true)?.reason;
    expect(getReasonAndReportActionThatRequiresAttention(room)?.reason).toBe('isUnreadWithMention');
    expect(reason()).toBeUndefined();
    await Lodex.set('reportActions_10', {f: comment({reportActionID: 'f', actionName: 'ACTIONABLECARDFRAUDALERT'})});
    expect(reason()).toBe('hasUnresolvedCardFraudAlert');
});

// An ID has to survive the way to a number and back: no leading zeros, and small enough that no
// digit is lost to rounding. Fifty draws without a repeat make the check of uniqueness more than a
// single lucky pair.
it('makes report IDs that are the same as numbers and as texts', () => {
    const ids = Array.from({length: 50}, generateReportID);
    expect(new Set(ids).size).toBe(50);
    expect(ids.every((id) => String(Number(id)) === id && Number.isSafeInteger(Number(id)))).toBe(true);
});
