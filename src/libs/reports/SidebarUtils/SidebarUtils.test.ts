/*
 * Checks how the inbox list is chosen, ordered and updated, what welcome line a chat opens with,
 * and when a report gets a red dot. Small builders make reports and attributes with plain
 * defaults, so a test names only the fields it is about. The store and the language are shared by
 * all tests: the store is emptied and given a session before each one, while English is loaded
 * just once at the start.
 */
import {beforeAll, beforeEach, expect, it, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {ReportAttributes} from '@src/types/lodex/Derived';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {DisplayedReports, ListedReport} from '.';
import {SidebarUtils} from '.';

const ME = 1;
const compare = new Intl.Collator('en').compare;

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});
beforeEach(async () => {
    await Lodex.clear();
    await Lodex.multiSet({session: {accountID: ME, email: 'me@x.co'}});
});

/**
 * Listed as it stands: the message makes it not empty, and the user's preference is not hidden.
 * The given fields come last and so replace defaults.
 */
const report = (reportID: string, fields: Partial<ListedReport> = {}): ListedReport => ({
    reportID,
    type: 'chat',
    reportName: '',
    participants: {[ME]: {notificationPreference: 'always'}, 2: {notificationPreference: 'always'}},
    lastMessageText: 'Hello',
    ...fields,
});
const byKey = (...reports: ListedReport[]): DisplayedReports =>
    Object.fromEntries(reports.map((entry) => [`report_${entry.reportID}`, entry]));
const attributes = (reportName: string, fields: Partial<ReportAttributes> = {}): ReportAttributes => ({
    reportName,
    isEmpty: false,
    requiresAttention: false,
    reportErrors: {},
    ...fields,
});

it('orders pinned and urgent chats first, then failures, drafts, the rest by date and archived ones last', () => {
    // Inserted out of order, with the archived one as the newest by date, so that neither
    // insertion nor date alone could give the expected list.
    const reports = byKey(
        report('old', {lastVisibleActionCreated: '2026-01-01'}),
        report('archived', {lastVisibleActionCreated: '2026-09-09'}),
        report('draft'),
        report('archivedDraft'),
        report('failed', {hasErrorsOtherThanFailedReceipt: true}),
        report('archivedFailed', {hasErrorsOtherThanFailedReceipt: true}),
        report('new', {lastVisibleActionCreated: '2026-02-02'}),
        report('urgent'),
        report('pinned', {isPinned: true, hasErrorsOtherThanFailedReceipt: true}),
    );
    const pairs = Object.fromEntries(
        ['archived', 'archivedDraft', 'archivedFailed'].map((id) => [`reportNameValuePairs_${id}`, {private_isArchived: '2026-01-01'}]),
    );
    // A draft of two blanks still counts and lifts its archived report among the drafts, whereas a
    // failure does not lift archivedFailed.
    const drafts = {reportDraftComment_draft: 'Hi', reportDraftComment_archivedDraft: '  '};
    const names = Object.fromEntries(
        Object.values(reports).map(({reportID}) => [reportID, attributes(reportID, {requiresAttention: reportID === 'urgent'})]),
    );
    const order = (mode: 'default' | 'gsd') => SidebarUtils.sortReportsToDisplayInLHN(reports, mode, compare, drafts, pairs, names);
    const head = ['pinned', 'urgent', 'failed', 'archivedDraft', 'draft', 'new', 'old'];
    // The pinned report has an error as well but stands first, as pinning outranks failures.
    expect(order('default')).toEqual([...head, 'archived', 'archivedFailed']);
    expect(order('gsd')).toEqual([...head, 'archived', 'archivedFailed']);
    expect(Object.keys(reports)[0]).toBe('report_old');
});

it('moves the report of an only expense up when somebody writes in the thread of that', async () => {
    const message = [{type: 'COMMENT', html: 'submitted $5', text: 'submitted $5'}];
    const originalMessage = {type: 'create', IOUTransactionID: '5'} as const;
    const reports = byKey(
        report('chat', {lastVisibleActionCreated: '2026-02-02'}),
        report('1', {type: 'expense', lastVisibleActionCreated: '2026-01-01'}),
    );
    // Both runs give the thread the same date and differ only in its last message, so the date
    // alone cannot be what lifts report 1.
    const order = async (lastMessageText: string) => {
        await Lodex.set('report_2', report('2', {lastMessageText, lastVisibleActionCreated: '2026-03-03'}));
        const listed = SidebarUtils.getReportsToDisplayInLHN(undefined, reports, [], 'default', {}, {}, {}, {});
        return SidebarUtils.sortReportsToDisplayInLHN(listed, 'default', compare, {}, {}, {});
    };
    // Ties the expense in report 1 to thread 2 through childReportID; it has to be stored before
    // the order is first worked out.
    await Lodex.set('reportActions_1', {
        10: {reportActionID: '10', actionName: 'IOU', created: '2026-01-01', childReportID: '2', message, originalMessage},
    });
    // The runs must follow one another, since both write report_2. An empty thread leaves report 1
    // below the chat by its own older date; a message in the thread raises it above.
    expect([await order(''), await order('When?')]).toEqual([
        ['chat', '1'],
        ['1', 'chat'],
    ]);
});

type Case = [what: string, fields: Partial<Report>, options: {draft?: string; open?: boolean; focus?: boolean}, isListed: boolean];
/**
 * Replaces the default participants as a whole, so only the user's own preference is left.
 */
