/*
 * Fills a Lodex store with one small workspace, its people, one report and one expense, then asks
 * the report functions who may submit, approve, pay, edit, delete or move what. A test signs
 * somebody in, writes the records its case needs, and compares the answers with those in its table
 * or body. What it passes as an argument is joined by what the functions look up in the store, so
 * both have to fit together. The tests run in file order over that one store, and what one leaves
 * there is seen by those after it; many therefore put back what they changed.
 */
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import {getMoneyRequestParticipantsFromReport} from '@src/libs/expenses/flow/getMoneyRequestParticipantsFromReport';
import {getNextStepHtml, getSubmitObstacle} from '@src/libs/expenses/NextStepBuilder';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {countToDos} from '@src/libs/search/SearchUIUtils/typeMenu';
import {
    getReportPreviewAction,
    getReportPrimaryAction,
    getTransactionThreadPrimaryAction,
    readReportContext,
} from './PrimaryReportActionUtils';
import {isDeletedAction} from './ReportActionsUtils';
import * as ReportUtils from './ReportUtils';
import {getSecondaryReportActions, isSplitAction} from './SecondaryReportActionUtils';

/**
 * These numbers are tied to the fixtures below: the report's owner is account 1, the member, and
 * its manager is account 2, the approver. Changing a number here without changing them there gives
 * the report to somebody else.
 */
const PEOPLE = {member: 1, approver: 2, admin: 3};
type Person = keyof typeof PEOPLE;
/**
 * Takes a plain string, so that it can be handed straight to map over a list of names. The index
 * that map passes as well is ignored.
 */
const loginOf = (person: string) => `${person}@b.co`;

/**
 * The member's submitsTo names the admin on purpose. In the BASIC mode the approver of the
 * workspace counts instead, and a test of the approval chain below relies on the two being
 * different people. The role is that of whoever is signed in, so signInAs replaces it.
 */
const policy: Policy = {
    id: 'A',
    name: 'Studio',
    type: 'team',
    role: 'user',
    owner: loginOf('admin'),
    approver: loginOf('approver'),
    outputCurrency: 'USD',
    approvalMode: 'BASIC',
    reimbursementChoice: 'reimburseManual',
    isPolicyExpenseChatEnabled: true,
    employeeList: {
        [loginOf('member')]: {role: 'user', submitsTo: loginOf('admin')},
        [loginOf('approver')]: {role: 'user'},
        [loginOf('admin')]: {role: 'admin'},
    },
};
/**
 * Spending is stored as a negative number of cents: -5000 is shown as $50.00. There is no stateNum
 * or statusNum here, so a test that depends on how far the report has come spreads its own over
 * this one.
 */
const report: Report = {reportID: '1', type: 'expense', policyID: 'A', ownerAccountID: 1, managerID: 2, total: -5000, currency: 'USD'};
/**
 * Its ID and report ID match the IOU entry that beforeAll stores under reportActions_1. That entry
 * is the link between the report and this expense, so the three have to be changed together.
 */
const expense: Transaction = {transactionID: '7', reportID: '1', amount: -5000, currency: 'USD', created: '2026-03-04', merchant: 'Ferry'};
/**
 * The extra fields are spread last and so replace the defaults, as when a test needs a second ID
 * or a later time. The cast lets a test leave out what its case does not need. The default time is
 * also read by a test of wording, which expects 15:05 as 3:05PM.
 */
const entry = (actionName: string, originalMessage?: object, fields: object = {}) =>
    ({reportActionID: '9', created: '2026-03-02 15:05:00.000', actionName, originalMessage, ...fields}) as ReportAction;

/**
 * Writes policy_A anew from the constant, with the role of the person. A test that needs another
 * policy_A must therefore change it after signing in, since a change made before is overwritten
 * here.
 */
async function signInAs(person: Person) {
    await Lodex.multiSet({
        session: {accountID: PEOPLE[person], email: loginOf(person)},
        policy_A: {...policy, role: person === 'admin' ? 'admin' : 'user'},
    });
}

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    // Pairs of account ID and details, in the form that Object.fromEntries turns into a record
    // keyed by account ID. The time zone is fixed because one test compares a printed time of day.
    const people = Object.entries(PEOPLE).map(([person, accountID]) => [
        accountID,
        {accountID, login: loginOf(person), timezone: {selected: 'UTC'}},
    ]);
    // Accounts 4 and 5 are strangers to the workspace. One is open and has a display name; the
    // other is closed and has none, so that tests can tell a person who can still act from one who
    // cannot.
    await Lodex.multiSet({
        personalDetailsList: {
            ...Object.fromEntries(people),
            4: {accountID: 4, login: 'nadia@b.co', displayName: 'Nadia Osei'},
            5: {accountID: 5, login: 'lev@b.co', isClosed: true},
        },
        transactions_7: expense,
        reportActions_1: {
            9: entry('IOU', {type: 'create', IOUTransactionID: '7', IOUReportID: '1'}, {actorAccountID: 1, message: [{html: 'x'}]}),
        },
    });
});

/**
 * Taken out of the answers before lists are compared, so that the expected lists name just the
 * actions that depend on person and state.
 */
const ALWAYS = new Set(['export', 'downloadPDF', 'viewDetails']);

