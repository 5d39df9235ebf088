import {notifyNewAction} from '@src/libs/actions/reports/ReportChatActions';
import {announceDone} from '@src/libs/platform/announce';
import {playSound, SOUNDS} from '@src/libs/platform/Sound';
import {getCurrentUserAccountID, isMoneyRequestReport} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {dismissModalAndOpenReportInInboxTab} from '../dismissModalAndOpenReportInInboxTab';
import {removeDraftTransactions} from '../TransactionDraftActions';
import type {FlowEnd} from './types';

/** Who added an expense from within its report stays there; everybody else sees the chat. */
export function getReportToShow(begunIn: Report | undefined, chatReport: Report, iouReport: Report | undefined): string {
    return isMoneyRequestReport(begunIn) && iouReport ? iouReport.reportID : chatReport.reportID;
}

/** Closes the flow that has made an expense in a report, and shows `shownReportID` if there is one. */
export function endFlow(reportID: string, shownReportID: string | undefined, {shouldHandleNavigation = true, backToReport}: FlowEnd = {}) {
    if (shouldHandleNavigation) {
        void playSound(SOUNDS.DONE);
        announceDone();
        dismissModalAndOpenReportInInboxTab(backToReport ?? shownReportID);
        // The confirmation is drawn from the drafts until it has gone.
        queueMicrotask(() => void removeDraftTransactions());
    }
    notifyNewAction(reportID, getCurrentUserAccountID());
}
