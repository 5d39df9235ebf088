// @vitest-environment node
import {afterAll, assert, beforeAll, expect, test, vi} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {reportOf, violationsOf} from '../../books';
import {startService, type RunningService} from '../../index';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';
import {codesOfCharge} from './charges';

const HARBOR = '7A10C0FFEE0D1E01';

/**
 * One service for all tests: they run in order, and what one of them changes in the workspace or
 * assigns is still there for the next.
 */
let service: RunningService;

beforeAll(async () => {
    // Set before the service starts, so that the days of the charges are fixed. It is still 3
    // January in UTC but already 4 January in Tokyo, which the test with the yen relies on.
    vi.setSystemTime('2027-01-03T22:00Z');
    service = await startService({quiet: true});
});
afterAll(() => service.stop());

/**
 * Sees only the shared records. An expense that is taken off its report moves to its owner's own
 * records and drops out of this list.
 */
const getExpenses = () =>
    service.world.vault.entries('shared', LODEXKEYS.DARUZUZION.TRANSACTION).map(([, expense]) => expense as Transaction);

test("what a company card has paid follows the workspace's rules for such expenses", async () => {
    // The keys are in lower case because `codesOfCharge` lowers the merchant group before looking
    // it up. The category for meals does not exist, so the coffee house is to end up with none.
    const mccGroup = {taxi: {category: 'Lodging'}, meals: {category: 'No such category'}};
    const taxRates = {defaultExternalID: 'id_STANDARD'};
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {eReceipts: true, defaultBillable: true, mccGroup, taxRates}));
    // Each test takes another position in the feed's list, from 0 to 5, to get a card that no
    // earlier test has assigned.
    const [encryptedCardNumber = ''] = Object.values(service.world.shared('cards_910001_vcf').cardList ?? {});
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const assignment = {policyID: HARBOR, bankName: 'vcf', email: 'zofia@harborandpine.studio', cardName: 'Printing', encryptedCardNumber};
    await ilse.send('AssignCard', assignment);
    const rules = {hasEReceipt: true, billable: true};
    // The tax is part of the amount: 25% included in 4280 makes 856, and 12% included in 1850
    // makes 198. The e-receipts also need a workspace in US dollars.
    expect(Object.fromEntries(getExpenses().map((expense) => [expense.merchant, expense]))).toMatchObject({
        'Trial Stationers': {category: 'Office supplies', taxCode: 'id_STANDARD', taxAmount: -856, ...rules},
        'Trial Cab Company': {category: 'Lodging', taxCode: 'id_REDUCED', taxAmount: -198, ...rules},
        'Trial Coffee House': {category: '', ...rules},
    });
    const setRules = (areRulesEnabled: boolean) => service.world.change((change) => change.merge(`policy_${HARBOR}`, {areRulesEnabled}));
    setRules(false);
    expect(codesOfCharge(service.world, HARBOR, 'Taxi').billable).toBe(false);
    setRules(true);

    // Submitted charges outlast the assignment, also one that an earlier version has stored
    const getCharges = () => getExpenses().filter(({merchant}) => merchant.startsWith('Trial '));
    const [{transactionID, reportID = '', cardID = 0} = assert.fail()] = getCharges();
    await ilse.send('SetCardName', {cardID, cardName: 'Posters'});
    expect(getCharges().map(({cardName}) => cardName)).toEqual(['Posters', 'Posters', 'Posters']);
    // Without `mccGroup`, the kind of this charge can only be told from its merchant's name.
    service.world.change((change) => {
        change.merge(`report_${reportID}`, {stateNum: 1, statusNum: 1});
        change.merge(`transactions_${transactionID}`, {mccGroup: null});
    });
    const charges = getCharges();
    await ilse.send('UnassignCard', {cardID});
    await ilse.send('AssignCard', {...assignment, email: 'ilse@harborandpine.studio'});
    // The new assignment brings nothing: each charge is already known in full, so 4280 less 4280
    // is below the smallest step and is skipped. The card is recognised by its fund, bank and
    // number, as its ID is new.
    expect(getCharges()).toEqual(charges);
});

