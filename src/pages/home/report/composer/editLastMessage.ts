/*
 * Narrows a report's actions to those the user can edit, leaves out money requests, and starts
 * editing the last in sorted order.
 */
import {startEditingReportAction} from '@src/libs/actions/reports/ReportChatActions';
import {getSortedReportActions, isMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {canEditReportAction, getAllReportActions} from '@src/libs/reports/ReportUtils';

/** Opens the user's newest message for editing. Tells whether there is one. */
export function editLastMessage(reportID: string): boolean {
    const editable = Object.values(getAllReportActions(reportID)).filter(
        (action) => canEditReportAction(action) && !isMoneyRequestAction(action),
    );
    // For an empty list `at(-1)` gives undefined, so the caller gets false and no edit begins.
    const last = getSortedReportActions(editable).at(-1);
    if (!last) {
        return false;
    }
    startEditingReportAction(reportID, last);
    return true;
}
