// @vitest-environment node
import {mapValues} from 'es-toolkit';
import {afterAll, beforeAll, expect, test} from 'vitest';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {expenseOf, ownExpenseOf, reportOf, violationsOf} from '../books';
import {startService, type RunningService} from '../index';
import {TestClient} from '../TestClient';
import {finishScan} from './finishScan';
import {readKinds, type Kinds} from './readKinds';

/**
 * Amounts on the report DRAFT come out negative, by the sign finishScan takes from the report; an
 * expense on no report keeps them positive.
 */
const [DRAFT, ILSE, USUAL_TAX] = ['4200000000000003', 5101, 'id_TAX_EXEMPT'];

/**
 * One service serves all the tests, and what a test writes stays for the next. Transaction IDs
 * therefore differ, except where a test builds on an earlier one, as two do on 9903.
 */
let service: RunningService;

beforeAll(async () => {
    service = await startService({quiet: true});
});
afterAll(() => service.stop());

// In the first case the hotel brings Lodging and the tax rate of that category. In the second the
// typed category stays, and so does its rate, and an address with the word Tobacco flags nothing.
// In the third the beer is no violation yet, but it is kept on the receipt of 9903 for a later
// test.
test.each([
    {
        end: '1',
        merchant: 'Hôtel Norr',
        chosen: '',
        lines: ['Beer 9.00', 'Cigars 14.00'],
        category: 'Lodging',
        tax: 'id_REDUCED',
        rules: ['tobacco'],
    },
    {
        end: '2',
        merchant: 'Hôtel Norr',
        chosen: 'Software',
        lines: ['3 Tobacco Road'],
        category: 'Software',
        tax: USUAL_TAX,
        rules: undefined,
    },
    {end: '3', merchant: 'Norr', chosen: '', lines: ['Beer 9.00'], category: 'Office supplies', tax: USUAL_TAX, rules: undefined},
])(
    "scan $end of $merchant gets the workspace's category with its tax and the violation of what it prohibits",
    ({end, merchant, chosen, lines, category, tax, rules}) => {
        const {world} = service;
        const transactionID = `990${end}`;
        const typed = {amount: 0, currency: 'USD', created: '2026-05-04', merchant: '', category: chosen, taxCode: USUAL_TAX};
        const expense = {transactionID, reportID: DRAFT, ...typed};
        const reading = {amount: 2300, merchant, kinds: readKinds(merchant, lines)};
        // finishScan sets the whole record, so no command has to create the expense first. The
        // call takes the place of the scanner, whose answer would have to be waited for.
        world.change((change) => finishScan({service: service.service, change, accountID: ILSE}, expense as Transaction, reading));
        const prohibited = violationsOf(world, transactionID).find(({name}) => name === 'prohibitedExpense');
        expect(expenseOf(world, transactionID)).toMatchObject({category, taxCode: tax});
        // Without a violation of this name the chain ends in undefined, which is what the cases
        // without rules expect.
        expect(prohibited?.data?.prohibitedExpenseRule).toEqual(rules);
    },
);

test('each kind of merchant for which a workspace chooses a category is told from a receipt, also with accents', () => {
    // The Record type makes a group without an example here a type error. Norr alone holds no
    // telling word, so it stands for the fallback group.
    const merchants: Record<Kinds['merchantGroup'], string> = {
        airlines: 'Norr Air Lines',
        commuter: 'Harbor Ferry',
        gas: 'Fuel & Go',
        goods: 'Pier Stationers',
        groceries: 'Fjord Supermarket',
        hotel: 'Hôtel Norr',
        mail: 'Post Office 4',
        meals: 'Café Brygge',
        rental: 'Nordic Van Rental',
        services: 'Bright Cleaning Services',
        taxi: 'Bergen Taxi',
        uncategorized: 'Norr',
        utilities: 'Harbor Utilities',
    };
    // With no lines given, the merchant's name has to decide the group. The expected side maps
    // each group to itself, so a mismatch shows which group was misread.
    expect(mapValues(merchants, (merchant) => readKinds(merchant, []).merchantGroup)).toEqual(mapValues(merchants, (_, group) => group));
});

// Needs 9903 from the first test: its receipt still lists the beer, so a changed rule can be
// applied without another scan.
test('what a workspace prohibits later is flagged too, until it is allowed again', async () => {
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const flagsAfter = async (alcohol: boolean) => {
        await ilse.send('SetPolicyProhibitedExpenses', {policyID: '7A10C0FFEE0D1E01', prohibitedExpenses: JSON.stringify({alcohol})});
        return violationsOf(service.world, '9903').flatMap(({data}) => data?.prohibitedExpenseRule ?? []);
    };
    // The elements are evaluated from left to right, each awaited before the next, so the ban is
    // in force before it is lifted.
    expect([await flagsAfter(true), await flagsAfter(false)]).toEqual([['alcohol'], []]);
});

