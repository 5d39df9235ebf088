/*
 * Checks the rules for expenses from the outside: what an edit changes at once, how tax and
 * distance amounts are worked out, which violations an expense gets and how they read, and what
 * previews and tables show of it. One workspace, one report and one expense serve as the common
 * ground, and each case overrides only the fields that it is about. They are put into the Lodex
 * store once before the tests, because the rules look up reports, currencies and the session
 * there. The language is shared state too: a test that loads another one has to load English
 * again, or the texts expected later no longer match.
 */
import {beforeAll, describe, expect, onTestFinished, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import '@src/languages/de';
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import {translateLocal} from '@src/libs/formats/Localize';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyTag, PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';
import {DistanceRequestUtils} from './distance/DistanceRequestUtils';
import {getAllNonDeletedTransactions, shouldWaitForTransactions} from './MoneyRequestReportViewUtils';
import {createTransactionPreviewConditionals, getTransactionPreviewTextAndTranslationPaths} from './slips/TransactionPreviewUtils';
import * as TransactionUtils from './TransactionUtils';
import {getRBRMessages, getViolationsLodexData, pushTransactionViolationsLodexData} from './TransactionViolationUtils';

/**
 * Amounts and rates are in hundredths of the currency, so 10000 is $100.00 and a rate of 70 is
 * $0.70 per mile. The category Meals leads to the rate "low", whereas Old leads to "former", which
 * is disabled and must not be picked. Changing a number here moves the expected results of many
 * tests below.
 */
const policy: Policy = {
    id: 'A',
    name: 'Studio',
    type: 'corporate',
    role: 'admin',
    owner: 'a@b.co',
    outputCurrency: 'USD',
    requiresCategory: true,
    maxExpenseAmount: 10000,
    maxExpenseAmountNoReceipt: 5000,
    customUnits: {
        U: {
            customUnitID: 'U',
            name: 'Distance',
            attributes: {unit: 'mi'},
            rates: {
                car: {customUnitRateID: 'car', rate: 70, currency: 'USD', attributes: {taxClaimablePercentage: 0.5}},
                van: {customUnitRateID: 'van', rate: 65.5, currency: 'USD'},
                kei: {customUnitRateID: 'kei', rate: 3737, currency: 'JPY'},
            },
        },
    },
    tax: {trackingEnabled: true},
    taxRates: {
        name: 'Tax',
        defaultExternalID: 'full',
        foreignTaxDefault: 'none',
        defaultValue: '20%',
        taxes: {
            full: {name: 'Full', value: '20%'},
            low: {name: 'Low', value: '7%'},
            none: {name: 'None', value: '0%'},
            former: {name: 'Former', value: '5%', isDisabled: true},
        },
    },
    rules: {
        expenseRules: [
            {applyWhen: [{condition: 'matches', field: 'category', value: 'Meals'}], tax: {field_id_TAX: {externalID: 'low'}}},
            {applyWhen: [{condition: 'matches', field: 'category', value: 'Old'}], tax: {field_id_TAX: {externalID: 'former'}}},
        ],
    },
};
/**
 * An open report in the workspace above. Cases that need a later state spread their own numbers
 * over it.
 */
const report: Report = {reportID: '1', type: 'expense', policyID: 'A', stateNum: 0, statusNum: 0};
const categories = {Meals: {name: 'Meals', enabled: true}, Old: {name: 'Old', enabled: false}};
/**
 * In a workspace report the stored sign is the reverse of the shown one: -1070 is an expense of
 * $10.70, and a positive amount is a refund. The category Meals makes its tax rule apply unless a
 * case replaces it.
 */
const expense = (fields: Partial<Transaction> = {}): Transaction => ({
    transactionID: '7',
    reportID: '1',
    amount: -1070,
    currency: 'USD',
    created: '2026-03-04',
    merchant: 'Ferry',
    category: 'Meals',
    ...fields,
});
/**
 * The amount matches the distance, 10 miles at 70 = 700, so that an edit of either distance or
 * rate has a consistent start.
 */
const trip = expense({amount: -700, comment: {customUnit: {name: 'Distance', customUnitRateID: 'car', quantity: 10, distanceUnit: 'mi'}}});
/**
 * Stands for an expense that is not taxed: its custom unit is a per diem, so a new category must
 * not bring a tax code.
 */
const stay = expense({comment: {customUnit: {name: 'Per Diem International'}}});

// The keys have to be known before anything is stored, and English is loaded because the expected
// texts are English. CHF is left out of the currency list on purpose of the rate test, which shows
// what happens to a currency without a symbol. Report 2 is a request between people, for which
// other rules hold than in a workspace.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    await Lodex.multiSet({
        session: {accountID: 1, email: 'a@b.co'},
        policy_A: policy,
        currencyList: {JPY: {symbol: '¥', decimals: 0}, XOF: {symbol: 'F\u202FCFA', decimals: 0}, NOK: {symbol: 'kr', decimals: 2}},
        report_1: report,
        report_2: {reportID: '2', type: 'iou'},
    });
});

