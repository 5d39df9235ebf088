/*
 * Runs the derived values against a store that is filled once, before they start, and never
 * emptied between the tests, so records of one test are still there in the next. Each test writes
 * source records such as reports, messages or expenses, and then reads the derived tables from the
 * cache. Those are worked out after the write, in a later microtask, so the checks wait with
 * `vi.waitFor` until the result arrives. Checks that something stayed the same come after such a
 * wait, when the pass has already run.
 */
import {beforeAll, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {Report} from '@src/types/lodex/reports/Report';
import {startDerivedValues} from '.';

const {REPORT_ATTRIBUTES, REPORT_TRANSACTIONS_AND_VIOLATIONS} = LODEXKEYS.DERIVED;

/**
 * A policy room by default; `fields` is spread last, so a test can override anything, even the
 * name that is made from the ID.
 */
const room = (reportID: string, fields: Partial<Report> = {}): Report => ({
    reportID,
    type: 'chat',
    chatType: 'policyRoom',
    policyID: 'P',
    reportName: `#${reportID}`,
    participants: {2: {}},
    lastMessageText: 'Hello',
    ...fields,
});
/**
 * The ID 'a' matches `parentReportActionID` in `thread`, so a comment stored under the key `a` is
 * the message that a thread grows out of.
 */
const comment = (text: string, fields: object = {}) => ({
    reportActionID: 'a',
    actionName: 'ADDCOMMENT' as const,
    created: '2026-01-01 10:00:00.000',
    message: [{type: 'COMMENT', html: text, text}],
    ...fields,
});
/**
 * Hangs under message 'a' of report 1 unless the caller spreads another parent over it, as report
 * 21 does below.
 */
const thread = (reportID: string): Report => ({...room(reportID), chatType: '', parentReportID: '1', parentReportActionID: 'a'});

/**
 * Reads the cache anew at each call and gives an empty table as long as nothing has been
 * published.
 */
const attributes = () => Lodex.getCached(REPORT_ATTRIBUTES)?.reports ?? {};
/**
 * An expected `undefined` is met both by an entry without a name and by a report that has no entry
 * at all.
 */
const expectName = (reportID: string, name: string | undefined) => vi.waitFor(() => expect(attributes()[reportID]?.reportName).toBe(name));

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    // These records are in the store before anything follows it, so they arrive with the first
    // pass and not as single changes.
    await Lodex.multiSet({
        session: {accountID: 1, email: 'me@x.co'},
        personalDetailsList: {2: {accountID: 2, login: 'ann@x.co', displayName: 'Ann'}},
        report_1: room('1'),
        report_2: thread('2'),
        report_3: room('3'),
        report_4: {...room('4'), chatType: '', participants: {1: {}, 2: {}}},
        transactions_stored: {transactionID: 'stored', reportID: '9', amount: 1, currency: 'USD', created: '2026-01-01', merchant: 'A'},
        reportActions_1: {a: comment('Tickets?', {childReportID: '2'})},
        report_5: {...room('5'), chatType: 'policyExpenseChat', policyID: 'W', ownerAccountID: 1},
        report_6: {...room('6'), chatType: '', type: 'expense', policyID: 'W', ownerAccountID: 1, chatReportID: '5'},
        transactions_wrong: {transactionID: 'wrong', reportID: '6', amount: 1, currency: 'USD', created: '2026-01-01', merchant: 'A'},
        transactionViolations_wrong: [{name: 'missingCategory', type: 'violation'}],
    });
    // Started before the texts are loaded, so that a first pass without a locale is possible: it
    // must note where expenses lie although it can't name anything yet.
    startDerivedValues();
    await IntlStore.load('en');
    // The report attributes follow this key, so the write brings on a pass at a time when the
    // language is loaded.
    await Lodex.set('areTranslationsLoading', false);
});

