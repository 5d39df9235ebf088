// @vitest-environment node
import {afterAll, beforeAll, expect, test, vi} from 'vitest';
import {expenseOf, expensesOf, reportOf, violationsOf} from '../../../books';
import {sortedActions} from '../../../chats/chats';
import {startService, type RunningService} from '../../../index';
import {TestClient} from '../../../TestClient';
import {withdrawalOf} from '../../search/items';

const HARBOR = '7A10C0FFEE0D1E01';
const [WITH_ILSE, DRAFT, WITH_TOMAS, APPROVED, DEBT] = ['001', '003', '100', '201', '204'].map((end) => `4200000000000${end}`) as [
    string,
    string,
    string,
    string,
    string,
];

let service: RunningService;
const clients = new Map<string, TestClient>();

beforeAll(async () => {
    service = await startService({quiet: true});
    for (const name of ['ilse', 'jonas', 'tomas', 'zofia', 'mateus', 'ngozi']) {
        clients.set(name, await TestClient.signIn(service, `${name}@harborandpine.studio`));
    }
});
afterAll(() => service.stop());

const send = async (name: string, command: string, parameters: Record<string, string>) =>
    (await clients.get(name)?.send(command, parameters))?.jsonCode;
const elsewhere = {paymentMethodType: 'Elsewhere'};

test.each([
    ['a submitter approves', 'zofia', 'ApproveMoneyRequest', {reportID: WITH_ILSE}],
    ['an admin approves out of turn', 'ilse', 'ApproveMoneyRequest', {reportID: WITH_TOMAS}],
    ['a draft is approved', 'ilse', 'ApproveMoneyRequest', {reportID: DRAFT}],
    ['an approved report is approved', 'ilse', 'ApproveMoneyRequest', {reportID: APPROVED}],
    ['more is approved than the approver saw', 'ilse', 'ApproveMoneyRequest', {reportID: WITH_ILSE, full: 'true', amount: '100'}],
    ['a submitted report is submitted', 'zofia', 'SubmitReport', {reportID: WITH_ILSE}],
    ['an approved report is retracted', 'mateus', 'RetractReport', {reportID: APPROVED}],
    ['a submitter unapproves', 'mateus', 'UnapproveExpenseReport', {reportID: APPROVED}],
    ['a submitter takes over', 'zofia', 'AssignReportToMe', {reportID: WITH_ILSE}],
    ['an outsider becomes approver', 'ilse', 'AddReportApprover', {reportID: WITH_ILSE, newApproverEmail: 'mira@lumenprint.example'}],
    ['an approved expense is held', 'ilse', 'HoldRequest', {transactionIDList: `${APPROVED}01`}],
    ['a submitter rejects', 'zofia', 'RejectMoneyRequest', {transactionID: `${WITH_ILSE}01`}],
    ['an admin pays who is not the payer', 'tomas', 'PayMoneyRequest', {reportID: APPROVED, ...elsewhere}],
    ['a draft is paid', 'ilse', 'PayMoneyRequest', {reportID: DRAFT, ...elsewhere}],
    ['a creditor pays the debt', 'ilse', 'PayMoneyRequest', {reportID: DEBT, ...elsewhere}],
    ["somebody else's account pays", 'ngozi', 'PayMoneyRequest', {reportID: DEBT, paymentMethodType: 'ACH', bankAccountID: '7001'}],
    ['an unpaid report is unpaid', 'ilse', 'CancelPayment', {reportID: APPROVED}],
    ['an approved report is renamed by its submitter', 'mateus', 'RenameReport', {reportID: APPROVED, reportName: 'Mine'}],
])('it is refused that %s', async (_, name, command, parameters) => {
    expect(await send(name, command, parameters)).toBe(403);
});