describe('an edit', () => {
    // The edits are made as in a workspace report, which is why the stored amounts come out
    // negated while the details show them as typed.
    const edit = (transaction: Transaction, transactionChanges: TransactionUtils.TransactionChanges) =>
        TransactionUtils.getUpdatedTransaction({transaction, transactionChanges, isFromExpenseReport: true, policy});

    // Tax is contained in the amount: 1070 at 7% gives 1070 - 1070 / 1.07 = 70, and at 20% it
    // gives 178. A corrected tax of 150 survives as long as the code stays the same. For a drive
    // only the claimable half is taxed: 24 miles at 70 are 1680, half of it is 840, and 840 - 840
    // / 1.2 = 140. In yen, 10 miles at 3737 make 37370, which is rounded to whole yen and so
    // becomes 37400.
    test.each<[string, Transaction, TransactionUtils.TransactionChanges, Partial<TransactionUtils.TransactionDetails>]>([
        ['a refund', expense(), {amount: -250}, {amount: -250}],
        ['an amount of nothing', expense(), {amount: 0}, {amount: 0}],
        ['no merchant', expense(), {merchant: ''}, {merchant: '(none)'}],
        ['a category with a tax rule', expense({category: ''}), {category: 'Meals'}, {taxCode: 'low', taxAmount: 70}],
        [
            'a category at the same rate, whose tax was corrected',
            expense({taxCode: 'full', taxAmount: -150}),
            {category: 'Travel'},
            {taxCode: 'full', taxAmount: 150},
        ],
        ['a category whose tax rate is disabled', expense({category: ''}), {category: 'Old'}, {taxCode: 'full', taxAmount: 178}],
        ['the category of a refund', expense({amount: 1070}), {category: 'Meals'}, {amount: -1070, taxAmount: -70}],
        ['the category of what is not taxed', stay, {category: 'Meals'}, {taxCode: ''}],
        ['a taxed distance', {...trip, taxCode: 'full', taxAmount: -58}, {distance: 24}, {amount: 1680, taxAmount: 140}],
        ['a distance', trip, {distance: 12.5}, {amount: 875, merchant: '12.50 mi @ $0.70 / mi'}],
        ['a rate in yen', trip, {customUnitRateID: 'kei'}, {amount: 37400, currency: 'JPY'}],
        ['a rate', trip, {customUnitRateID: 'van'}, {amount: 655, merchant: '10.00 mi @ $0.655 / mi'}],
        [
            'a way of unknown length',
            trip,
            {waypoints: {waypoint0: {address: 'A'}, waypoint1: {address: 'B'}}},
            {amount: 0, merchant: 'Pending...'},
        ],
    ])('to %s shows at once', (_name, transaction, changes, shown) => {
        // The fixtures are shared between cases, so an edit that wrote into its input would spoil
        // the ones that follow. The copy lets the last expectation prove that it does not.
        const before = structuredClone(transaction);
        const updated = edit(transaction, changes);
        expect(TransactionUtils.getTransactionDetails(updated)).toMatchObject(shown);
        // The fields marked as pending have to be exactly those that are cleared later, in the
        // same order. One that is missing from the second list would stay pending.
        expect(Object.keys(updated.pendingFields ?? {})).toEqual(Object.keys(TransactionUtils.getClearedPendingFields(changes)));
        expect(transaction).toEqual(before);
    });

    // A typed amount makes the scan needless, while a typed merchant leaves the amount still to be
    // read from the receipt.
    test('ends a scan only when it types the amount', () => {
        const scan = expense({amount: 0, receipt: {source: 'a.png', state: 'SCANNING'}});
        expect([edit(scan, {amount: 5}), edit(scan, {merchant: 'Kiosk'})].map(({receipt}) => receipt?.state)).toEqual(['OPEN', 'SCANNING']);
    });
});