// The pairs are stateNum and statusNum: 0 and 0 is a draft, 1 and 1 submitted, 2 and 3 approved, 2
// and 4 paid. While the approver still has the report, paying is among the admin's secondary
// actions; once it is approved, it becomes the primary one and leaves that list.
test.each<[Person, [number, number], string | undefined, string[]]>([
    ['member', [0, 0], 'submit', ['addExpense', 'hold', 'split', 'merge', 'delete']],
    ['member', [1, 1], undefined, ['addExpense', 'retract', 'hold', 'split', 'merge', 'delete']],
    ['approver', [1, 1], 'approve', ['hold', 'split', 'merge']],
    ['admin', [1, 1], undefined, ['pay', 'hold', 'split', 'merge', 'changeApprover']],
    ['approver', [2, 3], undefined, ['unapprove']],
    ['admin', [2, 3], 'pay', ['unapprove']],
    ['member', [2, 4], undefined, []],
])('the %s of a report in state %j is asked to %s, and may %j', async (person, [stateNum, statusNum], primary, secondary) => {
    await signInAs(person);
    const context = {report: {...report, stateNum, statusNum} as Report};
    // Chat 5 knows the report through this entry alone, by its childReportID. The attention check
    // below is given nothing but the chat's ID, so both the report and the preview must be in the
    // store before it is asked.
    const preview = entry('REPORTPREVIEW', undefined, {childReportID: '1', message: [{html: 'x'}]});
    await Lodex.multiSet({report_1: context.report, reportActions_5: {9: preview}});
    expect(getReportPrimaryAction(context)).toBe(primary);
    // The preview has a button in any case: where the report itself offers nothing, it falls back
    // to viewing.
    expect(getReportPreviewAction(context)).toBe(primary ?? 'view');
    // Submitting does not mark the chat. For the member with a draft the primary action is submit,
    // and still the expected value is false.
    expect(ReportUtils.requiresAttentionFromCurrentUser({reportID: '5'})).toBe(primary === 'approve' || primary === 'pay');
    // toEqual compares the order too, so a new action has to be put at its right place in the
    // table.
    expect(getSecondaryReportActions(context).filter((action) => !ALWAYS.has(action))).toEqual(secondary);
});

// The person in a row is also the one who held the expense. An approver loses the right to release
// it when the report moves on to somebody else, as in the second row. The submitter keeps it as
// long as the chat is open.
test.each<[Person, number, string, string | undefined]>([
    ['approver', PEOPLE.approver, '', 'removeHold'],
    ['approver', PEOPLE.admin, '', undefined],
    ['member', PEOPLE.approver, '', 'removeHold'],
    ['member', PEOPLE.approver, '2026-03-05 09:00:00.000', undefined],
])(
    'the %s who held an expense, on a report that is with %d in a chat closed "%s", is offered: %s',
    async (person, managerID, closed, offer) => {
        await signInAs(person);
        // The hold is a chain of two records: the expense names entry 6 in its comment, and that
        // entry in thread 8 tells who held it. Without the entry nobody could be recognised as the
        // holder.
        await Lodex.multiSet({
            reportNameValuePairs_5: {private_isArchived: closed},
            reportActions_8: {6: entry('HOLD', undefined, {reportActionID: '6', actorAccountID: PEOPLE[person]})},
        });
        const held = {...expense, comment: {hold: '6'}};
        const submitted: Report = {...report, parentReportID: '5', stateNum: 1, statusNum: 1, managerID};
        expect(getTransactionThreadPrimaryAction(held, {threadReportID: '8', report: submitted, policy, violations: []})).toBe(offer);
        // Chat 5 and thread 8 are used again by the next row, and chat 5 by later tests as well,
        // so it must not stay closed.
        await Lodex.multiSet({reportNameValuePairs_5: null, reportActions_8: null});
    },
);

test('the parts of an expense are spread anew only while all have one currency', async () => {
    await signInAs('member');
    // Parts belong together by their common originalTransactionID. The constant assertion keeps
    // the source as the literal 'split' rather than any string.
    const part = {...expense, transactionID: '71', comment: {source: 'split', originalTransactionID: '70'}} as const;
    const canSplit = async (modifiedCurrency?: string) => {
        // Only part 71 is handed to isSplitAction. Its sibling 72 has to be found through the
        // store, which is why a change of currency there can alter the answer. With no argument,
        // 72 keeps USD like the first; with EUR the two differ.
        await Lodex.multiSet({report_1: report, transactions_71: part, transactions_72: {...part, transactionID: '72', modifiedCurrency}});
        return isSplitAction(report, [part], undefined, policy);
    };
    // Both calls write the same record 72, so the second may start only when the first has been
    // answered. The awaits inside the array see to that.
    expect([await canSplit(), await canSplit('EUR')]).toEqual([true, false]);
    await Lodex.multiSet({transactions_71: null, transactions_72: null});
});

test('a payment is cancelled only while nothing newer has gone to a bank, and its workspace is there', async () => {
    await signInAs('admin');
    const paid = {...report, stateNum: 2, statusNum: 4} as const;
    const marked = entry('IOU', {type: 'pay', paymentType: 'Elsewhere'});
    // Dated a day after the default time of the other payment entry, which makes this the newer of
    // the two.
    const sent = entry('REIMBURSEMENTQUEUED', {paymentType: 'ACH'}, {created: '2026-03-03 10:00:00.000'});
    // The default stands in only when no second argument is given. The ID 'gone' has no record in
    // the store, so with it no workspace is found, though the payment entry is the same as in the
    // first case.
    const offersOf = (reportActions: ReportAction[], policyID = paid.policyID) =>
        getSecondaryReportActions({report: {...paid, policyID, managerID: PEOPLE.admin}, reportActions});
    expect(offersOf([marked])).toContain('cancelPayment');
    expect(offersOf([sent, marked])).not.toContain('cancelPayment');
    expect(offersOf([marked], 'gone')).not.toContain('cancelPayment');
});