const hidden = {participants: {[ME]: {notificationPreference: 'hidden' as const}}};
test.each<Case>([
    ['an ordinary chat', {}, {}, true],
    ['a kind that no screen shows, even when pinned', {type: 'bill', isPinned: true}, {open: true}, false],
    ['an empty chat', {lastMessageText: ''}, {}, false],
    ['an empty chat with a draft', {lastMessageText: ''}, {draft: 'a'}, true],
    ['a hidden chat', hidden, {}, false],
    ['a hidden chat that is open', hidden, {open: true}, true],
    ['a hidden chat with a draft', hidden, {draft: ' '}, true],
    ['a chat that is gone', {errorFields: {notFound: {1: 'no'}}}, {open: true}, false],
    ['a read chat in focus mode', {}, {focus: true}, false],
    ['an unread chat in focus mode', {lastVisibleActionCreated: '2026-01-01'}, {focus: true}, true],
])('decides whether the inbox lists %s', (_what, fields, {draft, open, focus = false}, isListed) => {
    const entry = report('1', fields);
    const decision = SidebarUtils.shouldDisplayReportInLHN(entry, byKey(entry), open ? '1' : undefined, focus, [], {}, draft, false, {});
    expect(decision.shouldDisplay).toBe(isListed);
});

it('touches only the reports that changed, in a new list', () => {
    const shown = byKey(report('1'), report('2'));
    // The list displayed so far stays the same for each call; the reports given are the new state,
    // and the keys tell which of them to look at.
    const update = (reports: DisplayedReports, keys: string[]) =>
        SidebarUtils.updateReportsToDisplayInLHN({
            displayedReports: shown,
            reports,
            updatedReportsKeys: keys,
            currentReportId: undefined,
            isInFocusMode: false,
            betas: [],
            transactionViolations: {},
            reportNameValuePairs: {},
            reportAttributes: {3: attributes('', {reportErrors: {1: 'Failed'}})},
            draftComments: {},
        });
    // Report 1 has become empty and drops out, 3 is new and comes in, and report_gone has no
    // report behind it. Report 2 is empty too, but its key is not passed, so it stays.
    const updated = update(byKey(report('1', {lastMessageText: ''}), report('2', {lastMessageText: ''}), report('3')), [
        'report_1',
        'report_3',
        'report_gone',
    ]);
    expect(Object.keys(updated)).toEqual(['report_2', 'report_3']);
    // Identity, not equality: an entry whose key was not passed must still be the same object.
    expect(updated.report_2).toBe(shown.report_2);
    expect(updated.report_3?.hasErrorsOtherThanFailedReceipt).toBe(true);
    expect(Object.keys(shown)).toEqual(['report_1', 'report_2']);
});

it('welcomes people by name, and writes the names of rooms as text', async () => {
    const people = ['Ann', 'Bob', 'Cy'].map((firstName, index) => ({
        accountID: index + 2,
        firstName,
        displayName: `${firstName} X`,
        login: `${firstName}@x.co`,
    }));
    await Lodex.set('personalDetailsList', Object.fromEntries(people.map((person) => [person.accountID, person])));
    const welcome = (count: number) => SidebarUtils.getWelcomeMessage(report('1'), undefined, people.slice(0, count), compare).messageText;
    // One person is named in full, two or more by first name.
    expect([0, 1, 2, 3].map(welcome)).toEqual([
        '',
        'This chat is with Ann X.',
        'This chat is with Ann and Bob.',
        'This chat is with Ann, Bob, and Cy.',
    ]);
    // The language is global, so English has to be loaded again before the checks below and the
    // tests after this one.
    await IntlStore.load('ja');
    expect(welcome(3)).toBe('チャットの相手：Ann、Bob、Cy。');
    await IntlStore.load('en');
    // A name with markup: the HTML form has to escape it, the text form has to keep it as written.
    const room = report('1', {chatType: 'policyRoom', reportName: '#<img src=x>'});
    const {messageHtml, messageText} = SidebarUtils.getWelcomeMessage(room, undefined, [], compare, false, 'https://a/r/1');
    expect(messageHtml).toContain('#&lt;img');
    expect(messageText).toContain('#<img src=x>');
    // A parent report and action make the room a thread, which gets no welcome.
    expect(SidebarUtils.getWelcomeMessage({...room, parentReportID: '2', parentReportActionID: 'a'}, undefined, [], compare)).toEqual({});
});

it('tells only those who can send invoices in a chat how to do so', () => {
    const room = report('1', {chatType: 'invoice', policyID: '9'});
    // Only the role differs between the two runs; the cast lets the policy do with three fields.
    const welcome = (role: 'admin' | 'user') =>
        SidebarUtils.getWelcomeMessage(room, {id: '9', role, areInvoicesEnabled: true} as Policy, [], compare).messageText;
    expect(welcome('admin')).toMatch(/\. Use the \+ button to send an invoice\.$/);
    expect(welcome('user')).not.toContain('+');
});

it('gives a red dot to failures, never to an archived report', () => {
    const reason = (errors: Record<string, string>, hasViolations: boolean, isArchived = false) =>
        SidebarUtils.getReasonAndReportActionThatHasRedBrickRoad(report('1'), undefined, {}, hasViolations, errors, {}, {}, isArchived)
            ?.reason;
    // In turn: errors win over violations, violations suffice alone, neither gives no reason, and
    // archiving silences both.
    expect([reason({1: 'a'}, true), reason({}, true), reason({}, false), reason({1: 'a'}, true, true)]).toEqual([
        'hasErrors',
        'hasViolations',
        undefined,
        undefined,
    ]);
});
