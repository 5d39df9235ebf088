// @vitest-environment node
import {afterAll, beforeAll, expect, test, vi} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {startService, type RunningService} from '../../index';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';

/**
 * The accounts of two people, and the report that holds the four expenses set up below.
 */
const [JONAS, PRIYA, REPORT] = [5105, 5107, '9100'];
const HARBOR = '7A10C0FFEE0D1E01';
const PRIYAS_CHAT = '4100000000000104';
/** A colon within the name of a tag is stored with a mark. */
const FAIR = String.raw`Oslo\: fair`;

/**
 * One service and one client serve all tests, so what a test changes stays for those after it
 * unless it is put back.
 */
let service: RunningService;
let priya: TestClient;
beforeAll(async () => {
    // Only `Date` is faked, so real timers still drive the service and its requests. At this
    // moment it is already 2027 in Auckland and still 2026 in Los Angeles.
    vi.useFakeTimers({now: Date.parse('2027-01-01T06:00:00Z'), toFake: ['Date']});
    service = await startService({quiet: true});
    priya = await TestClient.signIn(service, 'priya@harborandpine.studio');
    const expense = {reportID: REPORT, merchant: 'Kiosk', created: '2026-12-31', currency: 'USD'};
    service.world.change((change) => {
        change.merge(`policyTags_${HARBOR}`, {Project: {tags: {[FAIR]: {name: FAIR, enabled: true}}}});
        // Amounts are in hundredths and stored with a minus when spent: this is 900 dollars.
        change.set(`transactions_1`, {...expense, transactionID: '1', amount: -90_000});
        // Exactly 1,000 yen, and the next is 1,001, so a limit of more than 1,000 yen must tell
        // them apart.
        change.set(`transactions_2`, {...expense, transactionID: '2', amount: -100_000, currency: 'JPY'});
        change.set(`transactions_3`, {...expense, transactionID: '3', amount: -100_100, currency: 'JPY'});
        // Given back
        change.set(`transactions_4`, {...expense, transactionID: '4', amount: 20_000});
    });
    // The expenses already name this report, which is made here, in Priya's chat in the workspace.
    await priya.send('CreateAppReport', {policyID: HARBOR, chatReportID: PRIYAS_CHAT, moneyRequestReportID: REPORT});
});
afterAll(async () => {
    vi.useRealTimers();
    await service.stop();
});

type Filter = [left: string, operator: string, right: string | string[]];

/**
 * Joins the filters from the left: a, b and c become (a and b) and c, and a single filter stays as
 * it is. At least one is needed, since `reduce` throws on an empty list. `more` comes last and can
 * replace any part of the query.
 */
async function read(type: string, filters: Filter[], more: object = {}) {
    const tree = filters
        .map(([left, operator, right]): object => ({left, operator, right}))
        .reduce((left, right) => ({operator: 'and', left, right}));
    const jsonQuery = JSON.stringify({type, status: '', filters: tree, ...more});
    const {lodexData} = await priya.send('Search', {hash: '1', jsonQuery});
    return fieldsAt(lodexData.find(({key}) => key === `${LODEXKEYS.DARUZUZION.SNAPSHOT}1`)?.value);
}
/**
 * Gives the keys of all records in the order they came, those for context included, so tests pick
 * theirs by prefix.
 */
const search = async (...parameters: Parameters<typeof read>) => Object.keys(fieldsAt(await read(...parameters), 'data'));

test('a reply is found by whoever is in the chat, also when they have never opened its thread', async () => {
    const [zofia, room] = [await TestClient.signIn(service, 'zofia@harborandpine.studio'), '4100000000000002'];
    await zofia.send('AddComment', {reportID: room, reportActionID: '9201', reportComment: 'Which ferry?'});
    // Opens a thread under Zofia's message. Priya doesn't open it, so her search has to reach it
    // through the room.
    await zofia.send('OpenReport', {reportID: '9202', parentReportActionID: '9201', emailList: 'zofia@harborandpine.studio'});
    await zofia.send('AddComment', {reportID: '9202', reportActionID: '9203', reportComment: 'The early one'});
    const found = await search('chat', [['keyword', 'eq', 'early one']]);
    expect(found, 'with the message that names it').toEqual(
        expect.arrayContaining(['report_9202', 'reportActions_9202', `reportActions_${room}`]),
    );
});