test('an admin who is leaving a workspace is offered no payment in place of the approval', async () => {
    await signInAs('admin');
    // Passed as an argument and not stored, so policy_A still holds the workspace without the
    // pending deletion. An answer taken from the store alone would miss it.
    const left = {...policy, role: 'admin', pendingAction: 'delete'} as const;
    // The admin is the manager here, unlike in the table at the top, where the report is with the
    // approver and the admin is offered pay.
    const submitted: Report = {...report, managerID: PEOPLE.admin, stateNum: 1, statusNum: 1};
    expect(getSecondaryReportActions({report: submitted, policy: left})).not.toContain('pay');
});

test('a member pays the invoice of a workspace that pays no expenses back', async () => {
    await signInAs('member');
    const invoice: Report = {...report, type: 'invoice', stateNum: 1, statusNum: 0};
    // The right to pay comes from being the receiver named in the room. The workspace's choice not
    // to reimburse concerns expenses, and the signed-in member has no admin role there.
    const room: Report = {reportID: '5', chatType: 'invoice', invoiceReceiver: {type: 'individual', accountID: PEOPLE.member}};
    expect(ReportUtils.canIOUBePaid(invoice, room, {...policy, reimbursementChoice: 'reimburseNo'})).toBe(true);
});

test('what a former member has submitted can still be approved, and takes other expenses from its approver only', async () => {
    const submitted = {...report, chatReportID: '5', parentReportID: '5', stateNum: 1, statusNum: 1} as const;
    // This record is not cleared at the end, so chat 5 stays closed for the tests that follow,
    // until the one on moving reports to another workspace resets it. A new test in between that
    // needs an open chat has to clear it first.
    await Lodex.set('reportNameValuePairs_5', {private_isArchived: '2026-03-05 09:00:00.000'});
    await signInAs('member');
    expect(ReportUtils.canAddTransaction(submitted)).toBe(false);
    await signInAs('approver');
    expect([getReportPrimaryAction({report: submitted}), ReportUtils.canAddTransaction(submitted)]).toEqual(['approve', true]);
});

test('a report that its first approver has passed on takes no more expenses of its submitter', async () => {
    const submitted: Report = {...report, stateNum: 1, statusNum: 1};
    await signInAs('member');
    // Both reports are submitted and differ in the manager alone: with the approver, the first in
    // line, the member may still add; with the admin, it has moved on.
    expect([submitted, {...submitted, managerID: PEOPLE.admin}].map((one) => ReportUtils.canAddTransaction(one))).toEqual([true, false]);
    // Whom a category had named before has approved it, and it is with the first of the others
    const passedOn = entry('FORWARDED', {}, {actorAccountID: PEOPLE.admin});
    // Merging adds entry 10 beside entry 9, which still ties the expense to the report. The
    // report's managerID is still the approver, so it is this entry alone that turns the answer to
    // false.
    await Lodex.merge('reportActions_1', {10: passedOn});
    expect(ReportUtils.canAddTransaction(submitted)).toBe(false);
    await Lodex.merge('reportActions_1', {10: null});
});

// Just the third row locks the fields: an approver who no longer has the report. The submitter and
// the admin keep them open while it is with the approver.
test.each<[Person, number | undefined, boolean]>([
    ['member', PEOPLE.approver, false],
    ['approver', PEOPLE.approver, false],
    ['approver', PEOPLE.admin, true],
    ['admin', PEOPLE.approver, false],
])('the fields of a submitted report are only to read for the %s while it is with %d: %s', async (person, managerID, isDisabled) => {
    await signInAs(person);
    const field = {fieldID: 'field_id_CENTER', name: 'center', type: 'text'} as PolicyReportField;
    const submitted: Report = {...report, stateNum: 1, statusNum: 1, managerID};
    // The workspace is read back from the store because signInAs has put the person's role there;
    // the constant would make everybody a plain user.
    expect(ReportUtils.isReportFieldDisabled(submitted, field, Lodex.getCached('policy_A'))).toBe(isDisabled);
});

test.each([true, false])('an admin can rename a paid report as its workspace now allows it: %s', async (deletable) => {
    await signInAs('admin');
    const title = (isFree: boolean) => ({fieldID: 'text_title', name: 'title', type: 'formula', deletable: isFree}) as PolicyReportField;
    // The copy of the title on the report says the opposite of the one on the workspace. Had the
    // function followed the report's copy, both rows would fail.
    const paid: Report = {...report, stateNum: 2, statusNum: 4, fieldList: {text_title: title(!deletable)}};
    const workspace: Policy = {...policy, role: 'admin', fieldList: {text_title: title(deletable)}};
    expect(ReportUtils.isReportFieldDisabled(paid, paid.fieldList?.text_title, workspace)).toBe(!deletable);
});

test('a report that is being deleted takes no expense, and is not deleted again', async () => {
    await signInAs('member');
    const going: Report = {...report, stateNum: 0, statusNum: 0, pendingFields: {preview: 'delete'}};
    expect(getSecondaryReportActions({report: going, transactions: []}).filter((action) => !ALWAYS.has(action))).toEqual([]);
});

test('a duplicate stands before submitting, and a scan alone leaves nothing to submit', async () => {
    await signInAs('member');
    // The key ends in the ID of the expense, so the flaw belongs to expense 7, which is already on
    // the report in the store.
    const violations = {transactionViolations_7: [{name: 'duplicatedTransaction', type: 'warning'} as const]};
    expect([getReportPrimaryAction({report, violations}), getReportPreviewAction({report, violations})]).toEqual([
        'reviewDuplicates',
        'review',
    ]);
    expect(getReportPrimaryAction({report, transactions: [{...expense, receipt: {state: 'SCANNING'}}]})).toBeUndefined();
});

