import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import type {LodexUpdate} from '@lodex/types';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {setDraftValues} from '@src/libs/actions/interface/FormActions';
import {Parser} from '@src/libs/text/Parser';
import {getLinkedTransactionID, isReportPreviewAction} from '@src/libs/reports/ReportActionsUtils';
import {
    getAllReportActions,
    getOriginalReportID,
    getParentReportAction,
    getReport,
    getReportMetadata,
    isTaskReport,
} from '@src/libs/reports/ReportUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {deleteReport} from './deleteReport';
import {moveDraftComment, moveUnsentComments} from './messages/drafts';
import {keepUnsentComments} from './start';

const {REPORT, REPORT_ACTIONS, REPORT_METADATA, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Where the search for the same errors came from, so that it does not turn back. Without it, it goes both ways. */
type Direction = 'parent' | 'child';

/** Forgets a chat that could not be created. What a room was called and is for stands in the form again, for the next try. */
export function removeFailedChat(reportID: string) {
    const {errorFields, reportName, description} = getReport(reportID) ?? {};
    // Another room that was begun meanwhile, in another window, keeps its texts
    if (errorFields?.addWorkspaceRoom && !Lodex.getCached(LODEXKEYS.FORMS.NEW_ROOM_FORM_DRAFT)) {
        void setDraftValues(LODEXKEYS.FORMS.NEW_ROOM_FORM, {
            roomName: reportName,
            reportDescription: Parser.htmlToMarkdown(description ?? ''),
        });
    }
    keepUnsentComments([`${REPORT}${reportID}`]);
    deleteReport(reportID, true);
}

/** Forgets an entry that never reached the service, with all that was made for it. */
function removeUnsentAction(reportID: string, reportAction: ReportAction) {
    const {reportActionID, childReportID} = reportAction;
    const transactionID = getLinkedTransactionID(reportAction);
    if (childReportID) {
        moveUnsentComments(childReportID, reportID);
        moveDraftComment(childReportID, reportID);
    }
    if (isTaskReport(childReportID)) {
        deleteReport(childReportID);
    }
    const updates: LodexUpdate[] = [mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: null})];
    if (transactionID) {
        updates.push(setUpdate(`${TRANSACTION}${transactionID}`, null));
    }
    if (childReportID) {
        updates.push(...[REPORT, REPORT_ACTIONS, REPORT_METADATA].map((family) => setUpdate(`${family}${childReportID}`, null)));
    }
    void Lodex.update(updates);
}

/**
 * A report that never reached the service goes with its preview. Where that has gone before, since its chat is closed to the user by now, the
 * report goes with the last entry that was refused.
 */
function removeStrandedReport(reportID: string, lastEntryID: string) {
    const report = getReport(reportID);
    const hasOthers = Object.values(getAllReportActions(reportID)).some(
        ({reportActionID, errors}) => reportActionID !== lastEntryID && !isEmptyObject(errors),
    );
    if (report?.parentReportID && !getReport(report.parentReportID) && getReportMetadata(reportID)?.isOptimisticReport && !hasOthers) {
        removeFailedChat(reportID);
    }
}

/** The errors of another expense that was refused with the same report: it would go with that, unseen. */
function findErrorsWithin(preview: ReportAction, cleared: readonly string[]): ReportAction['errors'] {
    const entries = isReportPreviewAction(preview) ? Object.values(getAllReportActions(preview.childReportID)) : [];
    return entries.find(({errors}) => !isEmptyObject(errors) && !Object.keys(errors ?? {}).some((key) => cleared.includes(key)))?.errors;
}

function clearErrors(reportID: string | undefined, reportAction: ReportAction, keys: readonly string[] | undefined) {
    const originalReportID = getOriginalReportID(reportID, reportAction);
    if (!originalReportID) {
        return;
    }
    const cleared = keys ?? Object.keys(reportAction.errors ?? {});
    const others = findErrorsWithin(reportAction, cleared);
    if (others) {
        const errors = {...Object.fromEntries(cleared.map((key) => [key, null])), ...others};
        void Lodex.merge(`${REPORT_ACTIONS}${originalReportID}`, {[reportAction.reportActionID]: {errors}});
        return;
    }
    if (reportAction.pendingAction === 'add' || reportAction.isOptimisticAction) {
        removeUnsentAction(originalReportID, reportAction);
        removeStrandedReport(originalReportID, reportAction.reportActionID);
        return;
    }
    const errors = keys && Object.fromEntries(keys.map((key) => [key, null]));
    void Lodex.merge(`${REPORT_ACTIONS}${originalReportID}`, {[reportAction.reportActionID]: {errors: errors ?? null}});
}

/**
 * Takes the errors of an entry away, and the same ones from the messages above it and the threads below. An entry that never reached
 * the service goes altogether.
 */
export function clearAllRelatedReportActionErrors(
    reportID: string | undefined,
    reportAction: ReportAction | null | undefined,
    direction?: Direction,
    keys?: readonly string[],
    seen = new Set<string>(),
) {
    const errorKeys = keys ?? Object.keys(reportAction?.errors ?? {});
    if (!reportID || !reportAction || errorKeys.length === 0 || seen.has(reportAction.reportActionID)) {
        return;
    }
    seen.add(reportAction.reportActionID);
    const report = getReport(reportID);
    const clearSharedErrors = (otherReportID: string | undefined, other: ReportAction | undefined, otherDirection: Direction) => {
        const shared = Object.keys(other?.errors ?? {}).filter((key) => errorKeys.includes(key));
        clearAllRelatedReportActionErrors(otherReportID, other, otherDirection, shared, seen);
    };
    // From below upwards, since an entry that never arrived takes its thread along.
    if (direction !== 'child') {
        for (const action of Object.values(getAllReportActions(reportAction.childReportID))) {
            clearSharedErrors(reportAction.childReportID, action, 'parent');
        }
    }
    clearErrors(reportID, reportAction, keys);
    if (direction !== 'parent') {
        clearSharedErrors(report?.parentReportID, getParentReportAction(report), 'child');
    }
}
