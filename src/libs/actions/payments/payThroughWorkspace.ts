import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {changeReportWorkspace} from '@src/libs/actions/reports/changeReportWorkspace';
import {createWorkspace} from '@src/libs/actions/workspaces/create';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {openBusinessBankAccountSetup} from './businessBankAccount';

/** A debt between two people that a business is to pay becomes a report of its workspace, a new one if need be. That needs a bank account. */
export async function payThroughWorkspace(iouReport: Report, chosenPolicy?: Policy) {
    const policy =
        chosenPolicy ?? (await Lodex.get(`${LODEXKEYS.DARUZUZION.POLICY}${createWorkspace({currency: iouReport.currency}).policyID}`));
    if (!policy) {
        return;
    }
    changeReportWorkspace(iouReport, policy);
    const report = ROUTES.REPORT_WITH_ID.getRoute(iouReport.reportID);
    Navigation.navigate(report);
    if (!policy.achAccount?.bankAccountID) {
        openBusinessBankAccountSetup(policy.id, report);
    }
}