test('a rejected expense stops the others on its report too, unless it is held and stays behind', async () => {
    await signInAs('member');
    const draft: Report = {...report, stateNum: 0, statusNum: 0};
    const violations = {transactionViolations_7: [{name: 'autoReportedRejectedExpense', type: 'violation'} as const]};
    // The violation is filed under ID 7, and expense 8 has none. When 7 is not held, it blocks 8
    // as well, and submit is offered in neither place. When it is held, submit is back as the
    // primary action and is not repeated among the secondary ones.
    const ask = (rejected: Transaction) => {
        const context = {report: draft, violations, transactions: [rejected, {...expense, transactionID: '8'}]};
        return [getReportPrimaryAction(context), getSecondaryReportActions(context).includes('submit')];
    };
    expect([ask(expense), ask({...expense, comment: {hold: '9'}})]).toEqual([
        [undefined, false],
        ['submit', false],
    ]);
});

test.each<[Person, [number, number], string]>([
    ['approver', [1, 1], 'approve'],
    ['admin', [2, 3], 'pay'],
])('the %s of a booking in state %j is asked to %s only once a card has been charged', async (person, [stateNum, statusNum], action) => {
    await signInAs(person);
    const booking: Transaction = {...expense, receipt: {reservationList: [{type: 'hotel', start: {date: ''}, end: {date: ''}}]}};
    // The list holds one expense, so nothing else on the report can make up for a booking without
    // a charge. The same booking with managedCard set brings the action back.
    const ask = (only: Transaction) => getReportPrimaryAction({report: {...report, stateNum, statusNum} as Report, transactions: [only]});
    expect([ask(booking), ask({...booking, managedCard: true})]).toEqual([undefined, action]);
});

test('a draft that may not be submitted tells its owner why', async () => {
    await signInAs('member');
    const draft: Report = {...report, stateNum: 0, statusNum: 0};
    const violations = {transactionViolations_7: [{name: 'missingCategory', type: 'violation'} as const]};
    const broken = readReportContext({report: draft, violations});
    const toSelf = readReportContext({report: draft, policy: {...policy, approver: loginOf('member'), preventSelfApproval: true}});
    expect(getNextStepHtml(getSubmitObstacle(toSelf, false))).toContain('yourself');
    // Without strict rules a missing category is no obstacle: the draft can be submitted and there
    // is nothing to explain.
    expect([getReportPrimaryAction(broken), getSubmitObstacle(broken, false)]).toEqual(['submit', undefined]);

    // The rule is found in two steps: the domain of the member's login leads to group 5, and that
    // group's record turns on strict rules. From here on the missing category stops the
    // submission, while the same draft without violations goes through.
    await Lodex.multiSet({myDomainSecurityGroups: {'b.co': '5'}, securityGroup_5: {enableStrictPolicyRules: true}});
    expect([getReportPrimaryAction(broken), getReportPrimaryAction({report: draft})]).toEqual([undefined, 'submit']);
    expect(getNextStepHtml(getSubmitObstacle(broken, true))).toContain('restricted submission');
    // The held expense is number 7, the one with the violation. It stays behind, and number 8 has
    // no flaw, so the draft can be submitted despite the strict rules.
    const withHeld = [
        {...expense, comment: {hold: '1'}},
        {...expense, transactionID: '8'},
    ];
    expect(getReportPrimaryAction({report: draft, violations, transactions: withHeld})).toBe('submit');
    // Cutting the link from domain to group is enough. The group's record stays, but no domain
    // leads to it any more.
    await Lodex.set('myDomainSecurityGroups', null);
});

// Fixing issues needs a person, so a closed account is replaced by an admin. Automatic submission
// needs nobody to act, so it still names the closed account, by its login as it has no display
// name.
test.each([
    ['waitingToFixIssues', 5, 'an admin'],
    ['waitingForAutomaticSubmit', 5, 'lev@b.co'],
    ['waitingToFixIssues', 4, 'Nadia Osei'],
] as const)('%s of account %d waits for %s, since nobody comes back into a closed account', (messageKey, actorAccountID, name) => {
    expect(getNextStepHtml({messageKey, actorAccountID})).toContain(name);
});

test('with one approver for all, the chain begins with that one', () => {
    expect(ReportUtils.getApprovalChain(policy, report)).toEqual([loginOf('approver')]);
});

/**
 * Built to tempt a chain into mistakes. The member submits to themselves and may not approve their
 * own, so the chain has to go on to whom they forward to. The approver's limit is 10000 cents, or
 * $100.00, and what exceeds it goes on to the admin. The rule for the category Travel matters just
 * to tests that give the expense that category.
 */
const chained: Policy = {
    ...policy,
    type: 'corporate',
    approvalMode: 'ADVANCED',
    preventSelfApproval: true,
    rules: {
        approvalRules: [{id: '1', approver: loginOf('admin'), applyWhen: [{condition: 'matches', field: 'category', value: 'Travel'}]}],
    },
    employeeList: {
        [loginOf('member')]: {role: 'user', submitsTo: loginOf('member'), forwardsTo: loginOf('approver')},
        [loginOf('approver')]: {role: 'user', approvalLimit: 10000, forwardsTo: '', overLimitForwardsTo: loginOf('admin')},
        [loginOf('admin')]: {role: 'admin'},
    },
};

// The plain report of 5000 stays below the limit of 10000. In the second row the total of -1000
// contains 89000 of company money that came back; -1000 less 89000 is -90000, far above the limit,
// so the admin is added. In the third the 1,500,000 is in yen, and compared as it stands with a
// limit in dollars it would wrongly bring in the admin.
test.each<[string, Partial<Report>, string[]]>([
    ['passes over a submitter who may not approve, wherever they stand in it', {}, ['approver']],
    ['counts what is owed, whatever the card of the company got back', {total: -1000, nonReimbursableTotal: 89000}, ['approver', 'admin']],
    ['counts the worth of a report from before the workspace had its currency', {total: -1_500_000, currency: 'JPY'}, ['approver']],
])('the chain of approvers %s', (_, fields, people) => {
    expect(ReportUtils.getApprovalChain(chained, {...report, ...fields})).toEqual(people.map(loginOf));
});

