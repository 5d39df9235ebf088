// @vitest-environment node
import {expect, test} from 'vitest';
import {startService} from '../../..';
import {expenseOf, reportOf} from '../../../books';
import {TestClient} from '../../../TestClient';

test('a drive at the rate of a workspace has its distance changed also where a friend owes it', async () => {
    const service = await startService({quiet: true});
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    // The rate is borrowed from an expense that the world already holds, so the new drive is
    // priced by a workspace although its payer is a friend.
    const {customUnitRateID = ''} = expenseOf(service.world, '420000000000000301')?.comment?.customUnit ?? {};
    const drive = {transactionID: '77', distance: '10', distanceUnit: 'mi', customUnitRateID, currency: 'USD', amount: '700'};
    // The sends are awaited one after the other as the array is built, so the expense exists by
    // the time its distance is edited.
    const replies = [
        await ilse.send('RequestMoney', {...drive, payerEmail: 'ngozi@harborandpine.studio'}),
        await ilse.send('UpdateMoneyRequestDistance', {transactionID: '77', distance: '20'}),
    ];
    expect(replies.map(({jsonCode}) => jsonCode)).toEqual([200, 200]);
    // 700 for 10 miles is 70 a mile, so 20 miles come to 1400.
    expect(expenseOf(service.world, '77')).toMatchObject({modifiedAmount: 1400});
    await service.stop();
});

test('a drive for a friend keeps the standard price of its time when its distance is corrected', async () => {
    const service = await startService({quiet: true});
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const drive = {transactionID: '77', distance: '10', distanceUnit: 'mi', currency: 'USD', amount: '700'};
    await ilse.send('RequestMoney', {...drive, payerEmail: 'ngozi@harborandpine.studio'});
    // Puts 65 into the stored expense after it was made at 700 for 10 miles, so that the amount
    // shows which price the edit went by.
    service.world.change((change) => change.merge('transactions_77', {comment: {customUnit: {defaultP2PRate: 65}}}));
    await ilse.send('UpdateMoneyRequestDistance', {transactionID: '77', distance: '20'});
    // 20 miles at the stored 65 give 1300, where 70 a mile would give 1400. The rate itself must
    // also outlive the edit.
    expect(expenseOf(service.world, '77')).toMatchObject({modifiedAmount: 1300, comment: {customUnit: {defaultP2PRate: 65}}});
    await service.stop();
});

test('what stands in for an emptied merchant is not told as a merchant', async () => {
    const service = await startService({quiet: true});
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const transactionID = '420000000000020401';
    const {lodexData} = await ilse.send('UpdateMoneyRequestMerchant', {transactionID, merchant: '', reportActionID: '78'});
    expect(expenseOf(service.world, transactionID)).toMatchObject({modifiedMerchant: '(none)'});
    // The entry under the sent ID 78 tells the empty text that was typed, while the expense itself
    // holds '(none)'.
    expect(lodexData).toContainEqual(
        expect.objectContaining({value: {78: expect.objectContaining({originalMessage: {oldMerchant: 'Grieg Hall', merchant: ''}})}}),
    );
    await service.stop();
});

test('hundreds of people may have been present, but not without end', async () => {
    const service = await startService({quiet: true});
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const send = async (count: number) => {
        // One guest comes to nearly 140 characters of JSON, so 800 make about 110,000 and pass,
        // while 80,000 make about 11 million and are refused.
        const attendees = JSON.stringify(
            Array.from({length: count}, (_, index) => ({displayName: `Guest ${index}`, text: 'x'.repeat(100)})),
        );
        return (await ilse.send('UpdateMoneyRequestAttendees', {transactionID: '420000000000020401', attendees})).jsonCode;
    };
    expect([await send(800), await send(80_000)]).toEqual([200, 403]);
    await service.stop();
});

test('whoever submitted an expense hears when somebody else changes what they get back, but not how it is booked', async () => {
    const service = await startService({quiet: true});
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const zofia = await TestClient.signIn(service, 'zofia@harborandpine.studio');
    const rope = {transactionID: '79', amount: '2300', currency: 'USD', merchant: 'Rope', created: '2026-12-30'};
    await zofia.send('RequestMoney', {...rope, chatReportID: '4100000000000001', transactionThreadReportID: '790'});
    // Gives the submitter's notification setting in the expense's thread as it stands after the
    // edit.
    const edit = async (client: TestClient, field: string, change: Record<string, string>) => {
        await client.send(`UpdateMoneyRequest${field}`, {transactionID: '79', currency: 'USD', ...change});
        return reportOf(service.world, '790')?.participants?.[5102]?.notificationPreference;
    };
    // The edits build on one another and run in this order. The first changes the amount but is
    // the submitter's own, the second leaves amount, currency and reimbursable alone, and the
    // third lowers 2200 to 2100 by another hand, which turns the setting to always.
    expect([
        await edit(zofia, 'AmountAndCurrency', {amount: '2200'}),
        await edit(ilse, 'Category', {category: 'Software'}),
        await edit(ilse, 'AmountAndCurrency', {amount: '2100'}),
    ]).toEqual(['hidden', 'hidden', 'always']);
    await service.stop();
});