test('a bulk hold that is refused at its second expense says that the first is not held either', async () => {
    const [free, held] = expensesOf(service.world, WITH_ILSE).map(({transactionID}) => transactionID) as [string, string];
    await send('zofia', 'HoldMoneyRequestOnSearch', {transactionIDList: held, comment: 'Wait'});
    const transactionIDList = `${free},${held}`;
    const reply = await clients.get('zofia')?.send('HoldMoneyRequestOnSearch', {transactionIDList, comment: 'Wait'});
    expect(reply).toMatchObject({
        jsonCode: 403,
        corrections: expect.arrayContaining([
            expect.objectContaining({key: `transactions_${free}`, value: expect.objectContaining({comment: {hold: null}})}),
            expect.objectContaining({key: `transactions_${held}`, value: expect.objectContaining({comment: {hold: expect.any(String)}})}),
        ]),
    });
    await send('zofia', 'UnholdMoneyRequestOnSearch', {transactionIDList: held});
});

test('a limited delegate neither holds an expense nor ends a hold', async () => {
    const [free, held] = expensesOf(service.world, WITH_ILSE).map(({transactionID}) => transactionID) as [string, string];
    await send('zofia', 'HoldRequest', {transactionIDList: held, comment: 'Wait'});
    await send('ilse', 'ResendValidateCode', {});
    const validateCode = service.codes.get('ilse@harborandpine.studio') ?? '';
    await send('ilse', 'AddDelegate', {delegateEmail: 'priya@harborandpine.studio', role: 'submitter', validateCode});
    const delegate = await TestClient.signIn(service, 'priya@harborandpine.studio');
    delegate.authToken = String((await delegate.send('ConnectAsDelegate', {to: 'ilse@harborandpine.studio'})).restrictedToken);
    const replies = [
        await delegate.send('HoldRequest', {transactionIDList: free, comment: 'Wait'}),
        await delegate.send('HoldMoneyRequestOnSearch', {transactionIDList: free, comment: 'Wait'}),
        await delegate.send('UnHoldRequest', {transactionID: held}),
        await delegate.send('UnholdMoneyRequestOnSearch', {transactionIDList: held}),
    ];
    expect(replies.map(({jsonCode}) => jsonCode)).toEqual([403, 403, 403, 403]);
    expect(await send('ilse', 'UnHoldRequest', {transactionID: held})).toBe(200);
});

test('a wallet pays a debt once', async () => {
    const balance = () => (service.world.view(5101, 'userWallet') as {currentBalance: number}).currentBalance;
    const before = balance();
    const pay = () => send('ngozi', 'PayMoneyRequestWithWallet', {reportID: DEBT, paymentMethodType: 'Tallivo'});
    expect([await pay(), await pay(), balance() - before]).toEqual([200, 403, 4200]);
});

test("a report under the workspace's limits is approved and paid by itself, and that transfer can't be cancelled", async () => {
    const limits = {shouldShowAutoApprovalOptions: true, autoApproval: {limit: 10 ** 6, auditRate: 0}, autoReimbursement: {limit: 10 ** 6}};
    service.world.change((change) => change.merge(`policy_${HARBOR}`, limits));
    await send('ilse', 'SubmitReport', {reportID: DRAFT});
    expect([reportOf(service.world, DRAFT)?.statusNum, await send('ilse', 'CancelPayment', {reportID: DRAFT})]).toEqual([4, 403]);
    expect(withdrawalOf(service.world, reportOf(service.world, DRAFT))).toMatchObject({originalMessage: {last4Digits: '4417'}});
});

async function readPDF(reportID: string): Promise<string> {
    await send('ilse', 'ExportReportToPDF', {reportID});
    const address = await vi.waitUntil(() => service.world.view(5101, `nvp_tallivo_report_PDFFilename_${reportID}`) as string, {
        timeout: 10_000,
    });
    const {getDocument} = await import('pdfjs-dist/legacy/build/pdf.mjs');
    const pdf = await getDocument({
        data: new Uint8Array(service.service.files.read(address.split('/')[2] ?? '')?.bytes ?? []),
        verbosity: 0,
    }).promise;
    const {items} = await (await pdf.getPage(1)).getTextContent();
    return items.map((item) => ('str' in item ? item.str : '')).join(' ');
}