it('names all reports once there are texts, and after a change only those that it touches', async () => {
    // Report 2 has no name of its own in the chat sense: it takes the text of message 'a' in
    // report 1, which points to it through `childReportID`.
    await expectName('2', 'Tickets?');
    // The session is account 1, so the chat of accounts 1 and 2 is called after the other person.
    expect(attributes()['4']?.reportName).toBe('Ann');
    const before = attributes();

    await Lodex.merge('reportActions_1', {a: {message: [{type: 'COMMENT', html: 'Trains?', text: 'Trains?'}], lastModified: '2026-01-02'}});
    await expectName('2', 'Trains?');
    expect(attributes()['3']).toBe(before['3']);

    // A changed display name makes the attributes start over for all reports, since any name may
    // contain it.
    await Lodex.merge('personalDetailsList', {2: {displayName: 'Ann Lee'}});
    await expectName('4', 'Ann Lee');
    // A record that is gone yields no attributes, and its entry is deleted from the table.
    await Lodex.set('report_3', null);
    await expectName('3', undefined);
});

it('calls an invoice after the business that pays it, also once that has another name', async () => {
    const invoiceReceiver = {type: 'policy', policyID: 'Q'} as const;
    await Lodex.multiSet({
        report_40: {...room('40'), chatType: 'invoice', invoiceReceiver, reportName: 'Harbor Cafe'},
        report_41: {
            ...room('41'),
            chatType: '',
            type: 'invoice',
            chatReportID: '40',
            parentReportID: '40',
            stateNum: 1,
            statusNum: 1,
            total: -500,
        },
    });
    // The total of -500 is in cents and shown with its sign turned, which makes $5.00.
    await expectName('41', 'Harbor Cafe owes $5.00');
    // Only the room is written. Invoice 41 is reached because the room is an invoice room and 41
    // names it as its `parentReportID`.
    await Lodex.merge('report_40', {reportName: 'Pier Cafe'});
    await expectName('41', 'Pier Cafe owes $5.00');
});

it('shows a failure as long as there is one', async () => {
    await Lodex.merge('report_1', {errorFields: {reportName: {5: 'Too long'}}});
    await vi.waitFor(() => expect(attributes()['1']).toMatchObject({brickRoadStatus: 'error', reportErrors: {5: 'Too long'}}));
    await Lodex.merge('report_1', {errorFields: {reportName: null}});
    await vi.waitFor(() => expect(attributes()['1']?.brickRoadStatus).toBeUndefined());
    // Passes whether the errors are left out or are an empty object.
    expect(attributes()['1']?.reportErrors ?? {}).toEqual({});
});

it('shows at a report what was refused in the thread of its only expense', async () => {
    // The entry in report 20 links the expense 'only' with thread 21, where the refused message
    // lies.
    const originalMessage = {type: 'create', IOUTransactionID: 'only'} as const;
    await Lodex.multiSet({
        report_20: {...room('20'), chatType: '', type: 'expense'},
        report_21: {...thread('21'), parentReportID: '20'},
        reportActions_20: {a: comment('$5', {actionName: 'IOU', childReportID: '21', originalMessage})},
        reportActions_21: {b: comment('What for?', {reportActionID: 'b', errors: {5: 'Refused'}})},
    });
    // The error is stored under thread 21; report 20 is looked at again because it is the parent
    // of that thread.
    await vi.waitFor(() => expect(attributes()['20']).toMatchObject({brickRoadStatus: 'error', reportErrors: {5: 'Refused'}}));
    await Lodex.merge('reportActions_21', {b: null});
    await vi.waitFor(() => expect(attributes()['20']?.brickRoadStatus).toBeUndefined());
});

it('takes the dot from a chat when the expense that broke a rule, stored since before the texts came, leaves it', async () => {
    // The expense lies in report 6, whose `chatReportID` is 5, so the chat shows what is wrong in
    // the report below it.
    await vi.waitFor(() => expect(attributes()['5']?.brickRoadStatus).toBe('error'));
    // Neither report 5 nor 6 is written here. The expense no longer tells that it lay in 6, so
    // this depends on the place noted during the first pass.
    await Lodex.merge('transactions_wrong', {reportID: '0'});
    await vi.waitFor(() => expect(attributes()['5']?.brickRoadStatus).toBeUndefined());
});

