import ROUTES from '@src/constants/ROUTES';
import {isSelfDM} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {prepareToCleanUpMoneyRequest} from './prepareToCleanUpMoneyRequest';

/** Where the user goes when what is on screen goes with an expense: to the chat if the report goes, else from the thread to the report. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getNavigationUrlOnMoneyRequestDelete(
    transactionID: string | undefined,
    reportAction: ReportAction,
    iouReport: Report | undefined,
    chatReport: Report | undefined,
    isChatIOUReportArchived?: boolean,
    isSingleTransactionView = false,
) {
    if (!transactionID || !iouReport) {
        return undefined;
    }
    const plan = prepareToCleanUpMoneyRequest(transactionID, reportAction, iouReport, chatReport, isChatIOUReportArchived);
    const chatID = iouReport.chatReportID ?? iouReport.parentReportID;
    if (plan.shouldDeleteIOUReport && chatID) {
        return ROUTES.REPORT_WITH_ID.getRoute(chatID);
    }
    return isSingleTransactionView && plan.shouldDeleteTransactionThread ? ROUTES.REPORT_WITH_ID.getRoute(iouReport.reportID) : undefined;
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getNavigationUrlAfterTrackExpenseDelete(
    chatReportID: string | undefined,
    chatReport: Report | undefined,
    transactionID: string | undefined,
    reportAction: ReportAction,
    iouReport: Report | undefined,
    chatIOUReport: Report | undefined,
    isSingleTransactionView = false,
    isChatIOUReportArchived?: boolean,
) {
    if (!chatReportID || !transactionID) {
        return undefined;
    }
    if (!isSelfDM(chatReport)) {
        return getNavigationUrlOnMoneyRequestDelete(
            transactionID,
            reportAction,
            iouReport,
            chatIOUReport,
            isChatIOUReportArchived,
            isSingleTransactionView,
        );
    }
    return isSingleTransactionView && reportAction.childReportID ? ROUTES.REPORT_WITH_ID.getRoute(chatReportID) : undefined;
}