test('a task is found in its chat by the name that it has now, and in the other chat that tells of it', async () => {
    const [taskReportID, room] = ['9204', '4100000000000002'];
    const entries = {parentReportActionID: '9205', assigneeChatReportID: '9206', assigneeChatReportActionID: '9207'};
    const assignee = 'jonas@harborandpine.studio';
    await priya.send('CreateTask', {taskReportID, parentReportID: room, htmlTitle: 'Order lamps', assignee, ...entries});
    // Entries are grouped by report, so each key left here is one chat in which the task was
    // found.
    const whereFound = async (word: string) => (await search('chat', [['keyword', 'eq', word]])).filter((key) => key.includes('Actions_'));
    expect(await whereFound('order lamps')).toHaveLength(2);
    // The new title has markup between its words, and the search below must match across it.
    await priya.send('EditTask', {taskReportID, editedTaskReportActionID: '9208', htmlTitle: 'Order <strong>candles</strong>'});
    expect(await whereFound('lamps')).toEqual([]);
    expect(await whereFound('order candles')).toContain(`reportActions_${room}`);
    expect(await whereFound('order candles')).toHaveLength(2);
});

// Both reports begin on the other day in UTC: 12:00 on December 31 is 01:00 on January 1 in
// Auckland, and 06:00 on January 1 is 22:00 on December 31 in Los Angeles.
test.each([
    ['Pacific/Auckland', '2026-12-31 12:00:00.000', '2027-01-01', '2026-12-31'],
    ['America/Los_Angeles', '2027-01-01 06:00:00.000', '2026-12-31', '2027-01-01'],
])('in %s a report from %s is found on %s, and an expense on its day', async (selected, created, today, other) => {
    service.world.change((change) => {
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[PRIYA]: {timezone: {selected}}});
        change.merge(`report_${REPORT}`, {created});
    });
    const isReportFound = async (date: string) => (await search('expense-report', [['date', 'eq', date]])).includes(`report_${REPORT}`);
    // `this-month` has to follow the reader's time zone too: it is January for one and December
    // for the other.
    expect([await isReportFound(today), await isReportFound('this-month'), await isReportFound(other)]).toEqual([true, true, false]);
    // An expense has a plain day without a time, so no time zone may move it.
    expect(await search('expense', [['date', 'eq', '2026-12-31']])).toContain('transactions_1');
});

test('money that was sent unasked comes from whoever sent it, and is filed so in tables', async () => {
    const payment = {amount: 10_000, currency: 'USD', merchant: 'Amp', created: '2026-12-31', paymentMethodType: 'Elsewhere'};
    await priya.send('SendMoneyElsewhere', {...payment, transactionID: '9401', recipientEmail: 'jonas@harborandpine.studio'});
    // Single expenses and whole reports are listed by different code, and both must name the same
    // two sides.
    for (const type of ['expense', 'expense-report']) {
        const isFound = async (side: string, accountID: number) =>
            (await search(type, [[side, 'eq', `${accountID}`]])).includes('transactions_9401');
        expect([await isFound('from', PRIYA), await isFound('to', JONAS)]).toEqual([true, true]);
        // The reverse is checked as well, as a search that ignored the sides would pass the line
        // above.
        expect([await isFound('from', JONAS), await isFound('to', PRIYA)]).toEqual([false, false]);
    }

    // The report's title is made from the name of whoever paid, so the name is set before the
    // table and the title are read.
    await priya.send('UpdateDisplayName', {firstName: 'Priya', lastName: 'Nair'});
    const body = new URLSearchParams({authToken: priya.authToken, reportID: '-1', transactionIDList: '9401'});
    const table = await (await fetch(`${service.url}/api/ExportReportToCSV?`, {method: 'POST', body})).text();
    // The columns after the status hold the sender and then the recipient, the same way round as
    // in the search.
    expect(table).toMatch(/,Priya Nair paid \$100\.00,.*,Paid,priya@harborandpine\.studio,jonas@harborandpine\.studio,/);
    expect(await search('expense-report', [['title', 'eq', 'Priya Nair paid $100.00']])).toContain('transactions_9401');
});