test('the CSV has no formula, and the PDF says what the report holds', async () => {
    const expense = {
        merchant: '=SUM(1,"2") Łódź 東',
        amount: 550,
        taxAmount: 100,
        taxCode: 'id_REDUCED',
        managedCard: true,
        cardName: 'Posters',
        comment: {
            attendees: [{email: 'mateus@harborandpine.studio', displayName: 'Mat'}, {displayName: 'Anna Meier'}],
            waypoints: {waypoint0: {address: '7 Bryggen'}, waypoint1: {address: '30 Hafenstraße'}},
        },
    };
    service.world.change((change) => change.merge(`transactions_${APPROVED}01`, expense));
    service.world.change((change) => change.merge(`policyTags_${HARBOR}`, {Project: {tags: {'Lumen Print': {'GL Code': '4100'}}}}));
    // What is approved already keeps the old names
    await send('ilse', 'RenameWorkspaceCategory', {policyID: HARBOR, categories: JSON.stringify({Advertising: 'Adverts'})});
    await send('ilse', 'RenamePolicyTag', {policyID: HARBOR, tagListIndex: '0', oldName: 'Lumen Print', newName: 'Lumen'});
    const body = new FormData();
    for (const [name, value] of Object.entries({
        authToken: clients.get('ilse')?.authToken ?? '',
        reportID: '-1',
        transactionIDList: `${APPROVED}01`,
    })) {
        body.set(name, value);
    }
    const exportIn = async (languages: string) => {
        const options = {method: 'POST', body, headers: {'accept-language': languages}};
        return (await (await fetch(`${service.url}/api/ExportReportToCSV?`, options)).text()).trim().split('\r\n');
    };
    const lines = await exportIn('es-MX,es;q=0.9');
    expect(lines).toEqual([
        expect.stringContaining('Merchant'),
        expect.stringContaining(`,"'=SUM(1,""2"") Łódź 東",,Advertising,Lumen Print,-5.5,USD,-1,Reduced (12%),`),
    ]);
    expect(lines[1]).toContain(',"Mateus Lima, Anna Meier",7 Bryggen – 30 Hafenstraße,');
    expect((await exportIn('de-AT,de;q=0.9'))[1]).toContain(';Advertising;Lumen Print;-5,5;USD;');
    // Without a rate of its own an expense shows the usual one
    service.world.change((change) => change.merge(`transactions_${APPROVED}01`, {taxCode: ''}));
    expect((await exportIn('en'))[1]).toContain(',USD,-1,Tax exempt (0%),');
    // What the books need beside it, of its workspace, people, card, category, tag and report
    expect([lines[0], lines[1]].map((line) => line?.split(',').slice(-10).join())).toEqual([
        'Workspace,Status,From,To,Card,GL code,Payroll code,Tag GL code,Cost center,Purchase order',
        'Harbor & Pine,Approved,mateus@harborandpine.studio,ilse@harborandpine.studio,Posters,6200,,4100,Studio,None',
    ]);

    service.world.change((change) => change.merge(`transactions_${APPROVED}01`, {tag: String.raw`:Pier\: East:Lumen`}));
    const approval = sortedActions(service.world, APPROVED).find(({actionName}) => actionName === 'APPROVED')?.reportActionID;
    service.world.change((change) => change.merge(`reportActions_${APPROVED}`, {[String(approval)]: {delegateAccountID: 5107}}));
    expect(await readPDF(APPROVED)).toMatch(
        /Print samples.*Mateus Lima.*Cost center +Studio.*Łódź +東.*-5\.50 USD.* Pier: East, Lumen +incl\. tax -1\.00 USD.*7 Bryggen – 30 Hafenstraße +Attendees: Mateus Lima, Anna Meier.*31\.75 USD.*Mateus Lima submitted.*Priya Raman on behalf of Ilse Brandt approved/,
    );

    // Without rules nobody is asked any more who was present, but what was said stays
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {areRulesEnabled: false}));
    expect((await exportIn('en'))[1]).toContain(',no,"Mateus Lima, Anna Meier",7 Bryggen');
    service.world.change((change) => change.merge(`transactions_${APPROVED}01`, {comment: {attendees: []}}));
    expect((await exportIn('en'))[1]).toContain(',no,,7 Bryggen');
});