test('an amount above the one that was read is flagged until it is taken back', async () => {
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const excessAfter = async (amount: number) => {
        await ilse.send('UpdateMoneyRequestAmountAndCurrency', {transactionID: '9903', amount, currency: 'USD'});
        return violationsOf(service.world, '9903').flatMap(({data}) => data?.displayPercentVariance ?? []);
    };
    // The reading left 2300 in receipt.read, and an edit leaves that figure alone. 2530 is 230
    // more, which is 10 percent of 2300; at 2300 again the variance is gone.
    expect([await excessAfter(2530), await excessAfter(2300)]).toEqual([[10], []]);
});

test('the tax follows from the amount that is read, at the rate that was chosen before', () => {
    const {world} = service;
    const taxCode = 'id_STANDARD';
    const expense = {
        transactionID: '9904',
        reportID: DRAFT,
        amount: 0,
        currency: 'USD',
        created: '2026-05-04',
        merchant: '',
        taxCode,
        taxAmount: 0,
    };
    const reading = {amount: 1000000, currency: 'JPY'};
    world.change((change) => finishScan({service: service.service, change, accountID: ILSE}, expense, reading));
    // The tax is the part contained in the total: at 25 percent, 1000000 × 25 / 125 = 200000. Both
    // figures carry the sign of the report.
    expect(expenseOf(world, '9904')).toMatchObject({amount: -1000000, taxAmount: -200000});
});

test.each([
    ['9905', 'TrackExpense', {policyID: '7A10C0FFEE0D1E01'}],
    ['9908', 'RequestMoney', {chatReportID: '4100000000000005'}],
])(
    'receipt %s, which is on no report when it is read, has the tax and the category of its workspace',
    async (transactionID, command, place) => {
        const {world} = service;
        const client = await TestClient.signIn(service, 'ilse@harborandpine.studio');
        const receipt = new File(['%PDF-1.7'], 'kiosk.pdf', {type: 'application/pdf'});
        const scan = {transactionID, amount: 0, currency: 'USD', created: '2026-05-04', receipt, taxCode: 'id_REDUCED'};
        await client.send(command, {...scan, ...place});
        // Report 0 stands for no report, so finishScan finds none and has to learn the workspace
        // by another way than the report's policyID.
        await client.send('ChangeTransactionsReport', {transactionList: transactionID, reportID: '0'});
        const expense = ownExpenseOf(world, ILSE, transactionID)!;
        const reading = {amount: 25000, merchant: 'Hôtel Norr', kinds: readKinds('Hôtel Norr', [])};
        world.change((change) => finishScan({service: service.service, change, accountID: ILSE}, expense, reading));
        // At 12 percent contained in the total, 25000 × 12 / 112 = 2678.57, rounded to 2679. Both
        // are positive here, since the expense is on no report.
        expect(ownExpenseOf(world, ILSE, transactionID)).toMatchObject({amount: 25000, taxAmount: 2679, category: 'Lodging'});
    },
);

test('what was typed beside a receipt that is still to be read goes along when its expense moves to a workspace', async () => {
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const [transactionID, receipt] = ['9911', new File(['%PDF-1.7'], 'kiosk.pdf', {type: 'application/pdf'})];
    const scan = {transactionID, amount: 0, currency: 'USD', created: '2026-05-04'};
    await ilse.send('TrackExpense', {...scan, receipt});
    await ilse.send('UpdateMoneyRequestMerchant', {transactionID, merchant: 'Bakery'});
    await ilse.send('ConvertTrackedExpenseToRequest', {...scan, merchant: 'Bakery', chatReportID: '4100000000000005'});
    // No reading has been written, so the amount is still 0. The merchant is expected in
    // modifiedMerchant, where an edit by the user is kept apart from the original field.
    expect(expenseOf(service.world, transactionID)).toMatchObject({amount: 0, modifiedMerchant: 'Bakery'});
});

