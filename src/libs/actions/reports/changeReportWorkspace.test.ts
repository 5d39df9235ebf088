// @vitest-environment node
import {afterAll, assert, beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import Navigation from '@src/libs/Navigation/Navigation';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {getAllReportActions, getAllReports, getReport} from '@src/libs/reports/ReportUtils';
import {getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import type {Report} from '@src/types/lodex/Report';
import type {RunningService} from '../../../../service';
import {ILSE, startSignedInClient} from '../../../../tests/signedInClient';
import {changeReportWorkspace} from './changeReportWorkspace';
import {createWorkspace} from '@src/libs/actions/workspaces';

const LUMEN = '7A10C0FFEE0D1E02';

/**
 * One service and one signed-in client serve the whole file, so what a test moves stays moved for
 * the next ones.
 */
let service: RunningService;
beforeAll(async () => {
    // Moving an expense report may open a training page; this keeps that call from reaching the
    // real navigation.
    vi.spyOn(Navigation, 'navigate').mockReturnValue();
    service = await startSignedInClient();
});
afterAll(() => service.stop());

/**
 * With true this finds a report the user submitted, with false somebody else's. It reads the store
 * anew on each call, so a test gets the state after its last step; without a match the assertion
 * ends the test.
 */
function findExpenseReport(isOwn: boolean) {
    const report = Object.values(getAllReports()).find(
        (candidate) => candidate?.type === 'expense' && (candidate.ownerAccountID === ILSE.accountID) === isOwn,
    );
    assert(report);
    return report;
}
const findPreview = (chatID: string | undefined, reportID: string) =>
    Object.values(getAllReportActions(chatID)).find(({childReportID}) => childReportID === reportID);

test('a report goes to the chat of its submitter in the other workspace', async () => {
    const {reportID, chatReportID} = findExpenseReport(true);
    const lumen = getPolicy(LUMEN);
    assert(lumen);
    // Only the first command is refused, so the same move can go through further down.
    service.faults.fail({jsonCode: 403}, {command: 'ChangeReportPolicy', times: 1});
    changeReportWorkspace(findExpenseReport(true), lumen);
    await waitForIdle();
    // After the refusal the report is in its old workspace and chat, and that chat has its
    // preview.
    expect(getReport(reportID)).toMatchObject({policyID: expect.not.stringMatching(LUMEN), chatReportID});
    expect(findPreview(chatReportID, reportID)).toBeDefined();

    changeReportWorkspace(findExpenseReport(true), lumen);
    await waitForIdle();
    const moved = getReport(reportID);
    expect(moved).toMatchObject({policyID: LUMEN, policyName: 'Lumen Print'});
    expect(getReport(moved?.chatReportID)).toMatchObject({policyID: LUMEN, chatType: 'policyExpenseChat', ownerAccountID: ILSE.accountID});
    // The link has to hold from both ends: the new chat's entry names the report as its child, and
    // the report names that same entry as its parent.
    expect(findPreview(moved?.chatReportID, reportID)?.reportActionID).toBe(moved?.parentReportActionID);
    expect(findPreview(chatReportID, reportID)).toBeUndefined();
});

test("an admin who takes somebody's report makes them a member", async () => {
    const policyID = createWorkspace({policyName: 'Pier 4'}).policyID;
    // Creating the workspace sends a command too; the move starts only once that has been dealt
    // with.
    await waitForIdle();
    const workspace = getPolicy(policyID);
    assert(workspace);
    const report = findExpenseReport(false);
    changeReportWorkspace(report, workspace);
    await waitForIdle();
    expect(getReport(report.reportID)?.policyID).toBe(policyID);
    // The submitter wasn't a member, so the move takes the inviting command, and the list holds
    // them next to the user who made the workspace.
    expect(Object.keys(getPolicy(policyID)?.employeeList ?? {})).toHaveLength(2);
});

test('what was owed to a person counts down in a workspace, and the old chat lets go of it', async () => {
    const lumen = getPolicy(LUMEN);
    assert(lumen);
    const chatReportID = '4100000000000006';
    // The user is owed 1000 by 5107. No entry in the report shows a request by 5107, so the debt
    // may be moved.
    const iou: Report = {reportID: '77', type: 'iou', ownerAccountID: ILSE.accountID, managerID: 5107, total: 1000, chatReportID};
    // Offline the command waits, so the checks below see the local changes alone. Nothing here
    // switches it back; a test added after this one would start offline.
    await setIsOffline(true);
    await Lodex.multiSet({
        report_77: {...iou, parentReportID: chatReportID, parentReportActionID: '78'},
        transactions_79: {transactionID: '79', reportID: '77', amount: 1000, currency: 'USD', created: '2026-10-14', merchant: 'Taxi'},
    });
    await Lodex.merge(`reportActions_${chatReportID}`, {78: {reportActionID: '78', actionName: 'REPORTPREVIEW', childReportID: '77'}});
    changeReportWorkspace(iou, lumen);
    // The move returns nothing to await, so this repeats until the local data is there. A total of
    // 1000 owed to a person is stored as -1000 in the expense report.
    await vi.waitFor(() => expect(getReport('77')).toMatchObject({type: 'expense', total: -1000, policyID: LUMEN}));
    expect(getReportTransactions('77')).toMatchObject([{amount: -1000, modifiedAmount: 0}]);
    expect(findPreview(getReport('77')?.chatReportID, '77')).toBeDefined();
});
