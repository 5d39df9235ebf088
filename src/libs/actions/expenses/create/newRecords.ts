import {mergeUpdate, setUpdate} from '@lodex';
import type {ChangeOf} from '@lodex';
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getOriginalMessage, getReportActionText, isMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getReadTimeAfterStep} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

/**
 * The lists of the records that come with a new expense. Refused with `errors`, they stay for the user to see; since they share the
 * errors, dismissing them on one takes all away. Without `errors` they go at once.
 */

const {REPORT, REPORT_ACTIONS, REPORT_METADATA, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

export function addEntry(reportID: string, entry: ReportAction, errors?: Errors): LodexData {
    const write = (change: ChangeOf<ReportAction> | null) => [
        mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[entry.reportActionID]: change}),
    ];
    return {
        optimisticData: write(entry),
        successData: write({pendingAction: null, errors: null, isOptimisticAction: null}),
        failureData: write(errors ? {pendingAction: ADD, errors} : null),
    };
}

const getKind = (entry: ReportAction) => [entry.actionName, isMoneyRequestAction(entry) && getOriginalMessage(entry)?.type].join();

/** A new try takes away the entries that the same step has left when it was refused. */
export function forgetRefusedEntries(reportID: string | undefined, entry: ReportAction): LodexData {
    const refused = Object.values(getAllReportActions(reportID)).filter(
        (other) => other.pendingAction === ADD && !isEmptyObject(other.errors) && getKind(other) === getKind(entry),
    );
    return refused.length > 0
        ? {
              optimisticData: [
                  mergeUpdate(
                      `${REPORT_ACTIONS}${reportID}`,
                      Object.fromEntries(refused.map(({reportActionID}) => [reportActionID, null])),
                  ),
              ],
          }
        : {};
}

/** The report is set, not merged, so that the next expense of the same turn finds it. */
export function addReport(report: Report, createdEntry: ReportAction, errors?: Errors): LodexData {
    const {reportID} = report;
    const [key, entriesKey, metadataKey] = [
        `${REPORT}${reportID}`,
        `${REPORT_ACTIONS}${reportID}`,
        `${REPORT_METADATA}${reportID}`,
    ] as const;
    const answered = [
        mergeUpdate(key, {pendingFields: {createChat: null, createReport: null}}),
        mergeUpdate(entriesKey, {[createdEntry.reportActionID]: {pendingAction: null}}),
    ];
    return {
        optimisticData: [
            setUpdate(key, {...report, pendingFields: {createChat: ADD, ...report.pendingFields}}),
            mergeUpdate(entriesKey, {[createdEntry.reportActionID]: createdEntry}),
            mergeUpdate(metadataKey, {isOptimisticReport: true, hasOnceLoadedReportActions: true}),
        ],
        successData: [...answered, mergeUpdate(metadataKey, {isOptimisticReport: false})],
        failureData: errors ? answered : [setUpdate(key, null), setUpdate(entriesKey, null), setUpdate(metadataKey, null)],
    };
}

/** Changes plain fields of a report that the store may not show as `before` yet, because it was changed in the same turn. */
export function changeReport(before: Report, changes: Partial<Report>): LodexData {
    const key = `${REPORT}${before.reportID}` as const;
    const old = Object.fromEntries(Object.keys(changes).map((field) => [field, Reflect.get(before, field) ?? null]));
    return {optimisticData: [mergeUpdate(key, changes)], failureData: [mergeUpdate(key, old)]};
}

/** What the inbox shows of a report whose newest entry the user has just made. One that comes with that entry is not given. */
export function getNewestEntryFields(report: Report | undefined, entry: ReportAction): Partial<Report> {
    const text = getReportActionText(entry);
    return {
        lastMessageText: text,
        lastMessageHtml: escapeText(text),
        lastActorAccountID: entry.actorAccountID,
        lastVisibleActionCreated: entry.created,
        ...getReadTimeAfterStep(report, entry),
    };
}

/** An entry that the inbox shows as the newest of its report. */
export const addNewestEntry = (report: Report, entry: ReportAction, errors?: Errors) =>
    joinUpdates(addEntry(report.reportID, entry, errors), changeReport(report, getNewestEntryFields(report, entry)));

/** A receipt that did not arrive stands in the place of the error's text, so that the user can still save it. */
function getExpenseErrors({receipt}: Transaction, errors: Errors): Transaction['errors'] {
    const receiptError = receipt?.source && {error: CONST.IOU.RECEIPT_ERROR, source: receipt.source, filename: receipt.filename ?? ''};
    return Object.fromEntries(Object.entries(errors).map(([time, text]) => [time, receiptError || (text ?? '')]));
}

/** `before` is the expense whose place the new one takes. */
export function addExpense(transaction: Transaction, errors?: Errors, before?: Transaction): LodexData {
    const key = `${TRANSACTION}${transaction.transactionID}` as const;
    const pendingFields = Object.fromEntries(Object.keys(transaction.pendingFields ?? {}).map((field) => [field, null]));
    const cleared = transaction.pendingFields ? {pendingFields} : {};
    return {
        optimisticData: [setUpdate(key, transaction)],
        successData: [mergeUpdate(key, {pendingAction: null, ...cleared})],
        failureData: [
            errors
                ? mergeUpdate(key, {pendingAction: ADD, errors: getExpenseErrors(transaction, errors), ...cleared})
                : setUpdate(key, before ?? null),
        ],
    };
}

/** A thread without a first entry exists already, and only comes to hang from another entry. */
export function addThread(thread: Report | undefined, createdEntry: ReportAction | undefined, errors?: Errors): LodexData {
    if (!thread || createdEntry) {
        return thread && createdEntry ? addReport(thread, createdEntry, errors) : {};
    }
    const {reportID, parentReportID, parentReportActionID, policyID} = thread;
    return optimisticMerge(`${REPORT}${reportID}`, {reportID, parentReportID, parentReportActionID, policyID});
}

/** Joins the lists of a new place with those of what is put into it: the place comes first, and on refusal goes last. */
export function within(place: LodexData, contents: LodexData): LodexData {
    const {failureData, ...coming} = place;
    return joinUpdates(coming, contents, {failureData});
}
