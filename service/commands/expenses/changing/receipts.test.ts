// @vitest-environment node
import {afterAll, beforeAll, expect, test} from 'vitest';
import {expenseOf} from '../../../books';
import {startService, type RunningService} from '../../../index';
import {TestClient} from '../../../TestClient';

const REPORT = '4200000000000001';
/**
 * Both expenses lie on the same report, which the merge below needs in order to give one the
 * receipt of the other.
 */
const [CABS, MEAL] = [`${REPORT}03`, `${REPORT}08`];
const [PART, OTHER_PART] = ['420000000000020004', '420000000000020005'];
const ILSE = 'ilse@harborandpine.studio';

let service: RunningService;
beforeAll(async () => {
    service = await startService({quiet: true});
});
afterAll(() => service.stop());

/**
 * Files are fetched with a token in the address, so a session is signed in by code to get one. The
 * addresses come from filed expenses only, and the texts are returned in the order of the IDs.
 */
async function readReceipts(email: string, transactionIDs: string[]) {
    const client = await TestClient.signIn(service, email);
    await client.send('BeginSignIn', {email});
    const session = await client.send('SigninUser', {email, validateCode: service.codes.get(email) ?? ''});
    const addresses = transactionIDs.map((transactionID) => `${service.url}${expenseOf(service.world, transactionID)?.receipt?.source}`);
    return Promise.all(
        addresses.map(async (address) => (await fetch(`${address}?encryptedAuthToken=${String(session.encryptedAuthToken)}`)).text()),
    );
}

test('a receipt that passes to other expenses stays what it was, for everybody who sees them', async () => {
    const approver = await TestClient.signIn(service, ILSE);
    const details = {amount: '6490', currency: 'USD', created: '2026-12-17', merchant: 'Mercado Sur', reportID: REPORT};
    const merge = {...details, transactionID: MEAL, sourceTransactionID: CABS, receiptTransactionID: CABS};
    expect(await approver.send('Transaction_Merge', merge)).toMatchObject({jsonCode: 200});
    // The merged expense of 6490 is divided into two equal parts of 3245.
    const splits = JSON.stringify(['71', '72'].map((transactionID) => ({...details, transactionID, amount: 3245})));
    expect(await approver.send('Transaction_Split', {transactionID: MEAL, splits})).toMatchObject({jsonCode: 200});
    // The receipt must still show the 23.80 of the cab ride, not the 64.90 of the merged expense
    // or the 32.45 of a part. `[^]*` also matches across line breaks.
    const ofCabs = expect.stringMatching(/City Cabs[^]*USD 23\.80/);
    expect(await readReceipts('zofia@harborandpine.studio', ['71', '72'])).toEqual([ofCabs, ofCabs]);
});

test('a part that is added to a split has its receipt also when the part that it was copied from goes', async () => {
    const submitter = await TestClient.signIn(service, ILSE);
    const parts = [
        {transactionID: '73', amount: 6000},
        {transactionID: OTHER_PART, amount: 4500},
    ];
    // PART is missing from the new list, so it goes, while 73 is added in its place with 6000. The
    // receipt of 73 is then expected to show 60.00, its own amount.
    const splits = JSON.stringify(parts);
    expect(await submitter.send('UpdateSplitTransaction', {transactionID: PART, splits})).toMatchObject({jsonCode: 200});
    expect(await readReceipts(ILSE, ['73'])).toEqual([expect.stringMatching(/Fair Print Shop[^]*USD 60\.00/)]);
});