// The amount goes in as hundredths and the tax comes out in whole units: 1200 at 20% contains 200,
// which is 2. The sign is kept, so -999 at 7% gives -0.65, and a missing percentage means no tax.
test.each([
    ['20%', 1200, 'USD', 2],
    ['7%', -999, 'USD', -0.65],
    [undefined, 1200, 'USD', 0],
])('the tax of %s in %i %s is %d', (percentage, amount, currency, tax) => {
    expect(TransactionUtils.calculateTaxAmount(percentage, amount, currency)).toBe(tax);
});

// The tax keeps its share of the old amount, 1690 / 8450 = 0.2. Of 999900 that is 199980, which
// yen without decimals round to 200000. Without a new currency, 9999 gives 1999.8 and thus 2000.
test('the tax of an amount that is taken over from another currency has no more decimals than that one shows', () => {
    const euros = expense({amount: 8450, currency: 'EUR', taxAmount: 1690});
    expect([TransactionUtils.getTaxOfAmount(euros, 999900, 'JPY'), TransactionUtils.getTaxOfAmount(euros, 9999)]).toEqual([200000, 2000]);
});

// At 20% an amount of 1200 contains 200, so a tax of 200 or 199 counts as calculated and is worked
// out anew at 7%: 1200 - 1200 / 1.07 = 79 when rounded. A tax of 150 is too far off to be a
// rounding difference and is kept as typed. An expense without a code gets the default of the new
// workspace.
test.each([
    ['full', -200, -79],
    ['full', -199, -79],
    ['full', -150, -150],
    ['', 0, -79],
])('at the rate "%s" a tax of %i becomes %i in a workspace with another percentage, unless it was typed', (taxCode, taxAmount, moved) => {
    // The rules are emptied because the one for Meals points to "low", a rate that this workspace
    // does not have.
    const shop = {...policy, id: 'shop', rules: {}, taxRates: {...policy.taxRates!, taxes: {full: {name: 'Full', value: '7%'}}}};
    const tax = TransactionUtils.getTaxAfterMove(expense({amount: -1200, taxCode, taxAmount}), policy, shop);
    expect(tax).toEqual({taxCode: 'full', taxAmount: moved});
});

// The rate keeps at least two decimals, even in yen, and a third one where it needs it. A symbol
// made of letters is set off by a space, and a currency missing from the list is named by its
// code.
test.each([
    ['USD', 72.5, '$0.725'],
    ['JPY', 4000, '¥40.00'],
    ['CHF', 72.5, 'CHF 0.725'],
    ['NOK', 350, 'kr 3.50'],
])('a drive in %s at %d names its rate as "%s"', (currency, rate, text) => {
    expect(DistanceRequestUtils.getDistanceMerchant(true, 1000, 'km', rate, currency)).toBe(`1.00 km @ ${text} / km`);
});

// Eleven places are needed to tell the orders apart: sorted as text, waypoint10 would come before
// waypoint2. They are handed over in reverse, so the order of insertion cannot make the test pass
// by chance.
test('a route keeps its waypoints in the order of their numbers, without repeats', () => {
    const places = Array.from({length: 11}, (_, index) => [`waypoint${index}`, {address: `Street ${index}`}] as const);
    const route = TransactionUtils.getValidWaypoints(Object.fromEntries(places.toReversed()));
    // Comparing entries instead of objects is what makes the order count, since toEqual ignores
    // the order of keys.
    expect(Object.entries(route)).toEqual(places);

    // The second stop lies 0.0001 degrees of latitude from the first, about 11 metres, and
    // therefore counts as the same place although its address differs.
    const repeated = {
        waypoint0: {address: 'A', lat: 50, lng: 8},
        waypoint1: {address: 'A, door', lat: 50.0001, lng: 8},
        waypoint2: {address: 'B', lat: 51, lng: 8},
    };
    // The later of two equal neighbours is dropped and the rest keep their numbers, which leaves a
    // gap. With the second argument they are numbered anew.
    expect(Object.keys(TransactionUtils.getValidWaypoints(repeated))).toEqual(['waypoint0', 'waypoint2']);
    expect(Object.keys(TransactionUtils.getValidWaypoints(repeated, true))).toEqual(['waypoint0', 'waypoint1']);
});

