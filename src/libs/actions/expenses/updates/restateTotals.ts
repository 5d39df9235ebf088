import {omit, pick} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {isRecord} from '@lodex/values';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {changePendingChanges} from '@src/libs/server/Network/waitingWrites/pendingChanges';
import {getAll, rewrite} from '@src/libs/server/Network/PersistedRequests';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

const {MERGE} = LODEX_METHOD;
const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;
const TOTALS = ['total', 'unheldTotal', 'nonReimbursableTotal', 'unheldNonReimbursableTotal', 'transactionCount'] as const;

const getExpenseKeys = ({failureData = []}: Request) => failureData.flatMap(({key}) => (key.startsWith(TRANSACTION) ? key : []));

/** One that has gone meanwhile must not come back with nothing but totals. */
const isOfReport = ({lodexMethod, key}: LodexUpdate) =>
    lodexMethod === MERGE && key.startsWith(REPORT) && !!Lodex.getCached(key as LodexKey);

/** What a write puts back of the totals of reports when it is refused. */
const getOldTotals = ({failureData = []}: Request): LodexUpdate[] =>
    failureData.flatMap((update) => {
        const totals = isOfReport(update) && isRecord(update.value) ? pick(update.value, TOTALS) : {};
        return isEmptyObject(totals) ? [] : {...update, value: totals};
    });

const withoutTotals = (updates: readonly LodexUpdate[] = []): LodexUpdate[] =>
    updates.map((update) => (isOfReport(update) && isRecord(update.value) ? {...update, value: omit(update.value, TOTALS)} : update));

/** Marks the totals that a write has changed, or takes the mark away. */
const markTotals = (write: Request, total: 'update' | null): LodexUpdate[] =>
    getOldTotals(write).map((update) => ({...update, value: {pendingFields: {total}}}));

/**
 * A change that waits behind a refused one has reckoned with it: an amount that was changed after a refused move stands in the totals of
 * the wrong report. The reports get back the totals that the service has, marked as pending until it has answered what waits.
 */
export async function restateTotals(refused: Request): Promise<void> {
    const waiting = getAll().filter(({writeID}) => writeID && writeID !== refused.writeID);
    const takenBack = new Set(getExpenseKeys(refused));
    if (!waiting.some((write) => getExpenseKeys(write).some((key) => takenBack.has(key)))) {
        return;
    }
    for (const write of waiting) {
        changePendingChanges(write, (changes) => [...withoutTotals(changes), ...markTotals(write, 'update')]);
    }
    // The oldest write has the last word: it found the totals as the service has them
    const totals = [refused, ...waiting].toReversed().flatMap(getOldTotals);
    await Lodex.update([...totals, ...waiting.flatMap((write) => markTotals(write, 'update'))]);
    const waitingIDs = new Set(waiting.map(({writeID}) => writeID));
    await rewrite((write) =>
        waitingIDs.has(write.writeID)
            ? {
                  ...write,
                  successData: [...(write.successData ?? []), ...markTotals(write, null)],
                  failureData: [...withoutTotals(write.failureData), ...markTotals(write, null)],
              }
            : write,
    );
}
