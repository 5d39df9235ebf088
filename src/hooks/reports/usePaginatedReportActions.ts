import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getContinuousChain} from '@src/libs/server/Pagination/pages';
import {getSortedReportActionsForDisplay} from '@src/libs/reports/ReportActionsUtils';
import {canUserPerformWriteAction} from '@src/libs/reports/ReportUtils';
import type {Pages, ReportAction} from '@src/types/lodex/reports/ReportAction';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useRule} from '@src/hooks/useRule';

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_PAGES} = LODEXKEYS.DARUZUZION;
const NO_PAGES: Pages = [];

const getID = ({reportActionID}: ReportAction) => reportActionID;

/**
 * The entries of a report, newest first, as far as they are known without a gap: around the newest one, or around the one that
 * a link leads to. Hidden entries are among them, since pages are counted with them.
 */
export function usePaginatedReportActions(reportID: string | undefined, reportActionID?: string) {
    const [report] = useLodex(reportID ? `${REPORT}${reportID}` : undefined);
    const isArchived = useReportIsArchived(reportID);
    const consult = useRule();
    const canWrite = consult(() => canUserPerformWriteAction(report, isArchived));
    const [actions] = useLodex(reportID ? `${REPORT_ACTIONS}${reportID}` : undefined, {canEvict: false});
    const [pages = NO_PAGES] = useLodex(reportID ? `${REPORT_ACTIONS_PAGES}${reportID}` : undefined);

    const sortedAllReportActions = consult(() => getSortedReportActionsForDisplay(actions, canWrite, true));
    const {data, hasNextPage, hasPreviousPage} = getContinuousChain(sortedAllReportActions, pages, getID, reportActionID);
    return {
        report,
        reportActions: data,
        linkedAction: reportActionID ? sortedAllReportActions.find((action) => action.reportActionID === reportActionID) : undefined,
        sortedAllReportActions,
        hasOlderActions: data.length > 0 && hasNextPage,
        hasNewerActions: data.length > 0 && hasPreviousPage,
    };
}
