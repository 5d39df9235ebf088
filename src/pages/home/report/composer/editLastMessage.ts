import {setReportActionEditDraft} from '@src/libs/actions/ReportChatActions';
import {Parser} from '@src/libs/Parser';
import {getReportActionHtml, getSortedReportActions, isMoneyRequestAction} from '@src/libs/ReportActionsUtils';
import {canEditReportAction, getAllReportActions} from '@src/libs/ReportUtils';

/** Opens the user's newest message for editing. Tells whether there is one. */
export function editLastMessage(reportID: string): boolean {
    const editable = Object.values(getAllReportActions(reportID)).filter(
        (action) => canEditReportAction(action) && !isMoneyRequestAction(action),
    );
    const last = getSortedReportActions(editable).at(-1);
    if (!last) {
        return false;
    }
    void setReportActionEditDraft(reportID, last, Parser.htmlToMarkdown(getReportActionHtml(last)));
    return true;
}
