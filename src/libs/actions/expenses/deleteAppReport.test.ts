// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import {openReport} from '@src/libs/actions/reports/ReportChatActions';
import {getReportTransactions, getTransaction} from '@src/libs/expenses/TransactionUtils';
import {canDeleteMoneyRequestReport, getAllReportActions, getReport} from '@src/libs/reports/ReportUtils';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, switchPerson, untilAnswered} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {deleteAppReport} from './deleteAppReport';
import {retractReport, submitReport} from './workflow';

const [OFFICE_MOVE, OF_JONAS, INVOICE] = ['4200000000000002', '4200000000000100', '4200000000000203'];
const BILLED = `${INVOICE}01`;

beforeAll(async () => (await startSignedInClient()).stop);

testWholeActions([
    {
        name: 'deleting a report of several expenses',
        run: () => deleteAppReport(OFFICE_MOVE),
        // Out of the report, the expense stays with its owner under report ID '0', and its amount
        // is positive there, while an expense report holds amounts as negative.
        shows: () => expect(getTransaction(`${OFFICE_MOVE}03`)).toMatchObject({reportID: '0', amount: 13200}),
        accepted: () => expect(getReport(OFFICE_MOVE)).toBeUndefined(),
    },
    {
        name: 'deleting an invoice, which leaves its sender no expense',
        run: () => deleteAppReport(INVOICE),
        // An invoice takes the other path, through `deleteTransactions`, so the billed expense has
        // to be gone along with it.
        accepted: () => expect([getReport(INVOICE), getTransaction(BILLED)]).toEqual([undefined, undefined]),
    },
]);

test('a report is still its submitter’s to delete while somebody stands in for the first approver', async () => {
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    await tomas.send('SetVacationDelegate', {vacationDelegateEmail: loginOf('priya'), overridePolicyDiffWarning: 'true'});
    await switchPerson('jonas');
    retractReport(getReport(OF_JONAS));
    await untilAnswered();
    submitReport(getReport(OF_JONAS));
    openReport(OF_JONAS);
    await untilAnswered();
    const [report, expenses] = [getReport(OF_JONAS), getReportTransactions(OF_JONAS)];
    expect(report?.managerID).toBe(getService().service.accounts.find(loginOf('priya')));
    expect(canDeleteMoneyRequestReport(report, expenses, Object.values(getAllReportActions(OF_JONAS)), getPolicy(report?.policyID))).toBe(
        true,
    );
    deleteAppReport(OF_JONAS);
    await untilAnswered();
    // Looks in the service's world, as the client's store alone wouldn't show that the deletion
    // was accepted.
    expect(getService().world.report(OF_JONAS)).toBeUndefined();
});