test.each<[string, Partial<Transaction>, string[]]>([
    ['typed', {}, ['approver', 'admin']],
    ['told by the card', {managedCard: true}, ['approver']],
])('a credit that was %s lessens what was spent only in the latter case', async (_, credit, people) => {
    // One charge of 90000 and one credit of 89000 leave the total of 1000 given below. If the
    // credit counts, 1000 is under the limit of 10000 and the approver suffices. If it does not,
    // 90000 is over it and the admin follows.
    const charge = {...expense, amount: -90000, managedCard: true, reimbursable: false};
    await Lodex.multiSet({
        transactions_7: charge,
        transactions_8: {...charge, managedCard: false, transactionID: '8', amount: 89000, ...credit},
    });
    const sums = {total: -1000, nonReimbursableTotal: -1000};
    expect(ReportUtils.getApprovalChain(chained, {...report, ...sums})).toEqual(people.map(loginOf));
    await Lodex.multiSet({transactions_7: expense, transactions_8: null});
});

test.each([
    ['category', {areCategoriesEnabled: false}],
    ['tag', {areTagsEnabled: false}],
] as const)('whom a %s names approves only while these are on', async (field, off) => {
    const applyWhen = [{condition: 'matches', field, value: 'Travel'} as const];
    // Whoever a rule names stands before the ordinary chain: with the feature on, the admin comes
    // first and the approver second. Switched off, the rule is passed over though the expense
    // still carries the value.
    const named = {...chained, rules: {approvalRules: [{approver: loginOf('admin'), applyWhen}]}};
    await Lodex.set('transactions_7', {...expense, [field]: 'Travel'});
    const chains = [named, {...named, ...off}].map((workspace) => ReportUtils.getApprovalChain(workspace, report));
    expect(chains).toEqual([['admin', 'approver'].map(loginOf), [loginOf('approver')]]);
    await Lodex.set('transactions_7', expense);
});

test('whom a category names only after the submission approves before the report is done', async () => {
    const submitted: Report = {...report, stateNum: 1, statusNum: 1};
    await signInAs('approver');
    // Stored after signing in, which would otherwise put the plain workspace back. The category is
    // what makes the admin an approver: the amount of 5000 alone would end the chain with the
    // approver.
    await Lodex.multiSet({policy_A: chained, transactions_7: {...expense, category: 'Travel'}});
    const others = Lodex.getCached('reportActions_1');
    expect(ReportUtils.getNextApproverAccountID(submitted)).toBe(PEOPLE.admin);
    for (const [message, actorAccountID] of [
        [{}, PEOPLE.admin],
        // In the place of who is away
        [{insteadOf: [PEOPLE.admin]}, PEOPLE.member],
    ] as const) {
        // Replaces the whole record on each pass, so the entry of the first pass is gone in the
        // second. There the member has approved, and just insteadOf shows that it was done for the
        // admin.
        await Lodex.set('reportActions_1', {...others, 12: entry('FORWARDED', message, {reportActionID: '12', actorAccountID})});
        expect(ReportUtils.getNextApproverAccountID(submitted)).toBeUndefined();
    }
    await Lodex.multiSet({transactions_7: expense, reportActions_1: others});
});

test.each([false, true])(
    'with self-approval prevented: %s, a payer pays their own report ahead of its approver only if not',
    async (isPrevented) => {
        await signInAs('admin');
        // The manager is still the approver, so paying here means not waiting for that approval.
        // The same report owned by the member is the control: there the setting changes nothing.
        const own: Report = {...report, ownerAccountID: PEOPLE.admin, stateNum: 1, statusNum: 1};
        const offers = (fields: Partial<Report>) =>
            getSecondaryReportActions({report: {...own, ...fields}, policy: {...policy, role: 'admin', preventSelfApproval: isPrevented}});
        expect([offers({}).includes('pay'), offers({ownerAccountID: PEOPLE.member}).includes('pay')]).toEqual([!isPrevented, true]);
    },
);

test('where nobody approves their own report, they are not asked to do so in the account of its approver', async () => {
    await signInAs('approver');
    const submitted: Report = {...report, stateNum: 1, statusNum: 1};
    // A delegate acts within the approver's account. The member owns the report, so as a delegate
    // they would be approving their own; the admin has no share in it and is asked as usual.
    const ask = (delegate?: string) =>
        Lodex.set('account', {delegatedAccess: {delegate}}).then(() =>
            getReportPrimaryAction({report: submitted, policy: {...policy, preventSelfApproval: true}}),
        );
    // The calls overwrite one another's account record and so must run in turn. The one without a
    // delegate comes last and leaves none behind for later tests.
    expect([await ask(loginOf('member')), await ask(loginOf('admin')), await ask()]).toEqual([undefined, 'approve', 'approve']);
});

test.each<[Person, boolean]>([
    ['member', false],
    ['admin', true],
])('what members may not delete leaves the workspace with an %s: %s', async (person, isAllowed) => {
    await signInAs(person);
    // One company charge decides for the whole report, though expense 8 beside it is an ordinary
    // one. It stops both moving the report and deleting it.
    const charge: Transaction = {...expense, managedCard: true, comment: {liabilityType: 'corporate'}};
    await Lodex.multiSet({transactions_7: charge, transactions_8: {...expense, transactionID: '8'}});
    const own: Report = {...report, ownerAccountID: PEOPLE[person], stateNum: 0, statusNum: 0};
    expect([ReportUtils.canEditReportPolicy(own, policy), getSecondaryReportActions({report: own}).includes('delete')]).toEqual([
        isAllowed,
        isAllowed,
    ]);
    await Lodex.multiSet({transactions_7: expense, transactions_8: null});
});

