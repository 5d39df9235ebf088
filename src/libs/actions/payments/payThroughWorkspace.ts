import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {changeReportWorkspace} from '@src/libs/actions/reports/changeReportWorkspace';
import {payMoneyRequest} from '@src/libs/actions/expenses/pay';
import {createWorkspace} from '@src/libs/actions/workspaces/create';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReport, hasHeldExpenses, isExpenseReport} from '@src/libs/reports/ReportUtils';
import {waitForWrites} from '@src/libs/server/API';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {openBusinessBankAccountSetup} from './businessBankAccount';

/**
 * A debt between two people that a business is to pay becomes a report of its workspace, a new one if need be. That needs a bank account;
 * without one, or with expenses on hold, the user goes on there.
 */
export async function payThroughWorkspace(iouReport: Report, chosenPolicy?: Policy) {
    const policy =
        chosenPolicy ?? (await Lodex.get(`${LODEXKEYS.DARUZUZION.POLICY}${createWorkspace({currency: iouReport.currency}).policyID}`));
    if (!policy) {
        return;
    }
    changeReportWorkspace(iouReport, policy, true);
    const report = ROUTES.REPORT_WITH_ID.getRoute(iouReport.reportID);
    Navigation.navigate(report);
    if (!policy.achAccount?.bankAccountID) {
        openBusinessBankAccountSetup(policy.id, report);
        return;
    }
    // It must have reached the workspace before that pays it
    await waitForWrites(WRITE_COMMANDS.PAY_MONEY_REQUEST);
    const moved = getReport(iouReport.reportID);
    if (moved && isExpenseReport(moved) && !hasHeldExpenses(moved.reportID)) {
        payMoneyRequest(CONST.IOU.PAYMENT_TYPE.VBBA, moved);
    }
}
