/*
 * Builds the store updates that take a tracked expense out of a chat, for a deletion as well as
 * for a move, and finds the whisper that belongs to such an expense. Separate helpers cover the
 * transaction and its thread, and the main function joins their lists with those for the chat's
 * actions, the violations and the chat's last message data. Nothing is written here: the caller
 * gets the lists and applies them. The values for undoing are read from the store while the lists
 * are built, so they must be built before any of them is applied.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import {getOriginalMessage, isActionableTrackExpense} from '@src/libs/reports/ReportActionsUtils';
import {
    canUserPerformWriteAction,
    getAllReportActions,
    getCurrentUserAccountID,
    getReport,
    getReportActionByID,
    optimisticReportLastData,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';

const {REPORT, REPORT_ACTIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** The offer to do something with a tracked expense. */
export function getTrackExpenseActionableWhisper(transactionID: string | undefined, chatReportID: string | undefined) {
    return Object.values(getAllReportActions(chatReportID))
        .filter(isActionableTrackExpense)
        .find((whisper) => getOriginalMessage(whisper)?.transactionID === transactionID);
}

/** The thread is closed and hidden first, so that a screen which shows it can leave before it goes. */
function removeThread(threadID: string): LodexData {
    const [key, entriesKey] = [`${REPORT}${threadID}`, `${REPORT_ACTIONS}${threadID}`] as const;
    const thread = getReport(threadID);
    const closed = {
        reportID: null,
        stateNum: CONST.REPORT.STATE_NUM.APPROVED,
        statusNum: CONST.REPORT.STATUS_NUM.CLOSED,
        participants: {
            [getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID]: {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN},
        },
    };
    // Failure writes both records back whole instead of merging, because closing overwrites
    // several fields of the report and the entries are set to null. A record that was not in the
    // store goes back as null.
    return {
        optimisticData: [mergeUpdate(key, closed), setUpdate(entriesKey, null)],
        successData: [mergeUpdate(key, null)],
        failureData: [setUpdate(key, thread ?? null), setUpdate(entriesKey, Lodex.getCached(entriesKey) ?? null)],
    };
}

/**
 * There are three outcomes. If the ID is kept, the transaction is only marked as pending deletion,
 * whatever shouldDeleteFromStore says. If the ID goes and the store is to be cleared, the
 * transaction is set to null and its present value is kept for a failure. Otherwise nothing is
 * changed, which is the path of a move, since the moved expense lives on under the same ID.
 */
function removeExpense(transactionID: string, shouldDeleteFromStore: boolean, shouldRemoveID: boolean): LodexData {
    const key = `${TRANSACTION}${transactionID}` as const;
    if (!shouldRemoveID) {
        return {optimisticData: [mergeUpdate(key, {pendingAction: DELETE})], failureData: [mergeUpdate(key, {pendingAction: null})]};
    }
    return shouldDeleteFromStore
        ? {optimisticData: [setUpdate(key, null)], failureData: [setUpdate(key, getTransaction(transactionID) ?? null)]}
        : {};
}

/** Takes a tracked expense out of the user's own chat, because it is deleted or moves elsewhere. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getDeleteTrackExpenseInformation(
    chatReportID: string,
    transactionID: string,
    reportAction: ReportAction,
    isChatReportArchived = false,
    shouldDeleteTransactionFromStore = true,
    isMovingTransaction = false,
    whisperActionID = '',
    resolution = '',
    shouldRemoveIOUTransactionID = true,
) {
    const {reportActionID, childReportID, childVisibleActionCount, message} = reportAction;
    const chatReport = getReport(chatReportID);
    // For a deletion, a thread with 3 visible replies keeps its parent as an emptied entry with a
    // pending update, and the thread stays. With 0 replies the entry is pending deletion and the
    // thread is removed too. A move counts as having no thread here, so the thread survives to go
    // along with the expense.
    const hasOwnThread = !isMovingTransaction && !!childReportID;
    const isDeletedParentAction = hasOwnThread && !!childVisibleActionCount;
    const shouldDeleteTransactionThread = hasOwnThread && !isDeletedParentAction;
    // The text is blanked at once, while previousMessage holds the old one until the success data
    // clears it. The whisper gets its resolution only if an ID is given and the chat has that
    // action; otherwise the spread adds nothing.
    const entries = {
        [reportActionID]: {
            pendingAction: isDeletedParentAction ? UPDATE : DELETE,
            previousMessage: message,
            message: [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: '', text: '', isEdited: true, isDeletedParentAction}],
            originalMessage: {IOUTransactionID: shouldRemoveIOUTransactionID ? null : transactionID},
            errors: null,
        },
        ...(whisperActionID && getReportActionByID(chatReportID, whisperActionID) && {[whisperActionID]: {originalMessage: {resolution}}}),
    };
    const entriesKey = `${REPORT_ACTIONS}${chatReportID}` as const;
    const violationsKey = `${TRANSACTION_VIOLATIONS}${transactionID}` as const;
    // A chat that is not in the store counts as writable.
    const canWrite = !chatReport || canUserPerformWriteAction(chatReport, isChatReportArchived);
    // The success data written out for the entries replaces whatever optimisticMerge returns under
    // that name, because it follows the spread. The error for a failure is a list of its own,
    // placed after the entries' updates.
    const {
        optimisticData = [],
        successData = [],
        failureData = [],
    } = joinUpdates(
        removeExpense(transactionID, shouldDeleteTransactionFromStore, shouldRemoveIOUTransactionID),
        {optimisticData: [setUpdate(violationsKey, null)], failureData: [setUpdate(violationsKey, Lodex.getCached(violationsKey) ?? null)]},
        shouldDeleteTransactionThread ? removeThread(childReportID) : {},
        {
            ...optimisticMerge(entriesKey, entries),
            successData: [mergeUpdate(entriesKey, {[reportActionID]: {pendingAction: null, errors: null, previousMessage: null}})],
        },
        {
            failureData: [
                mergeUpdate(entriesKey, {[reportActionID]: {errors: errorWithTranslationKey('iou.error.genericDeleteFailureMessage')}}),
            ],
        },
        optimisticMerge(`${REPORT}${chatReportID}`, optimisticReportLastData(chatReportID, entries, canWrite)),
    );
    return {
        parameters: {transactionID, reportActionID},
        optimisticData,
        successData,
        failureData,
        shouldDeleteTransactionThread,
        chatReport,
    };
}