test('the customer of an invoice reads nowhere how its sender files it, who has that in their own table', async () => {
    const [reportID, transactionID] = ['4200000000000203', '420000000000020301'];
    const mira = await TestClient.signIn(service, 'mira@lumenprint.example');
    const readTable = async (authToken = '') => {
        const body = new URLSearchParams({authToken, reportID});
        return (await fetch(`${service.url}/api/ExportReportToCSV?`, {method: 'POST', body})).text();
    };
    const before = await readTable(mira.authToken);
    await send('ilse', 'UpdateMoneyRequestTag', {transactionID, tag: 'Studio'});
    await send('ilse', 'UpdateMoneyRequestBillable', {transactionID, billable: 'true'});
    expect(await readTable(mira.authToken)).toBe(before);
    const jsonQuery = JSON.stringify({type: 'invoice', status: ''});
    for (const reply of [await mira.send('Search', {hash: '1', jsonQuery}), await mira.send('ReconnectApp')]) {
        expect(JSON.stringify(reply)).toMatch(/^(?!.*"Studio").*Shop window concept/);
    }
    expect(await readTable(clients.get('ilse')?.authToken)).toMatch(/Shop window concept.*Studio/);
    expect(await readPDF(reportID)).toMatch(/Shop window concept(?!.*Studio)/);
});

test('neither a paid report nor an invoice has a field on its PDF that came later or is for expenses', async () => {
    const [paid, invoice] = ['4200000000000113', '4200000000000203'];
    const field = {fieldID: 'field_id_NEW', name: 'New', type: 'text', target: 'expense', defaultValue: 'Later'};
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {fieldList: {tallivo_field_id_NEW: field}}));
    expect(await readPDF(APPROVED)).toMatch(/Later/);
    expect(await readPDF(paid)).toMatch(/Photo shoot.*Cost center +Studio(?!.*Later)/);
    expect(await readPDF(invoice)).toMatch(/INV-0431 +Company +Harbor & Pine(?!.*(Studio|Later))/);
});

test('a report that is paid again takes the fields along that its workspace has by then', async () => {
    const pay = () => send('ilse', 'PayMoneyRequest', {reportID: APPROVED, ...elsewhere});
    const takeBack = () => send('ilse', 'CancelPayment', {reportID: APPROVED});
    await pay();
    await takeBack();
    const tallivo_field_id_PIER = {fieldID: 'field_id_PIER', name: 'Pier', type: 'text', target: 'expense', defaultValue: 'One'};
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {fieldList: {tallivo_field_id_PIER}}));
    await pay();
    expect(reportOf(service.world, APPROVED)).toMatchObject({statusNum: 4, fieldList: {tallivo_field_id_PIER}});
    await takeBack();
});

test('a booking alone is neither approved nor paid until a card has been charged', async () => {
    const [booking, ...others] = expensesOf(service.world, WITH_ILSE).map(({transactionID}) => `transactions_${transactionID}`);
    const book = (fields: {managedCard: boolean}) =>
        service.world.change((change) => {
            for (const key of others) {
                change.set(key, null);
            }
            change.merge(booking ?? '', {receipt: {reservationList: [{type: 'hotel'}]}, cardID: null, ...fields});
        });
    const approve = () => send('ilse', 'ApproveMoneyRequest', {reportID: WITH_ILSE, full: 'true'});
    book({managedCard: false});
    expect([await approve(), await send('ilse', 'PayMoneyRequest', {reportID: WITH_ILSE, ...elsewhere})]).toEqual([403, 403]);
    book({managedCard: true});
    expect(await approve()).toBe(200);
});

test('a submitter deletes neither expense nor report once the first approver no longer has it', async () => {
    const [transactionID = ''] = expensesOf(service.world, WITH_TOMAS).map((expense) => expense.transactionID);
    await send('ilse', 'AddReportApprover', {reportID: WITH_TOMAS, newApproverEmail: 'ngozi@harborandpine.studio'});
    expect([
        await send('jonas', 'DeleteMoneyRequest', {transactionID}),
        await send('jonas', 'DeleteAppReport', {reportID: WITH_TOMAS}),
    ]).toEqual([403, 403]);
});