test('expenses by person come page by page, in the order of the names and each person with all of theirs', async () => {
    const people = Array.from({length: 60}, (_, index) => 9000 + index);
    const expense = {merchant: 'Crowd', amount: -1, currency: 'USD', created: '2026-12-31'};
    service.world.change((change) => {
        for (const id of people) {
            // Names run against the IDs: 9000 is Person 999 and 9059 is Person 940. An order by ID
            // would therefore fail the test.
            change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[id]: {accountID: id, displayName: `Person ${9999 - id}`}});
            // Priya takes part in each report, which lets her search see it.
            change.set(`report_${id}`, {reportID: `${id}`, type: 'expense', ownerAccountID: id, participants: {[PRIYA]: {}}});
            for (const transactionID of [`${id}1`, `${id}2`]) {
                change.set(`transactions_${transactionID}`, {...expense, transactionID, reportID: `${id}`});
            }
        }
    });
    const pages = [];
    // Offsets count expenses. With two for each person, a page of 50 holds 25 people, and the 120
    // expenses end with a page of 20.
    for (const offset of [0, 50, 100]) {
        const found = await search('expense', [['merchant', 'eq', 'Crowd']], {groupBy: 'from', offset});
        pages.push(found.filter((key) => key.startsWith('transactions_')).map((key) => key.slice('transactions_'.length)));
    }
    expect(pages.map(({length}) => length)).toEqual([50, 50, 20]);
    // Joined together, the pages must hold everyone once, with both expenses side by side and
    // nobody split or repeated.
    expect(pages.flat()).toEqual(people.toReversed().flatMap((id) => [`${id}1`, `${id}2`]));
});

// Each row has the value that the expense starts with, what is typed in the search, and the
// command that renames it. The tag is typed without its mark and in small letters.
test.each([
    ['category', {category: 'Software'}, 'software', 'RenameWorkspaceCategory', {categories: JSON.stringify({Software: 'Licences'})}],
    ['tag', {tag: FAIR}, 'oslo: fair', 'RenamePolicyTag', {tagListIndex: 0, oldName: FAIR, newName: 'Fair'}],
    ['taxRate', {taxCode: 'id_REDUCED'}, 'id_REDUCED', 'UpdatePolicyTaxCode', {oldTaxCode: 'id_REDUCED', newTaxCode: 'id_LOW'}],
])('a search that was kept finds a %s also by what it is called since', async (filter, coded, typed, command, change) => {
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    service.world.change((records) => records.merge('transactions_1', coded));
    await ilse.send(command, {policyID: HARBOR, ...change});
    // Makes sure that the rename has reached the expense. The old name is no longer on it, so the
    // search can't succeed by comparing names alone.
    expect(service.world.shared('transactions_1')).not.toMatchObject(coded);
    expect(await search('expense', [[filter, 'eq', typed]])).toContain('transactions_1');
});

test('a search that was kept finds a renamed category also on what is only tracked', async () => {
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const categories = (names: unknown) => ({policyID: HARBOR, categories: JSON.stringify(names)});
    await ilse.send('CreateWorkspaceCategories', categories([{name: 'Groceries'}]));
    const expense = {merchant: 'Bakery', created: '2026-12-31', currency: 'USD', amount: 500, category: 'Groceries'};
    // A tracked expense is in no report, so the search has to work out the rename without a report
    // to lead it to the workspace.
    await priya.send('TrackExpense', {...expense, policyID: HARBOR, transactionID: '9301'});
    await ilse.send('RenameWorkspaceCategory', categories({Groceries: 'Food'}));
    expect(await search('expense', [['category', 'eq', 'Groceries']])).toContain('transactions_9301');
});