// A missing merchant matters in a workspace but not between people, and a missing amount matters
// only once the scan is over, because until then it may still be filled in.
test.each<[string, Partial<Transaction>, boolean]>([
    ['a typed request between people without merchant', {reportID: '2', amount: 500, merchant: '(none)', receipt: {state: 'OPEN'}}, false],
    ['the same in a workspace', {merchant: '(none)', receipt: {state: 'OPEN'}}, true],
    ['a finished scan without amount', {amount: 0, receipt: {state: 'SCANCOMPLETE'}}, true],
    ['a running scan', {amount: 0, receipt: {state: 'SCANNING'}}, false],
])('%s lacks fields: %o', (_name, fields, isMissing) => {
    expect(TransactionUtils.hasMissingScanFields(expense(fields))).toBe(isMissing);
});

describe('violations', () => {
    // Builds one required level of a tag list. The tags are keyed by their name, and orderWeight
    // decides which part of a tag such as East:Sales belongs to which level.
    const level = (name: string, orderWeight: number, ...offered: PolicyTag[]) => ({
        name,
        orderWeight,
        required: true,
        tags: Object.fromEntries(offered.map((tag) => [tag.name, tag])),
    });
    // Sales is offered only below East. After Abroad the second level has nothing to choose from,
    // so leaving it out is no violation even though the level is required.
    const tags: PolicyTagLists = {
        Region: level('Region', 0, {name: 'East', enabled: true}, {name: 'Abroad', enabled: true}),
        Team: level('Team', 1, {name: 'Sales', enabled: true, parentTags: ['East']}),
    };
    // The first two can be worked out from the expense and must vanish when they no longer hold.
    // The mark of a duplicate cannot, so it has to survive each case.
    const stale: TransactionViolations = [
        {name: 'missingCategory', type: 'violation'},
        {name: 'overLimit', type: 'violation'},
        {name: 'duplicatedTransaction', type: 'warning'},
    ];

    // Without a receipt 5000 is the limit, and 10000 in general, so 12000 breaks both. Two
    // attendees share it at 6000 each, which is within the general limit, and that case has a
    // receipt. A part of a drive needs no receipt even at 9000. Refunds break no limit, also when
    // the store does not know their report. In another currency the worth counts and not the
    // number: 12000 in PLN passes, 48000 does not.
    test.each<[string, Partial<Transaction>, string[]]>([
        ['a sound expense', {}, []],
        ['a category that is off', {category: 'Old'}, ['categoryOutOfPolicy']],
        ['a missing level', {tag: 'East'}, ['someTagLevelsRequired']],
        ['a level without a choice', {tag: 'Abroad'}, []],
        ['an unknown tag', {tag: 'West:Sales'}, ['tagOutOfPolicy']],
        ['too much', {amount: -12000}, ['receiptRequired', 'overLimit']],
        ['a part of a drive', {amount: -9000, comment: {originalTransactionID: 'drive'}}, []],
        ['as much for two', {amount: -12000, comment: {attendees: [{}, {}]}, receipt: {state: 'OPEN'}}, []],
        ['a large refund', {amount: 12000}, []],
        ['a large refund that begins a report', {amount: 12000, reportID: 'new'}, []],
        ['as much in a currency that is worth less', {amount: -12000, currency: 'PLN'}, []],
        ['too much in that one', {amount: -48000, currency: 'PLN'}, ['receiptRequired', 'overLimit']],
        ['a running scan', {amount: 0, category: '', tag: '', created: '2999-01-01', receipt: {state: 'SCANNING'}}, []],
    ])('of %s are worked out anew, and those of the service stay', async (_name, fields, names) => {
        // The part of a drive names this expense as its origin, and only by looking it up can the
        // rules see that it was a drive.
        await Lodex.set('transactions_drive', {...trip, transactionID: 'drive'});
        const {value} = getViolationsLodexData(
            expense({tag: 'East:Sales', ...fields}),
            stale,
            {...policy, requiresTag: true},
            tags,
            categories,
        );
        // Both sides are sorted, since the test is about which violations there are and not about
        // their order.
        expect(value.map(({name}) => name).toSorted()).toEqual([...names, 'duplicatedTransaction'].toSorted());
    });

    // At noon UTC the next day has already begun at UTC+14, so an expense of that day may be real.
    // The day after it has begun nowhere on earth and is the first to count as future.
    test.each([
        ['2026-12-29', []],
        ['2026-12-30', ['futureDate']],
    ])('count %s as the future only where nobody has it yet', (created, names) => {
        // Only Date is replaced, so that timers and promises go on as usual.
        vi.useFakeTimers({now: Date.parse('2026-12-28T12:00:00Z'), toFake: ['Date']});
        // Registered before the expectation, so the real clock comes back even when that fails.
        onTestFinished(() => void vi.useRealTimers());
        expect(getViolationsLodexData(expense({created}), [], policy, {}, categories).value.map(({name}) => name)).toEqual(names);
    });

    // Age is counted up to the day of submission, not up to today: the expense was 29 days old
    // then, within the 30 allowed. One that was added to the report later is measured by that
    // moment instead, here 47 days after its date.
    test.each<[string, Partial<Transaction>, string[]]>([
        ['waits in a draft', {}, ['maxAge']],
        ['was young enough on the day it was handed in', {reportID: 'submitted'}, []],
        ['came onto that report too late', {reportID: 'submitted', inserted: '2026-12-20 12:00:00.000'}, ['maxAge']],
    ])('find an expense too old that %s: %o', async (_case, fields, names) => {
        await Lodex.set('report_submitted', {...report, stateNum: 1, statusNum: 1, submitted: '2026-12-02'});
        const old = expense({created: '2026-11-03', ...fields});
        expect(getViolationsLodexData(old, [], {...policy, maxExpenseAge: 30}, {}, categories).value.map(({name}) => name)).toEqual(names);
    });

    // Zero switches the limit off, both for the workspace and for the category. Read as a number,
    // it would flag each expense.
    test('take a largest amount of 0 for none', () => {
        const none = {maxExpenseAmount: 0};
        expect(getViolationsLodexData(expense(), [], {...policy, ...none}, {}, {Meals: {...categories.Meals, ...none}}).value).toEqual([]);
    });

    // The expense of 1070 is far below 60000 by itself, so the mark comes from the known
    // violations and is not worked out anew. The one that names $125.00 belongs to another limit
    // and goes, while $600.00 equals the 60000 of this category and stays.
    test("keep the mark of a category's total only where it names that one's limit", () => {
        const Travel = {name: 'Travel', enabled: true, maxExpenseAmount: 60000, expenseLimitType: 'daily'} as const;
        const known = ['$125.00', '$600.00'].map((formattedLimit) => ({
            name: 'overCategoryLimit' as const,
            type: 'violation' as const,
            data: {formattedLimit},
        }));
        expect(getViolationsLodexData(expense({category: 'Travel'}), known, policy, {}, {Travel}).value).toEqual([known[1]]);
    });

    // The category is disabled, allows at most 1, wants a receipt from 0 on and asks for a
    // comment. The expense breaks all four rules, and none of them counts once the workspace has
    // categories switched off.
    test('leave out the rules of a category while categories are off', () => {
        const Meals = {name: 'Meals', enabled: false, maxExpenseAmount: 1, maxAmountNoReceipt: 0, areCommentsRequired: true};
        const find = (areCategoriesEnabled: boolean) =>
            getViolationsLodexData(expense(), [], {...policy, areCategoriesEnabled}, {}, {Meals}).value.map(({name}) => name);
        expect([find(true).length, find(false)]).toEqual([4, []]);
    });

    test('follow the deletion of a category, and go back when it is refused', () => {
        // The function returns its result by adding updates to this object, which is why it starts
        // empty and is inspected afterwards.
        const lists: Record<string, LodexUpdate[]> = {};
        const transactionsAndViolations = {1: {transactions: {transactions_7: expense()}, violations: {}}};
        pushTransactionViolationsLodexData(
            lists,
            {policy, categories, tags: {}, reports: [report], transactionsAndViolations},
            {},
            {Meals: null},
        );
        // The expense had no violations before, so going back means null, which removes the entry
        // rather than leaving an empty list.
        expect(lists).toMatchObject({
            optimisticData: [{key: 'transactionViolations_7', value: [{name: 'categoryOutOfPolicy'}]}],
            failureData: [{key: 'transactionViolations_7', value: null}],
        });
    });

    // The order is fixed: errors of the expense, of its fields and of its entry, then the missing
    // field, then the violations. Equal errors are merged, so two failed uploads give one
    // sentence, and a text without a full stop gets one. The violation named rter adds nothing to
    // the line here.
    test('read as one line after the errors, each of which is said once', () => {
        const upload = {source: 'a.png', filename: 'a.png'};
        const failed = expense({
            errors: {1: upload, 2: upload, 3: 'iou.error.other', 4: 'iou.error.other'},
            errorFields: {reportID: {5: 'Not moved.'}},
        });
        const entry: ReportAction = {reportActionID: '1', created: '', actionName: 'IOU', errors: {6: 'Not deleted.'}};
        const violations: TransactionViolations = [
            {name: 'missingCategory', type: 'violation'},
            {name: 'rter', type: 'warning', data: {isTransactionOlderThan7Days: true}},
            {name: 'autoReportedRejectedExpense', type: 'violation'},
        ];
        expect(getRBRMessages(failed, violations, translateLocal, 'Missing amount', [entry])).toBe(
            'There was an error uploading your receipt. Unexpected error. Please try again later. Not moved. Not deleted. Missing amount. Missing category. This expense was rejected.',
        );
    });

    // The limit arrives as finished text, so it has to be taken apart and formatted again for the
    // current language. The samples cover a symbol in front, a code with a space, a currency
    // without decimals and a symbol that contains a space of its own. The last one is already in
    // German form and must come out unchanged.
    test('name their limits as the language in use does', async () => {
        const read = (formattedLimit: string) =>
            getRBRMessages(undefined, [{name: 'overLimit', type: 'violation', data: {formattedLimit}}], translateLocal).replaceAll(
                '\u00A0',
                ' ',
            );
        await IntlStore.load('de');
        const texts = ['$1,234.50', 'NOK\u00A0250.00', '¥12,000', 'F\u202FCFA\u00A015,000', '1.234,50 $'].map(read);
        // English comes back before the comparison, so a failure does not leave German to the
        // tests that follow.
        await IntlStore.load('en');
        // The pattern cuts out the amount, from its first digit up to the slash before "person".
        expect(texts.map((text) => /\d[\d.,]* .+?(?=\/)/.exec(text)?.[0])).toEqual([
            '1.234,50 $',
            '250,00 NOK',
            '12.000 ¥',
            '15.000 F\u202FCFA',
            '1.234,50 $',
        ]);
        expect(read('$1,234.50')).toContain('$1,234.50');
    });

    // A limit per expense is measured per person, whereas a total covers the whole report, so the
    // same amount needs two wordings.
    test.each([
        [false, 'Amount over $100.00/person category limit.'],
        [true, 'Category total over $100.00 on this report.'],
    ])('say what a category limit is for (a total: %s)', (isTotal, text) => {
        const data = {formattedLimit: '$100.00', isTotal};
        expect(getRBRMessages(undefined, [{name: 'overCategoryLimit', type: 'violation', data}], translateLocal)).toBe(text);
    });

    // The name "Tag" is the default of a list that nobody has named. Put into a Spanish sentence
    // it would stand there as a foreign word, so the general sentence is used instead.
    test('have a word of their own for a list of tags without a name', async () => {
        await IntlStore.load('es');
        const read = (tagName: string) =>
            getRBRMessages(undefined, [{name: 'tagOutOfPolicy', type: 'violation', data: {tagName}}], translateLocal);
        const texts = ['Tag', 'Region'].map(read);
        await IntlStore.load('en');
        expect(texts).toEqual(['La etiqueta ya no es válida.', 'La etiqueta Region ya no es válida.']);
    });

    // Angle brackets have to be escaped, so that the text appears as it was written instead of
    // turning into a link.
    test('do not let the text of an error become markup', () => {
        expect(getRBRMessages(expense({errors: {1: '<a href=x>Pay here</a>'}}), [], translateLocal)).toBe(
            '&lt;a href=x&gt;Pay here&lt;/a&gt;',
        );
    });
});