test('a payment that has waited for a bank account is one from a bank: it is reconciled, and never made a second time', async () => {
    const pay = (paymentMethodType: string) => send('ilse', 'PayMoneyRequest', {reportID: APPROVED, paymentMethodType});
    const cancel = () => send('ilse', 'CancelPayment', {reportID: APPROVED});
    service.world.change((change) => change.setOwn(5109, 'bankAccountList', null));
    expect([await pay('Elsewhere'), await cancel(), await pay('ACH')]).toEqual([200, 200, 200]);
    expect(withdrawalOf(service.world, reportOf(service.world, APPROVED))).toBeUndefined();

    await send('mateus', 'AddPersonalBankAccount', {accountNumber: '1111222233330000', routingNumber: '011401533'});
    expect(reportOf(service.world, APPROVED)).toMatchObject({statusNum: 4, isWaitingOnBankAccount: false});
    expect(withdrawalOf(service.world, reportOf(service.world, APPROVED))).toMatchObject({
        actorAccountID: 5101,
        originalMessage: {paymentType: 'ACH', amount: expect.any(Number)},
    });
    expect([await cancel(), await pay('ACH')]).toEqual([403, 403]);

    // Older payments have left without this entry
    const entryID = String(withdrawalOf(service.world, reportOf(service.world, APPROVED))?.reportActionID);
    service.world.change((change) => change.merge(`reportActions_${APPROVED}`, {[entryID]: null}));
    expect(await cancel()).toBe(403);
});

test('a payment from a search ends no hold that the payer has not seen', async () => {
    const [transactionID = ''] = expensesOf(service.world, WITH_TOMAS).map((expense) => expense.transactionID);
    const amount = Math.abs(reportOf(service.world, WITH_TOMAS)?.total ?? 0);
    const paymentData = JSON.stringify([{reportID: WITH_TOMAS, amount, paymentType: 'Elsewhere'}]);
    const pay = () => send('ilse', 'PayMoneyRequestOnSearch', {hash: '1', paymentData});
    await send('jonas', 'HoldRequest', {transactionIDList: transactionID, comment: 'Wait'});
    expect(await pay()).toBe(403);
    await send('jonas', 'UnHoldRequest', {transactionID});
    expect(await pay()).toBe(200);
});

test('a value that has left the list of a field can be chosen again by who has used it, as their client offers it still', async () => {
    const key = 'tallivo_field_id_COST_CENTER';
    const choose = (value: string) => send('ilse', 'Report_SetFields', {reportID: DRAFT, reportFields: JSON.stringify({[key]: {value}})});
    expect(await choose('Brand')).toBe(200);
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {fieldList: {[key]: {values: ['Studio']}}}));
    expect([await choose('Studio'), await choose('Brand'), await choose('Space')]).toEqual([200, 200, 403]);
});

test('an admin corrects what was bought on a closed report, but no longer who pays for it', async () => {
    const transactionID = `${APPROVED}01`;
    service.world.change((change) => change.merge(`report_${APPROVED}`, {stateNum: 2, statusNum: 2, isWaitingOnBankAccount: false}));
    expect([
        await send('ilse', 'UpdateMoneyRequestMerchant', {transactionID, merchant: 'Lumen'}),
        await send('ilse', 'UpdateMoneyRequestReimbursable', {transactionID, reimbursable: 'false'}),
    ]).toEqual([200, 403]);
});

test('a submitter changes nothing that was bought once their report is closed without approval', async () => {
    const [transactionID, reportID, currency] = ['88', '89', 'USD'];
    const place = {chatReportID: '4100000000000001', moneyRequestReportID: reportID};
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {approvalMode: 'OPTIONAL'}));
    expect([
        await send('zofia', 'RequestMoney', {transactionID, merchant: 'Tram', amount: '400', currency, ...place}),
        await send('zofia', 'SubmitReport', {reportID}),
        await send('zofia', 'UpdateMoneyRequestAmountAndCurrency', {transactionID, amount: '900', currency}),
    ]).toEqual([200, 200, 403]);
});