test('what the last holder split comes again whole, and what they kept for themselves does not', async () => {
    const encryptedCardNumber = Object.values(service.world.shared('cards_910001_vcf').cardList ?? {})[1] ?? '';
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const zofia = await TestClient.signIn(service, 'zofia@harborandpine.studio');
    const assignment = {policyID: HARBOR, bankName: 'vcf', email: 'zofia@harborandpine.studio', cardName: 'Fairs', encryptedCardNumber};
    const before = getExpenses().length;
    await ilse.send('AssignCard', assignment);
    const [stationers, cab] = getExpenses().slice(before);
    const splits = JSON.stringify(
        ['71', '72'].map((transactionID) => ({transactionID, amount: 2140, created: '2026-12-01', merchant: 'Pens'})),
    );
    expect(await zofia.send('Transaction_Split', {transactionID: stationers?.transactionID ?? '', splits})).toMatchObject({jsonCode: 200});
    // Report 0 stands for no report: the holder keeps the cab fare for themselves.
    const removal = {transactionList: cab?.transactionID ?? '', reportID: '0'};
    expect(await zofia.send('ChangeTransactionsReport', removal)).toMatchObject({jsonCode: 200});

    // First the card goes to somebody else, then back to the holder who kept the fare, to whom it
    // must not come a second time either. The split charge returns as one, without its parts.
    for (const name of ['tomas', 'zofia']) {
        await ilse.send('UnassignCard', {cardID: getExpenses()[before]?.cardID ?? 0});
        await ilse.send('AssignCard', {...assignment, email: `${name}@harborandpine.studio`});
        expect(getExpenses().slice(before)).toMatchObject([{merchant: 'Trial Stationers'}, {merchant: 'Trial Coffee House'}]);
    }
});

test('what a wrong holder has not handed in, or takes back, goes on to the right one, and of a split charge the rest', async () => {
    const encryptedCardNumber = Object.values(service.world.shared('cards_910001_vcf').cardList ?? {})[2] ?? '';
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const zofia = await TestClient.signIn(service, 'zofia@harborandpine.studio');
    const known = getExpenses().map(({transactionID}) => transactionID);
    const getCharges = () =>
        getExpenses()
            .filter(({transactionID}) => !known.includes(transactionID))
            .map(({merchant, amount, reportID}) => [reportOf(service.world, reportID)?.ownerAccountID, merchant, -amount]);
    const takeBack = () => {
        const card = Object.values(service.world.shared('cards_910001_vcf')).find(
            (entry) => fieldsAt(entry, 'nameValuePairs').cardTitle === 'Vans',
        );
        return ilse.send('UnassignCard', {cardID: Number(fieldsAt(card).cardID)});
    };
    const give = async (name: string) => {
        await takeBack();
        const email = `${name}@harborandpine.studio`;
        await ilse.send('AssignCard', {policyID: HARBOR, bankName: 'vcf', email, cardName: 'Vans', encryptedCardNumber});
    };
    const [ZOFIA, OMAR] = [5102, 5112];

    await give('zofia');
    const {transactionID, reportID = ''} = getExpenses().find((expense) => !known.includes(expense.transactionID)) ?? assert.fail();
    const splits = ['81', '82'].map((id) => ({transactionID: id, amount: 2140, created: '2026-12-01', merchant: 'Pens'}));
    // Two parts of 2140 make up the 4280. Moving part 82 off the report then leaves only part 81
    // in the shared list.
    await zofia.send('Transaction_Split', {transactionID, splits: JSON.stringify(splits)});
    await zofia.send('ChangeTransactionsReport', {transactionList: '82', reportID: '0'});
    const setState = (state: number) =>
        service.world.change((change) => change.merge(`report_${reportID}`, {stateNum: state, statusNum: state}));
    setState(1);
    const zofias = [
        [ZOFIA, 'Trial Cab Company', 1850],
        [ZOFIA, 'Trial Coffee House', 640],
        [ZOFIA, 'Pens', 2140],
    ];
    // Once submitted, everything stays with the first holder. Both parts count, wherever they are,
    // so 4280 less 4280 leaves nothing for the new one.
    await give('omar');
    expect(getCharges()).toEqual(zofias);
    setState(0);
    // With the report open again the charges may move, but taking the card back is not enough:
    // they go with the next assignment.
    await takeBack();
    expect(getCharges()).toEqual(zofias);
    await give('omar');
    // Only the part on the open report comes free. The other is still among the first holder's own
    // records, so 4280 less 2140 leaves 2140 for the stationers.
    expect(getCharges()).toEqual([
        [OMAR, 'Trial Stationers', 2140],
        [OMAR, 'Trial Cab Company', 1850],
        [OMAR, 'Trial Coffee House', 640],
    ]);
});

