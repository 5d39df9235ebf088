/*
 * Follows a chain of store reads, from the action to the report it names and on to that report's
 * chat; a link that is missing leaves the later ones undefined.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useLodex} from '@src/hooks/useLodex';
import {getOriginalMessage, isMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

const {REPORT} = LODEXKEYS.DARUZUZION;

/** The report that an expense's entry names, and the chat in which that report stands. */
export function useIOUAndChatReportFromAction(reportAction: ReportAction | undefined) {
    const reportID = isMoneyRequestAction(reportAction) ? getOriginalMessage(reportAction)?.IOUReportID : undefined;
    const [iouReport] = useLodex(reportID ? `${REPORT}${reportID}` : undefined);
    const [chatReport] = useLodex(iouReport?.chatReportID ? `${REPORT}${iouReport.chatReportID}` : undefined);
    // The archived flag is asked for the report that the action names, not for the chat.
    return {iouReport, chatReport, isChatIOUReportArchived: useReportIsArchived(reportID)};
}