test.each([
    [true, [undefined, 0, false]],
    [false, ['approve', 1, true]],
])(
    'with self-approval prevented: %s, button, count and dot of a report that waits for its submitter are %j',
    async (isPrevented, asked) => {
        // The manager is still account 2, the approver, who now owns the report as well, so it
        // waits for its own submitter.
        const own: Report = {...report, ownerAccountID: PEOPLE.approver, stateNum: 1, statusNum: 1};
        const preview = entry('REPORTPREVIEW', {linkedReportID: '1'}, {childReportID: '1', message: [{html: 'x'}]});
        await Lodex.multiSet({report_1: own, reportActions_5: {9: preview}});
        await signInAs('approver');
        // Has to follow signInAs, which has just written the workspace without this setting. The
        // count and the dot read it from the store.
        await Lodex.merge('policy_A', {preventSelfApproval: isPrevented});
        expect([
            getReportPrimaryAction({report: own}),
            countToDos({report_1: own}, {policy_A: Lodex.getCached('policy_A')}).approve,
            ReportUtils.hasOutstandingChildRequest({reportID: '5', policyID: 'A'}),
        ]).toEqual(asked);
        await Lodex.multiSet({report_1: null, reportActions_5: null});
    },
);

// Without an approval step a submitted report can be paid at once. In the BASIC mode the same
// report has to be approved before it counts.
test.each([
    ['BASIC', 0],
    ['OPTIONAL', 1],
] as const)('with the approval mode %s a submitted report is counted %d times among those to pay', async (approvalMode, count) => {
    await signInAs('admin');
    const submitted: Report = {...report, stateNum: 1, statusNum: 1};
    expect(countToDos({report_1: submitted}, {policy_A: {...policy, role: 'admin', approvalMode}}).pay).toBe(count);
});

test('of what somebody has left in a workspace they delete or move drafts only, and an admin finds it another approver', async () => {
    await Lodex.set('reportNameValuePairs_5', {private_isArchived: '2026-03-05 09:00:00.000'});
    const left = (state: 0 | 1) => ({...report, chatReportID: '5', parentReportID: '5', stateNum: state, statusNum: state}) as Report;
    const [request] = Object.values(Lodex.getCached('reportActions_1') ?? {});
    await signInAs('member');
    // In a closed chat the expense cannot be edited in either state. A draft can still be deleted
    // or moved, and once submitted it allows neither.
    const rights = ([0, 1] as const).map((state) => [
        ReportUtils.canEditMoneyRequest(request, false, left(state)),
        getSecondaryReportActions({report: left(state)}).includes('delete'),
        ReportUtils.canEditReportPolicy(left(state), policy),
    ]);
    expect(rights).toEqual([
        [false, true, true],
        [false, false, false],
    ]);
    await signInAs('admin');
    // A workspace that is itself being deleted gives the admin no right to move the report; with
    // no pending action the same report may go.
    expect(
        [null, 'delete'].map((pendingAction) =>
            ReportUtils.canEditReportPolicy(left(1), {...policy, role: 'admin', pendingAction} as Policy),
        ),
    ).toEqual([true, false]);
    expect(getSecondaryReportActions({report: left(1)})).toContain('changeApprover');
});

test('an approver corrects the tax and the rate of a drive only as long as its workspace has rates to choose from', async () => {
    const [request] = Object.values(Lodex.getCached('reportActions_1') ?? {});
    await signInAs('approver');
    const submitted: Report = {...report, stateNum: 1, statusNum: 1};
    const drive: Transaction = {...expense, iouRequestType: 'distance'};
    // The workspace reaches the function through the report's policyID. For 'gone' none is stored,
    // so the tax and rate fields close, while the category can still be corrected.
    const canEdit = (field: 'category' | 'taxRate' | 'taxAmount' | 'distanceRate', policyID: string) =>
        ReportUtils.canEditFieldOfMoneyRequest(request, field, false, false, undefined, drive, {...submitted, policyID});
    const rights = ['A', 'gone'].map((policyID) =>
        (['category', 'taxRate', 'taxAmount', 'distanceRate'] as const).map((field) => canEdit(field, policyID)),
    );
    expect(rights).toEqual([
        [true, true, true, true],
        [true, false, false, false],
    ]);
});

// Taking a draft along needs its submitter, the member, in the other workspace: the admin may not
// move it where the member is missing. After the approval its submitter can no longer do so, but
// the approver can.
test.each<[Person, 'draft' | 'approved', Person | undefined, boolean]>([
    ['admin', 'draft', 'member', true],
    ['admin', 'draft', undefined, false],
    ['member', 'draft', 'member', true],
    ['member', 'approved', 'member', false],
    ['approver', 'approved', 'member', true],
])('the %s can take the %s report of a closed chat to another workspace, which has %s: %s', async (person, state, colleague, isOffered) => {
    await signInAs(person);
    // Spreading undefined adds nothing, so without a colleague the person is alone in workspace B.
    // Where person and colleague are the same, both keys fall together into one employee.
    const employeeList = {[loginOf(person)]: {role: 'user'}, ...(colleague && {[loginOf(colleague)]: {role: 'user'}})} as const;
    await Lodex.multiSet({
        policy_B: {...policy, id: 'B', employeeList},
        reportNameValuePairs_5: {private_isArchived: '2026-03-05 09:00:00.000'},
    });
    const [stateNum, statusNum] = state === 'draft' ? ([0, 0] as const) : ([2, 3] as const);
    const left = {...report, chatReportID: '5', parentReportID: '5', stateNum, statusNum};
    expect(getSecondaryReportActions({report: left}).includes('changeWorkspace')).toBe(isOffered);
    await Lodex.multiSet({policy_B: null, reportNameValuePairs_5: null});
});