/** Gives somebody one of the cards that nobody has yet. */
async function assign(position: number, cardName: string, person: string) {
    const encryptedCardNumber = Object.values(service.world.shared('cards_910001_vcf').cardList ?? {})[position] ?? '';
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    await ilse.send('AssignCard', {
        policyID: HARBOR,
        bankName: 'vcf',
        email: `${person}@harborandpine.studio`,
        cardName,
        encryptedCardNumber,
    });
}

test('a workspace that submits at once and approves by itself does so also with what a card has paid', async () => {
    const approval = {shouldShowAutoApprovalOptions: true, autoApproval: {limit: 50_000, auditRate: 0}};
    service.world.change((change) => {
        change.merge(`policy_${HARBOR}`, {autoReportingFrequency: 'instant', requiresCategory: false, ...approval});
        change.setOwn(5110, 'betas', []);
    });
    await assign(3, 'Tape', 'sigrid');
    // Finds the oldest of the three; with instant submission each charge gets a report of its own.
    const charge = getExpenses().find(({cardName}) => cardName === 'Tape');
    expect(reportOf(service.world, charge?.reportID)).toMatchObject({ownerAccountID: 5110, statusNum: 3});
});

test('a company in Japan gets its charges in whole yen, with the days that it was there', async () => {
    service.world.change((change) => {
        change.merge(`policy_${HARBOR}`, {outputCurrency: 'JPY'});
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {5101: {timezone: {selected: 'Asia/Tokyo'}}});
    });
    await assign(4, 'Trains', 'omar');
    const charges = getExpenses().filter(({cardName}) => cardName === 'Trains');
    // Amounts are in hundredths, so whole yen end in 00: 4280 becomes 4300, 1850 becomes 1900 and
    // 640 becomes 600. The days count back 9, 3 and 0 from 4 January, the date in Tokyo for
    // whoever assigns the card.
    expect(charges.map(({amount, created}) => [amount, created])).toEqual([
        [-4300, '2026-12-26'],
        [-1900, '2027-01-01'],
        [-600, '2027-01-04'],
    ]);
});

test('what two cards have paid alike on one day is not taken for the same expense', async () => {
    await assign(5, 'Buses', 'omar');
    // Needs the yen from the test before, where 1850 was rounded to 1900. Both fares share holder,
    // merchant, amount and day, but the cards differ in number, so the first card's charges are
    // not subtracted from the second's.
    const fares = getExpenses().filter(({merchant, amount}) => merchant === 'Trial Cab Company' && amount === -1900);
    expect(fares.map(({cardName}) => cardName)).toEqual(['Trains', 'Buses']);
    const flags = fares.flatMap(({transactionID}) => violationsOf(service.world, transactionID).map(({name}) => name));
    expect(flags).not.toContain('duplicatedTransaction');
});
