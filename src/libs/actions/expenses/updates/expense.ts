import {isEqual, isPlainObject} from 'es-toolkit';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PlainTranslationPath} from '@src/languages/types';
import {getReadTimeAfterStep, getReport} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {OptimisticMergeOptions} from '@src/libs/server/API/optimistic';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

export const EDIT_ERROR = 'iou.error.genericEditFailureMessage';

/** The merge that turns one record into the other, with null for what has gone. */
function getDifference(before: object, after: object): Record<string, unknown> {
    const difference: Record<string, unknown> = {};
    for (const field of new Set([...Object.keys(before), ...Object.keys(after)])) {
        const [old, value]: unknown[] = [Reflect.get(before, field), Reflect.get(after, field)];
        if (!isEqual(old ?? null, value ?? null)) {
            difference[field] = isPlainObject(old) && isPlainObject(value) ? getDifference(old, value) : (value ?? null);
        }
    }
    return difference;
}

/** Writes only what differs, so that a refusal leaves alone what other changes have done to the expense meanwhile. */
export function changeExpense(before: Transaction, after: Transaction, options?: OptimisticMergeOptions): LodexData {
    return optimisticMerge(
        `${TRANSACTION}${before.transactionID}`,
        getDifference(before, {...after, pendingFields: before.pendingFields}),
        options,
    );
}

/** The newest entry of a report or thread. Refused, it stays with the error if there is one. */
export function addSystemEntry(reportID: string | undefined, entry: ReportAction, error?: PlainTranslationPath): LodexData {
    const report = getReport(reportID);
    if (!reportID || !report) {
        return {};
    }
    const {reportActionID, actorAccountID, created} = entry;
    return joinUpdates(
        optimisticMerge(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: entry}, {error}),
        optimisticMerge(`${REPORT}${reportID}`, {
            lastActorAccountID: actorAccountID,
            lastVisibleActionCreated: created,
            ...getReadTimeAfterStep(report, entry),
        }),
    );
}
