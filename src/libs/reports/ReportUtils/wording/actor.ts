/*
 * Picks the account to show over an entry by its action name: a preview takes an account of the
 * report it stands for, a submission prefers its admin, and every other kind has its actor.
 */
import CONST from '@src/constants/CONST';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {isPolicyExpenseChat} from '../kinds';

const {REPORT_PREVIEW, SUBMITTED, SUBMITTED_AND_CLOSED} = CONST.REPORT.ACTIONS.TYPE;

/** The account under whose name an entry is shown. For a report's preview that depends on where it stands. */
export function getReportActionActorAccountID(
    reportAction: ReportAction | undefined,
    iouReport: Report | undefined,
    report: Report | undefined,
    shouldUseOwner = false,
): number | null | undefined {
    switch (reportAction?.actionName) {
        case REPORT_PREVIEW:
            // The report's own field wins, and the copy on the entry steps in when it is missing:
            // ownerAccountID undefined and childOwnerAccountID 7 give 7.
            return isPolicyExpenseChat(report) || shouldUseOwner
                ? (iouReport?.ownerAccountID ?? reportAction.childOwnerAccountID)
                : (iouReport?.managerID ?? reportAction.childManagerAccountID);
        case SUBMITTED:
        case SUBMITTED_AND_CLOSED:
            return reportAction.adminAccountID ?? reportAction.actorAccountID;
        default:
            return reportAction?.actorAccountID;
    }
}
