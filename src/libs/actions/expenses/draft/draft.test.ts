/*
 * Runs the draft actions against the real store and checks the records they leave behind. Many of
 * these actions return before their write is done, so the tests look at a draft through
 * `readDraft`, which waits first. The store is emptied before each test and then given a signed-in
 * account and one workspace, so no test depends on another. `EXPENSE` and `POLICY` are shared, and
 * tests that need a variation spread them into a new object.
 */
import {beforeAll, beforeEach, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {completeDraft} from '@src/libs/expenses/flow';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {dropSentFiles} from '@src/setup/dropSentFiles';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {
    createBackupTransaction,
    createDraftTransaction,
    removeDraftTransactions,
    restoreOriginalTransactionFromBackup,
} from '../TransactionDraftActions';
import {
    addReceiptDrafts,
    addSubrate,
    changeDistanceRate,
    changeDraftCurrency,
    clearMoneyRequest,
    initMoneyRequest,
    removeSubrate,
    resetSplitShares,
    setMoneyRequestAmount,
    setMoneyRequestCategory,
    setMoneyRequestDateAttribute,
    setMoneyRequestDistanceRate,
    setReportOfFlow,
    setSplitShares,
    updateSubrate,
} from '.';

/**
 * The amount includes tax: at 10%, 1100 holds 1000 net and 100 tax, which the category test
 * expects.
 */
const EXPENSE: Transaction = {transactionID: '1', amount: 1100, currency: 'EUR', created: '2026-01-02', merchant: 'Shop'};
/**
 * The tests lean on several parts of this: a distance rate in kilometres, a per diem unit with a
 * default category, and a rule that gives Meals the tax rate "ten". Both tax defaults are "ten"
 * too, so a test about foreign currencies has to set another `foreignTaxDefault`.
 */
const POLICY: Policy = {
    id: 'P',
    name: 'Pine',
    type: 'corporate',
    role: 'user',
    owner: 'a@b.example',
    outputCurrency: 'EUR',
    isPolicyExpenseChatEnabled: true,
    customUnits: {
        drives: {
            customUnitID: 'drives',
            name: CONST.CUSTOM_UNITS.NAME_DISTANCE,
            attributes: {unit: 'km'},
            rates: {car: {customUnitRateID: 'car', rate: 30}},
        },
        trips: {customUnitID: 'trips', name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, defaultCategory: 'Travel', rates: {}},
    },
    taxRates: {
        name: 'Tax',
        defaultExternalID: 'ten',
        foreignTaxDefault: 'ten',
        defaultValue: '10%',
        taxes: {ten: {name: 'Ten', value: '10%'}},
    },
    rules: {
        expenseRules: [{tax: {field_id_TAX: {externalID: 'ten'}}, applyWhen: [{condition: 'matches', field: 'category', value: 'Meals'}]}],
    },
};
const IN_WORKSPACE = {reportID: '9', policy: POLICY, report: {reportID: '9', policyID: 'P', chatType: 'policyExpenseChat'}} as const;

/**
 * The actions don't hand back their promise, so a timer turn lets the queued writes land before
 * the cache is read. Without it a test could see the draft as it was before the action.
 */
const readDraft = async (transactionID = '1') => {
    await new Promise((resolve) => setTimeout(resolve));
    return Lodex.getCached(`transactionsDraft_${transactionID}`);
};

beforeAll(() => Lodex.init({keys: LODEXKEYS}));
beforeEach(async () => {
    await Lodex.clear();
    // Account 1 is the current user, who takes the remainder of a split. The workspace must be in
    // the store as well, since some actions get only its ID and look it up.
    await Lodex.multiSet({session: {accountID: 1}, policy_P: POLICY});
});

test('the same request type keeps what was entered, another begins anew, and further drafts go', async () => {
    // The flow's own draft gets the ID "1", which the other calls and `readDraft` rely on.
    initMoneyRequest({reportID: '5', newIouRequestType: 'manual'});
    setMoneyRequestAmount('1', 500, 'USD');
    createDraftTransaction({...EXPENSE, transactionID: '2'});
    // With the same type on both sides nothing new is returned and the number 500 stays, but the
    // currency turns from USD to the workspace's EUR without any conversion. Draft 2 belongs to
    // the earlier round and goes.
    expect(initMoneyRequest({...IN_WORKSPACE, currentIouRequestType: 'manual', newIouRequestType: 'manual'})).toBeUndefined();
    expect(await readDraft()).toMatchObject({amount: 500, currency: 'EUR', reportID: '9'});
    expect(await readDraft('2')).toBeUndefined();

    initMoneyRequest({reportID: '5', currentIouRequestType: 'manual', newIouRequestType: 'scan'});
    expect(await readDraft()).toMatchObject({amount: 0, currency: 'USD', merchant: '(none)', iouRequestType: 'scan'});
});

test('a confirmation is left out for as long as the flow that was begun so', async () => {
    // A key that was never set and one that was removed both count as false.
    const isSkipping = () => Lodex.getCached('skipConfirmation_1') ?? false;
    clearMoneyRequest('1', true);
    initMoneyRequest({reportID: '5', newIouRequestType: 'manual'});
    // With `true` the flag outlives the clearing of drafts; the plain call below ends it.
    await removeDraftTransactions(true);
    expect(isSkipping()).toBe(true);
    await removeDraftTransactions();
    expect(isSkipping()).toBe(false);
});

test('a distance begins with its rate and two stops, a per diem with its unit and category', async () => {
    expect(initMoneyRequest({...IN_WORKSPACE, newIouRequestType: 'distance-map'})?.comment).toMatchObject({
        customUnit: {customUnitRateID: 'car'},
        waypoints: {waypoint0: {keyForList: 'start_waypoint'}, waypoint1: {keyForList: 'stop_waypoint'}},
    });
    // Started outside a workspace, a typed distance gets neither rate nor stops. `toEqual` makes
    // sure of that, where `toMatchObject` would let extra fields through.
    expect(initMoneyRequest({reportID: '5', isFromGlobalCreate: true, newIouRequestType: 'distance-manual'})?.comment).toEqual({
        attendees: [],
    });
    expect(initMoneyRequest({...IN_WORKSPACE, newIouRequestType: 'per-diem'})).toMatchObject({
        category: 'Travel',
        comment: {customUnit: {customUnitID: 'trips'}},
    });
    // The unit still names Travel as its default, but a category that is switched off must not be
    // filled in.
    await Lodex.set('policyCategories_P', {Travel: {name: 'Travel', enabled: false}});
    expect(initMoneyRequest({...IN_WORKSPACE, newIouRequestType: 'per-diem'})?.category).toBe('');
});

test('a category brings its tax, which goes outside a workspace', async () => {
    createDraftTransaction(EXPENSE);
    setMoneyRequestCategory('1', 'Meals', 'P');
    expect(await readDraft()).toMatchObject({category: 'Meals', taxCode: 'ten', taxAmount: 100});
    // Without a workspace the tax code is stored as an empty string, while the null removes the
    // tax amount from the record. The exact comparison would fail on a null left behind.
    setMoneyRequestCategory('1', '');
    expect(await readDraft()).toEqual({...EXPENSE, category: '', taxCode: ''});
});

// Each row holds the category, the tax rate before the change and the one expected after it. Meals
// keeps "ten" because its rule names it. Paper has "ten" only as the default for EUR, so it moves
// to the foreign default. "twenty" is no default, so it counts as chosen and stays.
test.each([
    ['Meals', 'ten', 'ten'],
    ['Paper', 'ten', 'none'],
    ['Paper', 'twenty', 'twenty'],
])('a draft for %s at the tax rate "%s" has "%s" in a foreign currency', async (category, taxCode, after) => {
    const taxes = {...POLICY.taxRates!.taxes, none: {name: 'None', value: '0%'}, twenty: {name: 'Twenty', value: '20%'}};
    const policy = {...POLICY, tax: {trackingEnabled: true}, taxRates: {...POLICY.taxRates!, foreignTaxDefault: 'none', taxes}};
    const expense = {...EXPENSE, category, taxCode};
    createDraftTransaction(expense);
    changeDraftCurrency(expense, 'USD', policy);
    // Changing the currency merely clears an outdated code; `completeDraft` then fills in the
    // default that fits, here "none".
    expect(completeDraft((await readDraft())!, policy).taxCode).toBe(after);
});

test('a rate in kilometres converts a distance in miles', async () => {
    createDraftTransaction({...EXPENSE, comment: {customUnit: {quantity: 10, distanceUnit: 'mi', defaultP2PRate: 67}}});
    setMoneyRequestDistanceRate('1', 'car', POLICY, true);
    // 10 miles are 16.09344 km, stored as 16.09. The comparison covers the whole unit, so it also
    // proves that `defaultP2PRate` is gone once a workspace pays.
    expect((await readDraft())?.comment?.customUnit).toEqual({
        customUnitRateID: 'car',
        distanceUnit: 'km',
        quantity: expect.closeTo(16.09),
    });
    expect(Lodex.getCached(LODEXKEYS.NVP_LAST_SELECTED_DISTANCE_RATES)).toEqual({P: 'car'});

    // Given to a person after all, who pays by the mile
    await Lodex.merge('transactionsDraft_1', {currency: 'USD'});
    // The unit of a rate between persons follows from the currency, hence the switch to USD first.
    // 16.09 km make about 9.998 miles, which rounds back to 10, so the detour loses nothing here.
    changeDistanceRate('1', CONST.CUSTOM_UNITS.FAKE_P2P_ID, undefined);
    expect((await readDraft())?.comment?.customUnit).toMatchObject({distanceUnit: 'mi', quantity: 10});
});

test('a report chosen for one receipt takes all of the flow but those that stay off reports', async () => {
    // Report "0" stands for being on no report. Drafts 1 and 2 start on a report, draft 3 on none.
    for (const [transactionID, reportID] of Object.entries({1: '9', 2: '9', 3: '0'})) {
        createDraftTransaction({...EXPENSE, transactionID, reportID});
    }
    const places = async () => [await readDraft('1'), await readDraft('2'), await readDraft('3')].map((draft) => draft?.reportID);
    setReportOfFlow('2', '12');
    expect(await places()).toEqual(['12', '12', '0']);
    // Taking one expense off its report must not pull the others along, so draft 2 stays on "12".
    setReportOfFlow('1', '0');
    expect(await places()).toEqual(['0', '12', '0']);
});

// Positions arrive as strings, and two lines exist, at 0 and 1. Adding works only at the position
// right after the last, here 2, and replacing only where a line exists. The case of -1 matters
// because array methods such as `splice` count it from the end and would take out "b".
test.each<[string, (draft: Transaction) => void, string[]]>([
    ['adds at the end', (draft) => addSubrate(draft, '2', 1, 'c', 'C', 5), ['a', 'b', 'c']],
    ['adds nowhere else', (draft) => addSubrate(draft, '1', 1, 'c', 'C', 5), ['a', 'b']],
    ['replaces', (draft) => updateSubrate(draft, '0', 1, 'c', 'C', 5), ['c', 'b']],
    ['replaces nothing past the end', (draft) => updateSubrate(draft, '2', 1, 'c', 'C', 5), ['a', 'b']],
    ['removes', (draft) => removeSubrate(draft, '0'), ['b']],
    ['removes nothing at -1', (draft) => removeSubrate(draft, '-1'), ['a', 'b']],
])('editing the lines of a per diem %s', async (_name, edit, expected) => {
    const draft = {...EXPENSE, comment: {customUnit: {subRates: ['a', 'b'].map((id) => ({id, name: id, rate: 1, quantity: 1}))}}};
    createDraftTransaction(draft);
    edit(draft);
    expect((await readDraft())?.comment?.customUnit?.subRates?.map(({id}) => id)).toEqual(expected);
});

test.each([
    ['began before it is filed', '2026-02-27 09:00:00', '2026-02-27'],
    ['is still ahead', '2999-03-09 09:00:00', DateUtils.getStartOfToday().slice(0, 10)],
])('a trip that %s has no day in the future', async (_, start, created) => {
    createDraftTransaction(EXPENSE);
    setMoneyRequestDateAttribute('1', start, start);
    expect((await readDraft())?.created).toBe(created);
});

test('shares follow the people and the amount, and the user takes what is left', async () => {
    createDraftTransaction({...EXPENSE, splitShares: {7: {amount: 900, isModified: true}}});
    const amounts = async () =>
        Object.entries((await readDraft())?.splitShares ?? {}).map(([accountID, share]) => `${accountID}: ${share?.amount}`);
    // Each share is rounded down and the user gets the rest: 1000 among three is 333 each with 1
    // left over, so 334. Account 7 is no longer among the people, and its share goes although it
    // was modified by hand.
    setSplitShares(await readDraft(), 1000, 'EUR', [1, 2, 3]);
    expect(await amounts()).toEqual(['1: 334', '2: 333', '3: 333']);
    // 200 among three is 66 each with 2 left over, so the user takes 68. The draft is read again
    // because the shares to reset are those just stored.
    resetSplitShares(await readDraft(), 200, 'EUR');
    expect(await amounts()).toEqual(['1: 68', '2: 66', '3: 66']);
});

test('leaving an edit puts the backup back, and without one the saved expense stays', async () => {
    await Lodex.set('transactions_1', EXPENSE);
    await createBackupTransaction(EXPENSE, false);
    // The added category shows whether the backup replaces the record; merged over it, the
    // category would survive.
    await Lodex.merge('transactions_1', {amount: 5, category: 'Half done'});
    await restoreOriginalTransactionFromBackup('1', false);
    // By now the backup is used up, and a second call must not empty the saved expense.
    await restoreOriginalTransactionFromBackup('1', false);
    expect([Lodex.getCached('transactions_1'), Lodex.getCached('transactionsBackup_1')]).toEqual([EXPENSE, undefined]);
});

test('what a closed window has left of one flow does not come back in the next', async () => {
    await createBackupTransaction(EXPENSE, true);
    const draft = initMoneyRequest({reportID: '5', newIouRequestType: 'distance'});
    // Neither the new flow nor the backup of its own draft may bring back the old backup, which
    // would show as the merchant "Shop".
    await createBackupTransaction(draft, true);
    expect(await readDraft()).toMatchObject({merchant: '(none)', reportID: '5'});
});

test('the second of two quick pictures leaves the first its draft', async () => {
    await Lodex.set('transactionsDraft_1', EXPENSE);
    for (const name of ['first.png', 'second.png']) {
        // Both calls pass the same `EXPENSE`, which knows of no file, as a caller would that has
        // not yet seen the first change. The second call must not take draft 1 for empty on that
        // account.
        addReceiptDrafts(EXPENSE, [new File([name], name)], '9', true);
        await readDraft();
    }
    expect((await readDraft())?.filename).toBe('first.png');
});

test('the file of a draft outlives its window, and goes with the draft', async () => {
    // A `File` has no `uri` of its own, so one is attached. Its last part, "taxi", returns in the
    // key of the kept file.
    const file = Object.assign(new File(['taxi'], 'taxi.png', {type: 'image/png'}), {uri: 'blob:http://app.localhost/taxi'});
    const isKept = async () => {
        dropSentFiles();
        await readDraft();
        return !!Lodex.getCached('keptFile_taxi');
    };
    addReceiptDrafts(EXPENSE, [file], '9');
    await readDraft();
    expect(await isKept()).toBe(true);
    // The file is held only as long as a draft needs it, so the next `dropSentFiles` after this
    // removes it.
    await Lodex.set('transactionsDraft_1', null);
    expect(await isKept()).toBe(false);
});