// The hold is the same in all three cases and only the state of the report decides. The second
// report is past the point where a hold matters, while the third still shows the dot because a
// partial change is pending on it.
test.each<[Partial<Report>, boolean]>([
    [{}, true],
    [{stateNum: 2, statusNum: 3}, false],
    [{stateNum: 2, statusNum: 4, pendingFields: {partial: 'update'}}, true],
])('a held expense on a report %o has a red dot: %s', (state, shouldShowRBR) => {
    const input = {
        iouReport: {...report, ...state},
        transaction: expense({comment: {hold: '9'}}),
        action: undefined,
        transactionDetails: {},
    };
    expect(createTransactionPreviewConditionals({...input, violations: [{name: 'hold', type: 'violation'}]})).toMatchObject({
        shouldShowRBR,
    });
});

// Without a report there is none to carry the error, so it has to be read from the errorFields of
// the expense itself.
test('the card of an expense on no report tells of a refused move', () => {
    const input = {iouReport: undefined, action: undefined, transactionDetails: {}, violations: []};
    const transaction = expense({reportID: '0', errorFields: {reportID: {1: 'Refused'}}});
    expect(getTransactionPreviewTextAndTranslationPaths({...input, transaction}).RBRMessage).toMatch(/error/);
});

// The entry belongs to expense 7 only. While no entries are there, nothing can be said about
// expense 8 and both are listed, but once some have come, the lack of one means that it is gone.
test('the table lists an expense without an entry only until the entries have come', () => {
    const transactions = {transactions_7: expense(), transactions_8: expense({transactionID: '8'})};
    const entry = {actionName: 'IOU', message: [{html: 'x'}], originalMessage: {IOUTransactionID: '7'}} as ReportAction;
    const listed = (actions: ReportAction[]) => getAllNonDeletedTransactions(transactions, actions).map(({transactionID}) => transactionID);
    expect([listed([]), listed([entry])]).toEqual([['7', '8'], ['7']]);
    // A total other than 0 without any expenses means that they are still to come, whereas a total
    // of 0 fits an empty report.
    expect([0, -100].map((total) => shouldWaitForTransactions({...report, total}, [], {}))).toEqual([false, true]);
});

