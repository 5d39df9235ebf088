// @vitest-environment node
import {afterAll, beforeAll, expect, test} from 'vitest';
import {expensesOf} from '../../../books';
import {startService, type RunningService} from '../../../index';
import {TestClient} from '../../../TestClient';

const REPORT = '4200000000000001';
const [CABS, MEAL] = [`${REPORT}03`, `${REPORT}08`];
const SUBMITTER = 'zofia@harborandpine.studio';

let service: RunningService;
beforeAll(async () => {
    service = await startService({quiet: true});
});
afterAll(() => service.stop());

test('a receipt that passes to other expenses stays what it was, for everybody who sees them', async () => {
    const approver = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const details = {amount: '6490', currency: 'USD', created: '2026-12-17', merchant: 'Mercado Sur', reportID: REPORT};
    const merge = {...details, transactionID: MEAL, sourceTransactionID: CABS, receiptTransactionID: CABS};
    expect(await approver.send('Transaction_Merge', merge)).toMatchObject({jsonCode: 200});
    const splits = JSON.stringify(['71', '72'].map((transactionID) => ({...details, transactionID, amount: 3245})));
    expect(await approver.send('Transaction_Split', {transactionID: MEAL, splits})).toMatchObject({jsonCode: 200});

    const submitter = await TestClient.signIn(service, SUBMITTER);
    await submitter.send('BeginSignIn', {email: SUBMITTER});
    const session = await submitter.send('SigninUser', {email: SUBMITTER, validateCode: service.codes.get(SUBMITTER) ?? ''});
    for (const part of expensesOf(service.world, REPORT).filter(({transactionID}) => /^7\d$/.test(transactionID))) {
        const reply = await fetch(`${service.url}${part.receipt?.source}?encryptedAuthToken=${String(session.encryptedAuthToken)}`);
        expect(await reply.text()).toMatch(/City Cabs[^]*USD 23\.80/);
    }
    expect.assertions(4);
});
