// @vitest-environment node
import {expect, onTestFinished, test, vi} from 'vitest';
import CONST from '@src/constants/CONST';
import {expenseOf, reportOf, violationsOf} from '../books';
import {startService} from '../index';
import {TestClient} from '../TestClient';

// Runs the service with receipts that still have to be read, and checks in which order they are
// loaded and what becomes of a report once one has been read. Each test starts a service of its
// own, sends commands as signed-in people and then waits for the world to change, because a scan
// runs on a timer and not within a command. Here two receipts arrive in a row, and a second
// "loaded" ahead of the first "read" would mean that both files were held in memory at once.
test('the next receipt is loaded once the one before has been read, since all that wait would fill the memory', async () => {
    const service = await startService({quiet: true, answerDelay: 1});
    onTestFinished(() => service.stop());
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const steps: string[] = [];
    const {files} = service.service;
    const read = files.read.bind(files);
    vi.spyOn(files, 'read').mockImplementation((id) => {
        steps.push('loaded');
        return read(id);
    });
    // The end of a scan shows only in the data it writes. A bare PDF header holds no page, so both
    // receipts end as failed, and that state marks the moment when a file is done with.
    service.world.onUpdate((_, {data}) => {
        if (JSON.stringify(data).includes('SCANFAILED')) {
            steps.push('read');
        }
    });
    for (const transactionID of ['9901', '9902']) {
        const receipt = new File(['%PDF-1.7'], 'kiosk.pdf', {type: 'application/pdf'});
        const expense = {transactionID, amount: 0, currency: 'USD', created: '2026-05-04', receipt, receiptState: 'SCANREADY'};
        await ilse.send('TrackExpense', expense);
    }
    await vi.waitUntil(() => steps.length >= 4);
    expect(steps).toEqual(['loaded', 'read', 'loaded', 'read']);
});

// The delay of 300 lets the submission get in before the scan. What is tested is that the scan
// takes up the decision again, as the owner of the report, once the missing amount is known.
test('a report is approved by itself also when its last receipt is read only after it was submitted', async () => {
    const service = await startService({quiet: true, answerDelay: 300});
    onTestFinished(() => service.stop());
    const approval = {shouldShowAutoApprovalOptions: true, autoApproval: {limit: 10000, auditRate: 0}};
    service.world.change((change) => change.merge('policy_7A10C0FFEE0D1E01', approval));
    const zofia = await TestClient.signIn(service, 'zofia@harborandpine.studio');
    const place = {chatReportID: '4100000000000001', moneyRequestReportID: '9900', category: 'Lodging'};
    const expense = {...place, currency: 'USD', created: '2026-12-30'};
    const receipt = new File(['Tacos'], 'test_receipt_1.png', {type: 'image/png'});
    // An amount of 0 with this state makes the expense wait for a full scan. The next one has a
    // typed amount and no receipt, so only this one holds the report up.
    await zofia.send('RequestMoney', {...expense, transactionID: '9901', amount: 0, receipt, receiptState: 'SCANREADY'});
    await zofia.send('RequestMoney', {...expense, transactionID: '9902', amount: 500, merchant: 'Kiosk'});
    expect(await zofia.send('SubmitReport', {reportID: '9900'})).toMatchObject({jsonCode: 200});
    await expect.poll(() => reportOf(service.world, '9900')?.statusNum).toBe(CONST.REPORT.STATUS_NUM.APPROVED);
});

// A typed amount leaves just the goods to be read. Bread is no kind of goods that a workspace can
// prohibit, while cigarettes count as tobacco, so the report stays with its approver.
test.each([
    ['Bread', CONST.REPORT.STATUS_NUM.APPROVED, []],
    ['Cigarettes', CONST.REPORT.STATUS_NUM.SUBMITTED, [CONST.VIOLATIONS.PROHIBITED_EXPENSE]],
])('with %s on a receipt beside a typed amount, a report that was submitted at once gets the status %i', async (goods, status, names) => {
    const service = await startService({quiet: true, answerDelay: 300});
    onTestFinished(() => service.stop());
    const approval = {shouldShowAutoApprovalOptions: true, autoApproval: {limit: 10000, auditRate: 0}};
    service.world.change((change) => change.merge('policy_7A10C0FFEE0D1E01', approval));
    const zofia = await TestClient.signIn(service, 'zofia@harborandpine.studio');
    // The goods need a price on their own line, since a word without one is not taken for
    // something bought.
    const receipt = new File([`Kiosk\n${goods} 9.00\nTotal $9.00`], 'kiosk.txt', {type: 'text/plain'});
    const place = {chatReportID: '4100000000000001', moneyRequestReportID: '9900', category: 'Lodging'};
    const expense = {...place, transactionID: '9901', amount: 900, currency: 'USD', created: '2026-12-30', merchant: 'Kiosk', receipt};
    await zofia.send('RequestMoney', expense);
    await zofia.send('SubmitReport', {reportID: '9900'});
    // Status and violations are polled as a pair. With cigarettes the report is already submitted
    // before the scan, so the status alone would match too early; with bread the empty list would.
    const outcome = () => [reportOf(service.world, '9900')?.statusNum, violationsOf(service.world, '9901').map(({name}) => name)];
    await expect.poll(outcome).toEqual([status, names]);
});

test('what is left of an approved report is paid by itself once a receipt on it has been read and handed back', async () => {
    const service = await startService({quiet: true, answerDelay: 300});
    onTestFinished(() => service.stop());
    service.world.change((change) => change.merge('policy_7A10C0FFEE0D1E01', {autoReimbursement: {limit: 10000}}));
    // The results keep the order of the names, whichever sign-in ends first.
    const [zofia, tomas, ilse] = await Promise.all(
        ['zofia', 'tomas', 'ilse'].map((name) => TestClient.signIn(service, `${name}@harborandpine.studio`)),
    );
    const place = {chatReportID: '4100000000000001', moneyRequestReportID: '9900', category: 'Lodging'};
    const expense = {...place, currency: 'USD', created: '2026-12-30'};
    const receipt = new File(['Tacos'], 'test_receipt_1.png', {type: 'image/png'});
    await zofia?.send('RequestMoney', {...expense, transactionID: '9902', amount: 500, merchant: 'Kiosk'});
    await zofia?.send('RequestMoney', {...expense, transactionID: '9901', amount: 0, receipt, receiptState: 'SCANREADY'});
    await zofia?.send('SubmitReport', {reportID: '9900'});
    await tomas?.send('ApproveMoneyRequest', {reportID: '9900'});
    await ilse?.send('ApproveMoneyRequest', {reportID: '9900'});
    // Checked without polling: the report has to be approved but not yet paid while its receipt is
    // unread. A scan that came sooner would spoil the test here.
    expect(reportOf(service.world, '9900')?.statusNum).toBe(CONST.REPORT.STATUS_NUM.APPROVED);
    await expect.poll(() => reportOf(service.world, '9900')?.statusNum).toBe(CONST.REPORT.STATUS_NUM.REIMBURSED);
    // The scanned expense has left the report, so the payment covered only the typed 500.
    expect(expenseOf(service.world, '9901')?.reportID).not.toBe('9900');
});
