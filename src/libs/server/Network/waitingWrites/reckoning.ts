import {isEqual} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {EDIT_MARK, mergeChanges} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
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

/**
 * What waiting writes show, the oldest first. The service may have carried one out although no answer has come, or somebody else has done
 * the same: then its expenses are in the totals already, and it adds nothing to them.
 */
export function countOnce(layers: readonly Layer[]): Layer[] {
    const expenses = new Map<string, unknown>();
    return layers.map((layer) => {
        const changes = layer
            .filter(({key}) => isExpense(key))
            .map(({lodexMethod, key, value}) => {
                const current = expenses.has(key) ? expenses.get(key) : Lodex.getStored(key as LodexKey);
                expenses.set(key, lodexMethod === LODEX_METHOD.SET ? value : mergeChanges([value], current).result);
                return isDone(value, current);
            });
        return changes.length > 0 && changes.every(Boolean) ? leaveUncounted(layer) : layer;
    });
}
