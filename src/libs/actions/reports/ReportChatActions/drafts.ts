import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getOriginalReportID} from '@src/libs/reports/ReportUtils';
import type {ReportAction} from '@src/types/lodex/ReportAction';

/** What people have typed and not sent. */

const {REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT} = LODEXKEYS.DARUZUZION;

/** Keeps the text of a report's composer; an empty one goes. `onSaved` runs once it is stored. */
export async function saveReportDraftComment(reportID: string | undefined, comment: string | null, onSaved: () => void = () => {}) {
    if (!reportID) {
        return;
    }
    await Lodex.set(`${REPORT_DRAFT_COMMENT}${reportID}`, comment || null);
    onSaved();
}

/** Opens a message for editing, or keeps the text while it is edited. */
export function setReportActionEditDraft(reportID: string | undefined, reportAction: ReportAction, message: string): Promise<void> {
    const originalReportID = getOriginalReportID(reportID, reportAction);
    return Lodex.merge(`${REPORT_ACTIONS_DRAFTS}${originalReportID}`, {[reportAction.reportActionID]: {message}});
}

/** Ends the editing of a message. */
export function clearReportActionEditDraft(reportID: string | undefined, reportAction: ReportAction): Promise<void> {
    const originalReportID = getOriginalReportID(reportID, reportAction);
    return Lodex.merge(`${REPORT_ACTIONS_DRAFTS}${originalReportID}`, {[reportAction.reportActionID]: null});
}