// Account 1 is the signed-in member and is part of each list. A closed account as the sole partner
// leaves nothing to offer, and more than one partner leaves splitting. In a workspace chat or an
// expense report it counts whether it is the member's own.
test.each<[Partial<Report>, number[], string]>([
    [{chatType: 'selfDM'}, [1], 'track'],
    [{}, [1, 2], 'submit request split pay send'],
    [{}, [1, 2, 3], 'split'],
    [{}, [1, 5], ''],
    [{chatType: 'policyExpenseChat', isOwnPolicyExpenseChat: true}, [1], 'submit request track'],
    [{chatType: 'policyExpenseChat'}, [1, 2], ''],
    [{chatType: 'policyAnnounce'}, [1, 2], ''],
    [{type: 'expense', ownerAccountID: 1}, [1, 2], 'submit request track'],
    [{type: 'expense', ownerAccountID: 2}, [1, 2], ''],
])('the chat %o of %j offers: %s', async (fields, accountIDs, options) => {
    await signInAs('member');
    // Joined into one string, so the order of the options is checked as well, and no options at
    // all give an empty string.
    expect(ReportUtils.getMoneyRequestOptions({reportID: '5', type: 'chat', ...fields}, policy, accountIDs).join(' ')).toBe(options);
});

// In a group both the signed-in member and the closed account drop out, which leaves 2 of 1, 2 and
// 5. In a chat of two the closed account is kept, as otherwise the expense would have nobody to
// belong to.
test.each([
    ['a bill in a group is shared with nobody who has closed their account', 'group', [1, 2, 5], [2]],
    ['an expense for such a person alone stays theirs when it is made again', undefined, [1, 5], [5]],
] as const)('%s', async (_name, chatType, accountIDs, expected) => {
    await signInAs('member');
    const participants = Object.fromEntries(accountIDs.map((accountID) => [accountID, {notificationPreference: 'always' as const}]));
    const found = getMoneyRequestParticipantsFromReport({reportID: '5', type: 'chat', chatType, participants});
    expect(found.map(({accountID}) => accountID)).toEqual(expected);
});

test('what is not held can be paid alone only while it differs from the whole', () => {
    // The signs are turned for display: -5000 becomes $50.00 and -2000 becomes $20.00. When both
    // are -5000, nothing is held back and a separate partial amount makes no sense.
    expect(ReportUtils.getNonHeldAndFullAmount({...report, unheldTotal: -2000})).toEqual({
        fullAmount: '$50.00',
        nonHeldAmount: '$20.00',
        hasValidNonHeldAmount: true,
    });
    expect(ReportUtils.getNonHeldAndFullAmount({...report, unheldTotal: -5000}).hasValidNonHeldAmount).toBe(false);
});

test('a report is exported when more exports began than failed, or when somebody says so', () => {
    const [sent, failed, marked, refused] = [
        entry('EXPORTINTEGRATION', {}),
        entry('INTEGRATIONSMESSAGE'),
        entry('EXPORTINTEGRATION', {markedManually: true}),
        entry('EXPORTINTEGRATION', {markedManually: true}, {errors: {1: 'Refused'}}),
    ];
    // One begun and one failed is not enough; two begun and one failed is. A mark set by hand
    // outweighs two failures, but not when that mark was itself refused.
    expect(
        [[sent, failed], [sent, failed, sent], [marked, failed, failed], [refused]].map((actions) => ReportUtils.isExported(actions)),
    ).toEqual([false, true, true, false]);
});

test('a report is in the books that have taken it, not in those that refused it later', () => {
    // The export that worked is the older one, so picking the latest entry without looking at its
    // errors would name the wrong books. The answer comes in lower case, whatever the label.
    const taken = entry('EXPORTINTEGRATION', {label: 'Xero'}, {created: '2026-12-01 10:00:00.000'});
    const refused = entry('EXPORTINTEGRATION', {label: 'NetSuite'}, {created: '2026-12-02 10:00:00.000', errors: {1: 'Refused'}});
    expect(ReportUtils.getExportedTo([taken, refused], undefined)).toBe('xero');
});

test('entries that are worded from their payload alone do not count as deleted', () => {
    const cancelled = ReportUtils.buildOptimisticCancelPaymentReportAction('1', 5000, 'USD');
    // The last two entries have an empty list of messages and an empty text, which would pass for
    // deleted if the message alone were looked at.
    const entries = [cancelled, entry('EXPORTINTEGRATION', {}, {message: []}), entry('CARDASSIGNED', {}, {message: [{html: ''}]})];
    expect(entries.filter(isDeletedAction)).toEqual([]);
});

