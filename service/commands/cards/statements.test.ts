/*
 * Checks which days a card statement covers, first as plain date arithmetic and then through a
 * running service whose feed changes its closing day and loses a card.
 */
import {expect, onTestFinished, test} from 'vitest';
import {startService} from '../../index';
import {TestClient} from '../../TestClient';
import {lastPeriodOf, lastStatementOf} from './statements';

// A period counts once its closing day is over: on 15 March the last one still ends on 15
// February. Closing on the 30th falls on 28 February, and the next period after 30 January starts
// on the 31st.
test.each([
    [undefined, '2026-01-31', '2025-12-01', '2025-12-31'],
    [15, '2026-03-15', '2026-01-16', '2026-02-15'],
    [15, '2026-03-16', '2026-02-16', '2026-03-15'],
    [30, '2026-03-05', '2026-01-31', '2026-02-28'],
    // January 2026 ends on a Saturday, and May on a Sunday
    ['LAST_BUSINESS_DAY_OF_MONTH', '2026-03-05', '2026-01-31', '2026-02-27'],
    ['LAST_BUSINESS_DAY_OF_MONTH', '2026-05-30', '2026-05-01', '2026-05-29'],
] as const)('closing on %s, the last statement on %s runs from %s to %s', (closeDate, today, first, last) => {
    expect(lastPeriodOf(closeDate, new Date(`${today}T12:00:00Z`))).toEqual([first, last]);
});

test('the charges of a card that was taken back stay on the statements of its feed', async () => {
    const service = await startService({quiet: true});
    // Registered at once, so the service stops even when an expectation fails.
    onTestFinished(service.stop);
    const charge = {
        transactionID: '',
        reportID: '4200000000000103',
        cardID: 80_005_108,
        bank: 'vcf',
        amount: 0,
        currency: '',
        created: '',
        merchant: '',
    };
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    await ilse.send('SetFeedStatementPeriodEndDay', {policyID: '7A10C0FFEE0D1E01', bankName: 'vcf', statementPeriodEndDay: 15});
    // Taken while the card is still assigned, to compare with the answer afterwards.
    const statement = lastStatementOf(service.world, charge);
    await ilse.send('UnassignCard', {cardID: charge.cardID});
    // The "15" shows that the new closing day took effect.
    expect([statement[1].slice(-2), lastStatementOf(service.world, charge)]).toEqual(['15', statement]);
});
