import {mergeUpdate, setUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {findExpenseEntry, getMoneyRequestActionsReportID} from '@src/libs/expenses/findExpenseEntry';
import {isUnreported} from '@src/libs/expenses/TransactionUtils';
import {
    canUserPerformWriteAction,
    getReport,
    hasOutstandingChildRequest,
    isReportArchived,
    optimisticReportLastData,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getTrackExpenseActionableWhisper} from '../tracked/getDeleteTrackExpenseInformation';
import {getConcernedReports, getExpensesAfter} from './reports';
import type {BookedChange} from './reports';
import {setViolations} from './violations';

const {NEXT_STEP, REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

const DELETE_ERROR = 'iou.error.genericDeleteFailureMessage';

/** An entry that is being deleted: it says nothing any more, and shows struck through what it said. */
export function blankEntry({message}: ReportAction, fragment: {isDeletedParentAction?: boolean} = {}) {
    const emptied = {type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: '', text: '', isEdited: true, ...fragment};
    return {pendingAction: DELETE, previousMessage: message, message: [emptied], errors: null};
}

/** What the chat of a report says once that report has gone. */
export function getChatWithoutReport(
    chat: Report,
    {reportID, parentReportActionID = ''}: Report,
    isArchived = isReportArchived(chat.reportID),
) {
    return {
        ...optimisticReportLastData(chat.reportID, {[parentReportActionID]: null}, canUserPerformWriteAction(chat, isArchived)),
        hasOutstandingChildRequest: hasOutstandingChildRequest(chat, reportID),
        ...(chat.iouReportID === reportID && {iouReportID: null}),
    };
}

const forgetReport = (reportID: string) => [setUpdate(`${REPORT}${reportID}`, null), setUpdate(`${REPORT_ACTIONS}${reportID}`, null)];

/** Closes the offer to do something with a tracked expense that leaves the user's own chat. */
export function closeOffer(expense: Transaction): LodexData {
    const chatID = getMoneyRequestActionsReportID(expense);
    const offer = isUnreported(expense) ? getTrackExpenseActionableWhisper(expense.transactionID, chatID) : undefined;
    return offer ? optimisticMerge(`${REPORT_ACTIONS}${chatID}`, {[offer.reportActionID]: {originalMessage: {resolution: 'nothing'}}}) : {};
}

/** The expense and its entry are struck through at once; they and the thread go when the service agrees, so no open screen loses its records. */
export function removeExpense(expense: Transaction): LodexData {
    const placeID = getMoneyRequestActionsReportID(expense);
    const place = getReport(placeID);
    const entry = findExpenseEntry(expense);
    const entries = entry ? {[entry.reportActionID]: blankEntry(entry, {isDeletedParentAction: !!entry.childReportID})} : {};
    return joinUpdates(
        optimisticMerge(`${TRANSACTION}${expense.transactionID}`, {pendingAction: DELETE}, {error: entry ? undefined : DELETE_ERROR}),
        setViolations(expense.transactionID, null),
        closeOffer(expense),
        entry ? optimisticMerge(`${REPORT_ACTIONS}${placeID}`, entries, {error: DELETE_ERROR}) : {},
        place
            ? optimisticMerge(`${REPORT}${placeID}`, optimisticReportLastData(place.reportID, entries, canUserPerformWriteAction(place)))
            : {},
        {successData: entry?.childReportID ? forgetReport(entry.childReportID) : []},
    );
}

/** `error` stands at the report's card in its chat when the service refuses. */
export function removeReport(report: Report, error?: string): LodexData {
    const {reportID, parentReportID, parentReportActionID} = report;
    const chat = getReport(parentReportID);
    const previewKey = `${REPORT_ACTIONS}${parentReportID}` as const;
    return joinUpdates(
        optimisticMerge(`${REPORT}${reportID}`, {}, {pendingFields: ['preview'], mark: DELETE}),
        chat && parentReportActionID ? optimisticMerge(previewKey, {[parentReportActionID]: {pendingAction: DELETE}}, {error}) : {},
        chat ? optimisticMerge(`${REPORT}${chat.reportID}`, getChatWithoutReport(chat, report)) : {},
        {successData: [...forgetReport(reportID), mergeUpdate(`${NEXT_STEP}${reportID}`, null)]},
    );
}

/** A report goes with its last expense. Join this last, so that nothing is merged into the report after it has gone. */
export function removeEmptiedReports(changes: readonly BookedChange[]): LodexData {
    const reports = getConcernedReports(changes.filter(({after}) => !after));
    return joinUpdates(
        ...reports.flatMap((report) => (getExpensesAfter(report.reportID, changes).length === 0 ? removeReport(report) : [])),
    );
}