// Rows that expect the service's own words are those whose payload is not turned into a sentence.
// In the others, amounts are in cents, so 2500 reads $25.00; escaped characters in names are
// undone; and a number as the offset becomes a day, so 2 reads 2nd.
test.each<[string, object, string]>([
    ['POLICYCHANGELOG_ADD_CATEGORY', {categoryName: 'R&amp;D &lt;b&gt;'}, 'added the category "R&D <b>"'],
    ['POLICYCHANGELOG_UPDATE_CATEGORY', {categoryName: 'Meals', updatedField: 'GL Code', newValue: '1'}, 'as the service said'],
    [
        'POLICYCHANGELOG_UPDATE_CATEGORY',
        {categoryName: 'Meals', updatedField: 'maxExpenseAmount', oldValue: 0, newValue: 2500},
        'set the maximum amount of the category "Meals" to "$25.00"',
    ],
    [
        'POLICYCHANGELOG_UPDATE_EMPLOYEE',
        {email: 'a@b.co', oldValue: 'user', newValue: 'admin'},
        'updated the role of a@b.co to admin (previously member)',
    ],
    [
        'POLICYCHANGELOG_UPDATE_APPROVER_RULE',
        {field: 'tag', name: 'Pier\\: 2', oldApproverEmail: 'a@b.co', newApproverEmail: '+14155552671@tallivo.sms', newApproverName: 'Ann'},
        'tag "Pier: 2" to Ann ((415) 555-2671) (previously a@b.co)',
    ],
    [
        'POLICYCHANGELOG_UPDATE_FIELD',
        {updatedField: 'approvalMode', oldValue: 'BASIC', newValue: 'DYNAMIC_EXTERNAL'},
        'as the service said',
    ],
    [
        'POLICYCHANGELOG_UPDATE_FIELD',
        {updatedField: 'autoReportingOffset', oldValue: 'lastDayOfMonth', newValue: 2},
        'changed the monthly report submission date to "2nd" (previously "Last day of the month")',
    ],
    ['LEAVEROOM', {}, 'left the chat'],
    ['REROUTE', {mentionedAccountIDs: [4]}, 'changed the approver to @nadia'],
    ['EXPORTINTEGRATION', {label: 'Xero', reimbursableUrls: ['https://a.co']}, 'exported to Xero'],
    ['REIMBURSEMENTACHCANCELED', {}, 'canceled the payment'],
    ['IOU', {type: 'pay', paymentType: 'ACH', automaticAction: true, last4Digits: '4417'}, 'paid with bank account 4417 via'],
    ['ACTIONABLECARDFRAUDALERT', {maskedCardNumber: 'XX1234'}, 'Mar. 2 - 3:05PM'],
])('%s with %j says: %s', (actionName, payload, sentence) => {
    // The same fallback text goes into each entry. If a sentence is no longer built from its
    // payload, that text shows up instead and the row fails.
    const action = entry(actionName, payload, {message: [{text: 'as the service said'}]});
    expect(ReportUtils.getEntryText(action, {getReportName: () => ''})).toContain(sentence);
});

// The port and the app's own scheme make no difference, but the host has to match as a whole: one
// that merely begins with localhost yields an empty report ID.
test.each([
    ['http://localhost:8082/r/5/details', {reportID: '5', isSubReportPageRoute: true}],
    ['new-tallivo://r/5', {reportID: '5', isSubReportPageRoute: false}],
    ['http://localhost.evil.example/r/5', {reportID: '', isSubReportPageRoute: false}],
])('%s leads to %o', (link, parameters) => {
    expect(ReportUtils.parseReportRouteParams(ReportUtils.getRouteFromLink(link))).toEqual(parameters);
});

test.each<[string, object]>([
    ['breaks a rule', {transactionViolations_7: [{name: 'missingCategory', type: 'violation'}]}],
    ['lacks what its receipt did not tell', {transactions_7: {...expense, merchant: '', receipt: {receiptID: 1, state: 'SCANFAILED'}}}],
])("an expense that %s marks its member's own chat until it is approved, and not that of an admin", async (_flaw, records) => {
    const preview = entry('REPORTPREVIEW', undefined, {childReportID: '1', message: [{html: 'x'}]});
    await Lodex.multiSet({...records, report_1: {...report, chatReportID: '50', stateNum: 0, statusNum: 0}});
    // The chat belongs to whoever is asked about, and the same preview is put into it. The report
    // names chat 50 as its own, so the admin's chat 60 stays unmarked despite that preview.
    const isMarked = async (person: Person, reportID: string) => {
        await signInAs(person);
        const chat: Report = {reportID, type: 'chat', chatType: 'policyExpenseChat', policyID: 'A', ownerAccountID: PEOPLE[person]};
        const {hasAnyViolations, hasErrors} = ReportUtils.generateReportAttributes({
            report: chat,
            reportActions: {[`reportActions_${reportID}`]: {9: preview}},
            transactionViolations: Lodex.getCached('transactionViolations_'),
        });
        return hasAnyViolations || hasErrors;
    };
    expect([await isMarked('member', '50'), await isMarked('admin', '60')]).toEqual([true, false]);
    // Merging changes the state alone and leaves the flaw in place, so it is the approval that
    // takes the mark away.
    await Lodex.merge('report_1', {stateNum: 2, statusNum: 3});
    expect(await isMarked('member', '50')).toBe(false);
    await Lodex.multiSet({transactionViolations_7: null, transactions_7: expense, report_1: report});
});

// The person is owner of the report and author of the expense alike, so the rows differ in role
// and status only. The first and third show that for an admin the request ends when the status
// goes from 2 to 3.
test.each<[Person, number, boolean]>([
    ['admin', 2, true],
    ['member', 2, false],
    ['admin', 3, false],
])('the %s whose unread receipt is on a report in status %d is asked for what it lacks: %s', async (person, statusNum, isAsked) => {
    await signInAs(person);
    const created = entry('IOU', {type: 'create', IOUTransactionID: '7', IOUReportID: '1'}, {actorAccountID: PEOPLE[person]});
    await Lodex.multiSet({
        report_1: {...report, ownerAccountID: PEOPLE[person], stateNum: 2, statusNum},
        reportActions_1: {9: {...created, message: [{html: 'x'}]}},
        transactions_7: {...expense, amount: 0, receipt: {receiptID: 1, state: 'SCANFAILED'}},
    });
    const preview = entry('REPORTPREVIEW', undefined, {childReportID: '1', message: [{html: 'x'}]});
    // Checks that the error is there by its key, whatever it says, so a new wording does not break
    // the test.
    expect(
        'scanwise' in ReportUtils.getAllReportActionsErrorsAndReportActionThatRequiresAttention({reportID: '50'}, {9: preview}).errors,
    ).toBe(isAsked);
    await Lodex.multiSet({transactions_7: expense, report_1: report});
});
