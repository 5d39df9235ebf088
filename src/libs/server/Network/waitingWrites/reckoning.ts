import {isEqual} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {EDIT_MARK, mergeChanges} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import {isMark, withoutReckoned} from './marks';

type Layer = readonly LodexUpdate[];

const isExpense = (key: string) => key.startsWith(LODEXKEYS.DARUZUZION.TRANSACTION);

export const hasExpenses = (keys: Iterable<string>) => [...keys].some(isExpense);

/** Whether a change finds already what it would bring about, or nothing that it could change. */
function isDone(change: unknown, current: unknown): boolean {
    if (!isRecord(change) || !isRecord(current)) {
        return isEqual(change ?? undefined, current) || (isRecord(change) && EDIT_MARK in change);
    }
    if (change.pendingAction === 'add') {
        // One that carries the mark itself was refused, or still waits. One on another report only moves.
        return current.pendingAction !== 'add' && current.reportID === change.reportID;
    }
    if (change.pendingAction === 'delete') {
        return current.pendingAction === 'delete';
    }
    return Object.entries(change).every(([name, value]) => isMark(name) || name === EDIT_MARK || isDone(value, current[name]));
}

/** Each is made once: the store knows a layer by its identity. */
const uncounted = new WeakMap<Layer, Layer>();

function leaveUncounted(layer: Layer): Layer {
    const known = uncounted.get(layer) ?? withoutReckoned(layer);
    uncounted.set(layer, known);
    return known;
}

/** What an expense adds to a total, and to which. */
const worthOf = (expense: unknown) =>
    isRecord(expense) && expense.pendingAction !== 'delete'
        ? [expense.reportID, expense.modifiedAmount || expense.amount, expense.modifiedCurrency || expense.currency]
        : null;

/** What the expenses among these records are worth. */
export const noteWorths = (keys: readonly string[]) =>
    Object.fromEntries(keys.filter(isExpense).map((key) => [key, worthOf(Lodex.getCached(key as LodexKey))]));

/**
 * What waiting writes show, the oldest first. A write has reckoned totals from the expenses that its author saw. The service may have
 * carried it out although no answer has come, or somebody else has done the same: then it adds nothing to them. Nor does it, or any write
 * after it, when somebody else has changed an amount meanwhile: until the answer the totals are those of the service.
 */
export function countOnce(writes: ReadonlyArray<Pick<Request, 'shown' | 'worths'>>): Layer[] {
    const expenses = new Map<string, unknown>();
    const disputed = new Set<string>();
    return writes.map(({shown = [], worths = {}}) => {
        const changes = shown.filter(({key}) => isExpense(key));
        const areDone = changes.map(({lodexMethod, key, value}) => {
            const current = expenses.has(key) ? expenses.get(key) : Lodex.getStored(key as LodexKey);
            const isSeen = !(key in worths) || isEqual(worths[key], worthOf(current));
            expenses.set(key, lodexMethod === LODEX_METHOD.SET ? value : mergeChanges([value], current).result);
            if (isDone(value, current)) {
                return true;
            }
            if (!isSeen) {
                disputed.add(key);
            }
            return false;
        });
        const isCounted = changes.length === 0 || (areDone.includes(false) && !changes.some(({key}) => disputed.has(key)));
        return isCounted ? shown : leaveUncounted(shown);
    });
}