test('an expense that is closed as it is made is flagged for what it lacks, until an admin has put that right', async () => {
    const policy = {approvalMode: 'OPTIONAL', reimbursementChoice: 'reimburseNo', autoReporting: true, autoReportingFrequency: 'instant'};
    service.world.change((change) => change.merge(`policy_${HARBOR}`, policy));
    const [transactionID, reportID] = ['188', '189'];
    const place = {chatReportID: '4100000000000001', moneyRequestReportID: reportID};
    const flags = [];
    await send('zofia', 'RequestMoney', {transactionID, merchant: 'Tram', amount: '400', currency: 'USD', ...place});
    flags.push(violationsOf(service.world, transactionID).map(({name}) => name));
    await send('ilse', 'UpdateMoneyRequestCategory', {transactionID, category: 'Ground transport'});
    flags.push(violationsOf(service.world, transactionID).map(({name}) => name));
    expect([reportOf(service.world, reportID)?.statusNum, ...flags]).toEqual([2, ['missingCategory'], []]);
});

test('whoever would approve does not see a report that is submitted at once while nobody approves', async () => {
    const [transactionID, reportID, currency] = ['90', '91', 'USD'];
    const policy = {
        approvalMode: 'OPTIONAL',
        approver: 'mateus@harborandpine.studio',
        reimbursementChoice: 'reimburseManual',
        autoReporting: true,
        autoReportingFrequency: 'instant',
    };
    service.world.change((change) => {
        change.merge(`policy_${HARBOR}`, policy);
        change.setOwn(service.service.accounts.find('zofia@harborandpine.studio') ?? 0, 'betas', []);
    });
    const place = {chatReportID: '4100000000000001', moneyRequestReportID: reportID};
    await send('zofia', 'RequestMoney', {transactionID, merchant: 'Tram', amount: '400', currency, ...place});
    const {managerID = 0, statusNum} = reportOf(service.world, reportID) ?? {};
    expect([service.service.accounts.loginOf(managerID), statusNum]).toEqual([policy.approver, 1]);
    expect(service.world.canSee(managerID, `report_${reportID}`)).toBe(false);
});

test('whoever submits what somebody has left in the workspace hears that nothing follows on the held part of it', async () => {
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {approvalMode: 'BASIC', autoReporting: false}));
    const [reportID, asideReportID, chatReportID = ''] = ['92', '93', reportOf(service.world, WITH_TOMAS)?.parentReportID];
    for (const transactionID of ['94', '95']) {
        const fields = {transactionID, merchant: transactionID, amount: '400', currency: 'USD', created: '2026-03-04'};
        await send('jonas', 'RequestMoney', {...fields, chatReportID, moneyRequestReportID: reportID});
    }
    await send('jonas', 'HoldRequest', {transactionIDList: '95', comment: 'Wait'});
    await send('jonas', 'LeavePolicy', {policyID: HARBOR, email: 'jonas@harborandpine.studio'});
    const reply = await clients.get('ilse')?.send('SubmitReport', {reportID, asideReportID, asideTransactionIDList: '95'});
    expect(reply).toMatchObject({jsonCode: 200});
    expect(reply?.lodexData).toContainEqual({lodexMethod: 'set', key: `reportNextStep_${asideReportID}`, value: null});
});

test('whoever submits a report also hears whether anything waits for them where it stood before, as they may not know of its move', async () => {
    const [chatReportID, reportID, currency] = ['4100000000000005', '96', 'USD'];
    const fields = {transactionID: '97', merchant: 'Tram', amount: '400', currency, created: '2026-03-04'};
    expect([
        await send('ilse', 'RequestMoney', {...fields, chatReportID, moneyRequestReportID: reportID}),
        await send('ilse', 'ChangeReportPolicy', {reportID, policyID: '7A10C0FFEE0D1E02'}),
    ]).toEqual([200, 200]);
    const reply = await clients.get('ilse')?.send('SubmitReport', {reportID});
    expect(reply).toMatchObject({jsonCode: 200});
    const dot = {hasOutstandingChildRequest: expect.any(Boolean)};
    expect(reply?.lodexData).toContainEqual({lodexMethod: 'merge', key: `report_${chatReportID}`, value: dot});
});