it('asks whoever paid a shared bill, and nobody else, for what the scan of its receipt could not read', async () => {
    // The actor is the one who paid: account 1 is the session's own, account 2 is somebody else.
    const entry = (IOUTransactionID: string, actorAccountID: number) =>
        comment('split', {actionName: 'IOU', actorAccountID, originalMessage: {type: 'split', IOUTransactionID}});
    // The report ID names neither chat 30 nor 31, so only `IOUTransactionID` in the chat's entry
    // leads from a bill to its chat. The amount of 0 and the empty merchant are what the scan had
    // to fill in.
    const bill = {reportID: '-2', amount: 0, currency: 'USD', created: '2026-01-01', merchant: ''};
    const scanned = (state: 'SCANNING' | 'SCANFAILED') => ({
        transactions_theirs: {...bill, transactionID: 'theirs', receipt: {source: 'a.png', state}},
        transactions_mine: {...bill, transactionID: 'mine', receipt: {source: 'a.png', state}},
    });
    await Lodex.multiSet({
        report_30: room('30'),
        report_31: room('31'),
        reportActions_30: {a: entry('mine', 1)},
        reportActions_31: {a: entry('theirs', 2)},
        ...scanned('SCANNING'),
    });
    // Once this name is there, a pass has covered the new reports, so the missing dot checked next
    // is a result and not just a value that has yet to come.
    await expectName('31', '#31');
    expect(attributes()['30']?.brickRoadStatus).toBeUndefined();
    // Writes the two expenses alone; the chats and their entries stay as they are.
    await Lodex.multiSet(scanned('SCANFAILED'));
    await vi.waitFor(() => expect(attributes()['30']?.brickRoadStatus).toBe('error'));
    expect(attributes()['31']?.brickRoadStatus).toBeUndefined();
});

it('files an expense, with what is wrong with it, under the report where it is now', async () => {
    const filed = (reportID: string) => Lodex.getCached(REPORT_TRANSACTIONS_AND_VIOLATIONS)?.[reportID];
    const expense = {transactionID: 't', reportID: '10', amount: 1, currency: 'USD', created: '2026-01-01', merchant: 'A'};
    const violations = [{name: 'missingCategory', type: 'violation'} as const];
    await Lodex.multiSet({transactions_t: expense, transactionViolations_t: violations});
    // Compares the whole entry, so an expense of another report that was filed here by mistake
    // would fail it too.
    await vi.waitFor(() =>
        expect(filed('10')).toEqual({transactions: {transactions_t: expense}, violations: {transactionViolations_t: violations}}),
    );
    // This expense was stored before the start, so it was filed by the first pass.
    expect(filed('9')?.transactions).toHaveProperty('transactions_stored');
    // The violations are not written again and must still move from 10 to 11 with their expense.
    await Lodex.merge('transactions_t', {reportID: '11'});
    await vi.waitFor(() => expect(filed('11')?.violations).toHaveProperty('transactionViolations_t'));
    expect(filed('10')?.transactions ?? {}).toEqual({});
});

// One table goes by report ID and the other by policy ID. Each `make` uses the same ID for both
// the record and its group, so `entry('20')` finds the right group in either.
it.each([
    [REPORT_TRANSACTIONS_AND_VIOLATIONS, 'transactions_', (id: string) => ({transactionID: id, reportID: id, tag: 'Old'})],
    [
        LODEXKEYS.DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID,
        'report_',
        (id: string) => ({reportID: id, policyID: id, type: 'expense', stateNum: 0, statusNum: 0, tag: 'Old'}),
    ],
] as const)('%s changes only the entry concerned, and forgets what a record has lost', async (key, family, make) => {
    const entry = (id: string) => Lodex.getCached(key)?.[id];
    await Lodex.multiSet({[`${family}20`]: make('20'), [`${family}21`]: make('21')});
    // The pattern needs "Old" twice, so both entries must be filed before the one for 21 is kept
    // for comparison.
    await vi.waitFor(() => expect(JSON.stringify([entry('20'), entry('21')])).toMatch(/Old.*Old/));
    const untouched = entry('21');
    // A merge with `null` takes the tag away, while `note` gives the test something to wait for.
    await Lodex.update([{lodexMethod: 'merge', key: `${family}20`, value: {tag: null, note: 'New'}}]);
    await vi.waitFor(() => expect(JSON.stringify(entry('20'))).toContain('New'));
    expect(JSON.stringify(entry('20'))).not.toContain('Old');
    // `toBe` compares identity: an equal copy of entry 21 would fail.
    expect(entry('21')).toBe(untouched);
});