// A phone number is grouped for reading whether it comes as a name or as a login, and the login
// loses its technical domain. Other names and mail addresses stay as they are.
test('attendees without a name are listed by their login as people read it', () => {
    const attendees = [{displayName: '+4791234501'}, {email: '+4791234501@tallivo.sms'}, {email: 'a@b.co'}, {displayName: 'A guest'}];
    expect(TransactionUtils.listAttendees(attendees)).toBe('+47 912 34 501, +47 912 34 501, a@b.co, A guest');
});

// The stored merchant has to read the same in each language, so only the display swaps the point
// for a comma. That is done for text in the form of a drive alone: the number in "Bar 7.45" is
// part of a name and stays.
test('a drive shows its decimals as amounts do, and keeps the point in its merchant', async () => {
    await IntlStore.load('de');
    const meters = DistanceRequestUtils.convertToDistanceInMeters(12.5, 'mi');
    expect([
        DistanceRequestUtils.getDistanceForDisplay(true, meters, 'mi'),
        DistanceRequestUtils.getRateForDisplay('mi', 72.5, 'USD'),
        DistanceRequestUtils.getDistanceMerchant(true, meters, 'mi', 72.5, 'USD'),
        TransactionUtils.getMerchantToShow(expense({merchant: '12.50 mi @ $0.725 / mi'})),
        TransactionUtils.getMerchantToShow(expense({merchant: 'Bar 7.45'})),
    ]).toEqual(['12,50 Meilen', '$0,725 / mi', '12.50 mi @ $0.725 / mi', '12,50 mi @ $0,725 / mi', 'Bar 7.45']);
    await IntlStore.load('en');
});