test('whoever moves a report hears what its expenses are worth there, also when that stays: the client may have guessed otherwise', async () => {
    const [chatReportID, reportID] = ['4100000000000005', '98'];
    const fields = {transactionID: '99', merchant: 'Tram', amount: '400', currency: 'EUR', created: '2026-03-04'};
    expect(await send('ilse', 'RequestMoney', {...fields, chatReportID, moneyRequestReportID: reportID})).toBe(200);
    const {convertedAmount} = expenseOf(service.world, '99') ?? {};
    const copy = {
        policyID: '00000000000000C0',
        adminsChatReportID: '9001',
        expenseChatReportID: '9002',
        policyName: 'Copy',
        parts: 'members',
    };
    expect(await send('ilse', 'DuplicatePolicy', {...copy, sourcePolicyID: HARBOR})).toBe(200);
    const reply = await clients.get('ilse')?.send('ChangeReportPolicy', {reportID, policyID: copy.policyID});
    expect(reply?.lodexData).toContainEqual({
        lodexMethod: 'merge',
        key: 'transactions_99',
        value: expect.objectContaining({convertedAmount}),
    });
    expect(convertedAmount).toEqual(expect.any(Number));
});

test('a report that moves to where nobody approves leaves its approver, also when somebody approves there later', async () => {
    const [chatReportID, reportID, policyID] = ['4100000000000001', '101', '00000000000000C1'];
    service.world.change((change) =>
        change.merge(`policy_${HARBOR}`, {approvalMode: 'BASIC', approver: 'tomas@harborandpine.studio', autoReporting: false}),
    );
    const expense = {transactionID: '102', merchant: 'Tram', amount: '400', currency: 'USD', created: '2026-03-04'};
    const own = {policyID, policyName: 'Own', adminsChatReportID: '9003', expenseChatReportID: '9004'};
    const approvals = (approvalMode: string) => ({policyID, value: JSON.stringify({approvalMode, approver: 'zofia@harborandpine.studio'})});
    expect([
        await send('zofia', 'RequestMoney', {...expense, chatReportID, moneyRequestReportID: reportID}),
        await send('zofia', 'SubmitReport', {reportID}),
        await send('zofia', 'CreateWorkspace', own),
        await send('zofia', 'SetWorkspaceApprovalMode', approvals('OPTIONAL')),
        await send('zofia', 'ChangeReportPolicy', {reportID, policyID}),
        await send('zofia', 'SetWorkspaceApprovalMode', approvals('BASIC')),
    ]).toEqual([200, 200, 200, 200, 200, 200]);
    const [zofia, tomas] = ['zofia', 'tomas'].map((name) => service.service.accounts.find(`${name}@harborandpine.studio`) ?? 0);
    expect([reportOf(service.world, reportID)?.managerID, service.world.canSee(tomas!, `report_${reportID}`)]).toEqual([zofia, false]);
});

test('whoever approves a report that goes on hears that it stays submitted: the client may not know of the next approver', async () => {
    const [chatReportID, reportID] = ['4100000000000001', '103'];
    const [ilse, tomas] = ['ilse@harborandpine.studio', 'tomas@harborandpine.studio'];
    const employeeList = {'zofia@harborandpine.studio': {submitsTo: ilse}, [ilse]: {forwardsTo: tomas}};
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {type: 'corporate', approvalMode: 'ADVANCED', employeeList}));
    const expense = {transactionID: '104', merchant: 'Tram', amount: '400', currency: 'USD', created: '2026-03-04'};
    await send('zofia', 'RequestMoney', {...expense, chatReportID, moneyRequestReportID: reportID});
    await send('zofia', 'SubmitReport', {reportID});
    const reply = await clients.get('ilse')?.send('ApproveMoneyRequest', {reportID, full: 'true'});
    const value = expect.objectContaining({stateNum: 1, statusNum: 1, managerID: service.service.accounts.find(tomas)});
    expect(reply?.lodexData).toContainEqual({lodexMethod: 'merge', key: `report_${reportID}`, value});
});
