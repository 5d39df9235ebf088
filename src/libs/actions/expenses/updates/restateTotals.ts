import {isEqual, pick, uniq} from 'es-toolkit';
import Lodex, {mergeUpdate} from '@lodex';
import type {LodexKey} from '@lodex';
import {mergeChanges} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getChangedTotals} from '@src/libs/expenses/getChangedTotals';
import {hasError} from '@src/libs/server/Network/marks';
import {addPendingChanges} from '@src/libs/server/Network/pendingChanges';
import {getAll, rewrite} from '@src/libs/server/Network/PersistedRequests';
import {spreadByKey} from '@src/libs/server/Network/renewOldValues';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Request} from '@src/types/lodex/Request';

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;
const TOTALS = ['total', 'unheldTotal', 'nonReimbursableTotal', 'unheldNonReimbursableTotal', 'transactionCount'] as const;

type OldValues = ReturnType<typeof spreadByKey>;

const keysOf = (prefix: string, values: OldValues) => values.flatMap(({key}) => (key.startsWith(prefix) ? key : []));

/** How a record stood before each of the waiting writes, and how it stands now: each puts back what was there before it. */
function getHistory(key: string, oldValues: readonly OldValues[]): unknown[] {
    return oldValues.reduceRight<unknown[]>(
        ([later, ...rest], values) => {
            const earlier = values
                .filter((old) => old.key === key)
                .reduce((record, {value, isMerge}) => (isMerge ? mergeChanges([value], record ?? undefined).result : value), later);
            return [earlier, later, ...rest];
        },
        [Lodex.getCached(key as LodexKey)],
    );
}

/** An expense as it counts on one report; one that is being deleted, or that was refused, does not. */
function countOn(reportID: string, record: unknown): Transaction | undefined {
    const expense = isRecord(record) ? (record as unknown as Transaction) : undefined;
    const isGone = expense?.pendingAction === 'delete' || (expense?.pendingAction === 'add' && hasError(expense));
    return expense?.reportID === reportID && !isGone ? expense : undefined;
}

/** What each waiting write makes of a report's totals: the old ones for its refusal, the new ones for the meantime. */
function restateReport(reportID: string, expenses: readonly unknown[][], oldValues: readonly OldValues[]) {
    const key = `${REPORT}${reportID}` as const;
    const changes = new Map<number, {old: LodexUpdate; news: LodexUpdate; settled: LodexUpdate}>();
    let [report] = getHistory(key, oldValues) as Array<Report | undefined>;
    if (!report?.reportID) {
        return changes;
    }
    for (const [index, values] of oldValues.entries()) {
        const moves = expenses.map((history) => ({
            before: countOn(reportID, history[index]),
            after: countOn(reportID, history[index + 1]),
        }));
        const {pendingFields = {total: null}, ...totals} = getChangedTotals(report, moves);
        const isNamed = values.some(
            (old) => old.key === key && isRecord(old.value) && TOTALS.some((name) => name in (old.value as object)),
        );
        if (isNamed || !isEqual(pick(report, TOTALS), {...pick(report, TOTALS), ...totals})) {
            const settled = mergeUpdate(key, {pendingFields: {total: null}});
            changes.set(index, {
                old: mergeUpdate(key, {...pick(report, TOTALS), pendingFields: {total: null}}),
                news: mergeUpdate(key, {...totals, pendingFields}),
                settled,
            });
        }
        report = {...report, ...totals};
    }
    return changes;
}

/**
 * A change that waits behind a refused one has reckoned with it: an amount that was changed after a refused move stands in the totals of
 * the wrong report. This works out again what each waiting change makes of the totals.
 */
export async function restateTotals(refused: Request): Promise<void> {
    const waiting = getAll().filter(({writeID, failureData}) => failureData && writeID && writeID !== refused.writeID);
    const oldValues = waiting.map(({failureData = []}) => spreadByKey(failureData));
    const takenBack = spreadByKey(refused.failureData ?? []);
    const changedKeys = uniq(oldValues.flatMap((values) => keysOf(TRANSACTION, values)));
    if (!keysOf(TRANSACTION, takenBack).some((key) => changedKeys.includes(key))) {
        return;
    }
    const expenses = changedKeys.map((key) => getHistory(key, oldValues));
    const reportIDs = uniq([takenBack, ...oldValues].flatMap((values) => keysOf(REPORT, values)).map((key) => key.slice(REPORT.length)));
    const restated = reportIDs.map((reportID) => restateReport(reportID, expenses, oldValues));
    const updatesOf = (index: number) => restated.flatMap((changes) => changes.get(index) ?? []);
    waiting.forEach(({writeID = ''}, index) =>
        addPendingChanges(
            writeID,
            updatesOf(index).map(({news}) => news),
        ),
    );
    await Lodex.update(waiting.flatMap((_write, index) => updatesOf(index).map(({news}) => news)));
    await rewrite((request) => {
        const updates = updatesOf(waiting.findIndex(({writeID}) => writeID === request.writeID));
        return updates.length === 0
            ? request
            : {
                  ...request,
                  successData: [...(request.successData ?? []), ...updates.map(({settled}) => settled)],
                  failureData: [...(request.failureData ?? []), ...updates.map(({old}) => old)],
              };
    });
}