test('a receipt that is read while its expense is being submitted has its tax and category there too', async () => {
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const [transactionID, receipt] = ['9912', new File(['%PDF-1.7'], 'kiosk.pdf', {type: 'application/pdf'})];
    const scan = {transactionID, amount: 0, currency: 'USD', created: '2026-05-04', taxCode: 'id_REDUCED'};
    await ilse.send('TrackExpense', {...scan, receipt, policyID: '7A10C0FFEE0D1E01'});
    const reading = {amount: 25000, merchant: 'Hôtel Norr', kinds: readKinds('Hôtel Norr', [])};
    const tracked = ownExpenseOf(service.world, ILSE, transactionID)!;
    service.world.change((change) => finishScan({service: service.service, change, accountID: ILSE}, tracked, reading));
    // The command still carries the amount 0 from before the reading, as a client would that has
    // not heard of it. That 0 must not replace the 25000 that was read.
    await ilse.send('AddTrackedExpenseToPolicy', {...scan, chatReportID: '4100000000000005'});
    // Same figures as in the tracked copy, with the sign turned because the expense now lies on a
    // report.
    expect(expenseOf(service.world, transactionID)).toMatchObject({amount: -25000, taxAmount: -2679, category: 'Lodging'});
});

test('a receipt has the category of its merchant also where nobody approves, and its report is closed before it is read', async () => {
    const {world} = service;
    const zofia = await TestClient.signIn(service, 'zofia@harborandpine.studio');
    const [policyID, transactionID] = ['C0FFEE0000000002', '9913'];
    await zofia.send('CreateWorkspace', {
        policyID,
        policyName: 'Hers',
        adminsChatReportID: '9914',
        expenseChatReportID: '9915',
        engagementChoice: 'newDeckTrackWorkspace',
    });
    world.change((change) => {
        // withCategory looks the category up by the merchant group of the reading, so the key
        // hotel has to match what readKinds finds in Hôtel Norr.
        change.merge(`policy_${policyID}`, {reimbursementChoice: 'reimburseNo', mccGroup: {hotel: {groupID: 'hotel', category: 'Travel'}}});
    });
    const receipt = new File(['%PDF-1.7'], 'kiosk.pdf', {type: 'application/pdf'});
    await zofia.send('RequestMoney', {transactionID, amount: 0, currency: 'USD', created: '2026-05-04', receipt, chatReportID: '9915'});
    const expense = expenseOf(world, transactionID)!;
    const reading = {amount: 25000, merchant: 'Hôtel Norr', kinds: readKinds('Hôtel Norr', [])};
    world.change((change) => finishScan({service: service.service, change, accountID: 5102}, expense, reading));
    // finishScan gives categories only on expense reports below the approved status. A report that
    // was merely closed has to stay below it, or Travel would not arrive.
    expect(reportOf(world, expense.reportID)?.statusNum).toBe(2);
    expect(expenseOf(world, transactionID)).toMatchObject({amount: -25000, category: 'Travel'});
});

// A foreign currency brings id_FOOD, also where no rate was known: 11500 × 15 / 115 = 1500. In the
// workspace's own currency the hotel's category brings id_REDUCED instead: 11500 × 12 / 112 =
// 1232.14, rounded to 1232.
test.each([
    {end: '6', merchant: 'Norr', currency: 'EUR', known: 'id_STANDARD', tax: {taxCode: 'id_FOOD', taxAmount: -1500}},
    {end: '7', merchant: 'Hôtel Norr', currency: 'USD', known: 'id_STANDARD', tax: {taxCode: 'id_REDUCED', taxAmount: -1232}},
    {end: '9', merchant: 'Norr', currency: 'EUR', known: '', tax: {taxCode: 'id_FOOD', taxAmount: -1500}},
])('the tax rate $known gives way to the usual one for $merchant in $currency', ({end, merchant, currency, known, tax}) => {
    const {world} = service;
    const transactionID = `990${end}`;
    const expense = {
        transactionID,
        reportID: DRAFT,
        amount: 0,
        currency: 'USD',
        created: '2026-05-04',
        merchant: '',
        taxCode: known,
    };
    const reading = {amount: 11500, currency, merchant, kinds: readKinds(merchant, [])};
    world.change((change) => {
        // The defaults come first, because finishScan looks the policy up while it runs. They make
        // id_STANDARD the usual rate, which may give way, whereas 9904 kept it as a chosen one.
        // They also stay in the shared service, so a test added below would meet them.
        change.merge('policy_7A10C0FFEE0D1E01', {taxRates: {defaultExternalID: 'id_STANDARD', foreignTaxDefault: 'id_FOOD'}});
        finishScan({service: service.service, change, accountID: ILSE}, expense, reading);
    });
    expect(expenseOf(world, transactionID)).toMatchObject(tax);
});