test('an old name that something else has by now finds that alone, however either is typed', async () => {
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const add = (name: string) => ilse.send('CreateWorkspaceCategories', {policyID: HARBOR, categories: JSON.stringify([{name}])});
    // Typed in small letters throughout, while the category starts out as `Props`. It first
    // matches the old name regardless of case.
    const isFound = async () => (await search('expense', [['category', 'eq', 'props']])).includes('transactions_1');
    await add('Props');
    service.world.change((records) => records.merge('transactions_1', {category: 'Props'}));
    await ilse.send('RenameWorkspaceCategory', {policyID: HARBOR, categories: JSON.stringify({Props: 'Stage'})});
    expect(await isFound()).toBe(true);
    // Now a category really has this name. The search means that one alone, and the expense filed
    // under `Stage` drops out.
    await add('props');
    expect(await isFound()).toBe(false);
});

test.each([
    ['category', 'Postage', 'Stamps', ['RenameWorkspaceCategory', 'CreateWorkspaceCategories'], {categories: '{"Postage": "Stamps"}'}],
    ['tag', 'Studio', 'Atelier', ['RenamePolicyTag', 'CreatePolicyTag'], {tagListIndex: 0, oldName: 'Studio', newName: 'Atelier'}],
] as const)('what was paid keeps its %s until something else is called so', async (field, old, name, [rename, add], change) => {
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const setStatus = (statusNum: number) => service.world.change((records) => records.merge(`report_${REPORT}`, {statusNum}));
    service.world.change((records) => records.merge('transactions_1', {[field]: old}));
    // With this status the rename leaves the expense as it is, which the check on the stored value
    // below confirms.
    setStatus(4);
    await ilse.send(rename, {policyID: HARBOR, ...change});
    expect(service.world.shared('transactions_1')[field]).toBe(old);
    expect(await search('expense', [[field, 'eq', name]])).toContain('transactions_1');
    // A search by keyword must know the new name as well, although the record still holds the old
    // one.
    expect(await search('expense', [['keyword', 'eq', name]])).toContain('transactions_1');
    const added = JSON.stringify([{name: old.toLowerCase()}]);
    // Sends the name as both categories and tags, so that one call fits either command. The small
    // letters show that a name counts as taken whatever its case.
    await ilse.send(add, {policyID: HARBOR, categories: added, tags: added, tagListIndex: 0});
    expect(await search('expense', [[field, 'eq', name]])).toContain('transactions_1');
    expect(await search('expense', [[field, 'eq', old]])).not.toContain('transactions_1');
    // Put back, as later tests share this report.
    setStatus(0);
});

// The first category goes from Print to Ads to Online ads, the second from Ads to ADS. The paid
// expenses keep `Print` and `Ads`, so `Ads` has to lead to the second category even though the
// first once had that name.
test('two categories that were called the same one after the other keep what was paid apart', async () => {
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const add = (name: string) => ilse.send('CreateWorkspaceCategories', {policyID: HARBOR, categories: JSON.stringify([{name}])});
    const rename = (names: object) => ilse.send('RenameWorkspaceCategory', {policyID: HARBOR, categories: JSON.stringify(names)});
    const pay = (id: number, category: string) => service.world.change((records) => records.merge(`transactions_${id}`, {category}));
    service.world.change((records) => records.merge(`report_${REPORT}`, {statusNum: 4}));
    await add('Print');
    pay(1, 'Print');
    await rename({Print: 'Ads'});
    await rename({Ads: 'Online ads'});
    await add('Ads');
    pay(2, 'Ads');
    // Changes nothing but the case, which still has to count as a rename of the second category
    // and not of the first.
    await rename({Ads: 'ADS'});
    const found = await Promise.all(['Online ads', 'ADS'].map((name) => search('expense', [['category', 'eq', name]])));
    expect(found.map((keys) => keys.filter((key) => key.startsWith('transactions_')))).toEqual([['transactions_1'], ['transactions_2']]);
    service.world.change((records) => records.merge(`report_${REPORT}`, {statusNum: 0}));
});

test('a search by the default tax rate leaves out what was paid before there were taxes', async () => {
    // The two runs differ in the tax amount alone. An expense without a code counts under the
    // default rate if it has tax on it, and is left out if it has none.
    const isFoundWith = async (taxAmount: number) => {
        service.world.change((change) => {
            change.merge(`policy_${HARBOR}`, {tax: {trackingEnabled: true}, taxRates: {defaultExternalID: 'id_STANDARD'}});
            change.merge('transactions_1', {taxCode: '', taxAmount});
        });
        return (await search('expense', [['taxRate', 'eq', 'id_STANDARD']])).includes('transactions_1');
    };
    expect([await isFoundWith(-100), await isFoundWith(0)]).toEqual([true, false]);
});

/**
 * Narrows a search to the four expenses from the setup, since other tests add their own.
 */
const MERCHANT: Filter = ['merchant', 'eq', 'Kiosk'];
// Without a currency or with several, limits are in dollars here; with one, they are in that one.
// Expense 4 is 200 dollars given back: it sorts second by its size, yet falls below 0 for `lt` and
// isn't more than 100 dollars. An exact amount is compared in the expense's own currency, so
// 100000 finds the 1,000 yen.
test.each<[string, Filter[], string[]]>([
    ['all, by their worth', [], ['1', '4', '3', '2']],
    ['a word in letters of full width', [['keyword', 'eq', 'Ｋｉｏｓｋ']], ['1', '4', '3', '2']],
    ['those of more than 100 dollars', [['amount', 'gt', '10000']], ['1']],
    [
        'those of more than 1,000 yen',
        [
            ['currency', 'eq', 'JPY'],
            ['amount', 'gt', '100000'],
        ],
        ['3'],
    ],
    [
        'those worth more than 100 dollars in either of two currencies',
        [
            ['currency', 'eq', ['JPY', 'USD']],
            ['amount', 'gt', '10000'],
        ],
        ['1'],
    ],
    ['an exact amount in any currency', [['amount', 'eq', '100000']], ['2']],
    ['what was given back', [['amount', 'lt', '0']], ['4']],
    ['what was given back by its bare amount', [['amount', 'eq', '20000']], ['4']],
])('a search finds %s', async (_name, filters, ids) => {
    // Sorted, so that the comparison below also checks the order.
    const found = await search('expense', [MERCHANT, ...filters], {sortBy: 'amount', sortOrder: 'desc'});
    expect(found.filter((key) => key.startsWith('transactions_'))).toEqual(ids.map((id) => `transactions_${id}`));
});

test('what is paid in one currency is summed up in it, and the rest in that of the usual workspace', async () => {
    service.world.change((change) => change.merge(`report_${REPORT}`, {currency: 'EUR'}));
    const currencyOfSum = async (...filters: Filter[]) =>
        fieldsAt(await read('expense', filters, {shouldCalculateTotals: true}), 'search').currency;
    // The merchant leads to one report, whose currency is now EUR though its expenses are in
    // dollars and yen. The day also brings in expenses of other reports, so the sum falls back to
    // USD.
    expect([await currencyOfSum(MERCHANT), await currencyOfSum(['date', 'eq', '2026-12-31'])]).toEqual(['EUR', 'USD']);
});

test('the limits of a search in one workspace are meant in its currency, and not in that of the usual one', async () => {
    service.world.change((change) => {
        change.merge(`policy_${HARBOR}`, {outputCurrency: 'JPY'});
        // Makes another workspace the usual one, so that its currency can't be mistaken for that
        // of the workspace searched.
        change.setOwn(PRIYA, LODEXKEYS.NVP_ACTIVE_POLICY_ID, '7A10C0FFEE0D1E02');
    });
    // The limit means 1,000 yen: 900 dollars and 1,001 yen are above it, exactly 1,000 yen is not.
    // Read as 1,000 dollars, it would leave out expense 1 too.
    const found = await search('expense', [MERCHANT, ['amount', 'gt', '100000']], {policyID: [HARBOR]});
    expect(found.filter((key) => key.startsWith('transactions_')).toSorted()).toEqual(['transactions_1', 'transactions_3']);
});
