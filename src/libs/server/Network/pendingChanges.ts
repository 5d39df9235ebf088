import {isRecord} from '@lodex/values';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {applyUpdates} from './applyUpdates';
import {getWriteIDs} from './PersistedRequests';

/**
 * What the service sends knows nothing of the changes that still wait here. They are laid over it again, so that a switch that was
 * pressed twice does not jump back when the first answer comes.
 */
const pendingChanges = new Map<string, readonly LodexUpdate[]>();

/** Keeps what a write has shown at once, for as long as it waits. It is this window's memory only. */
export function rememberPendingChanges(writeID: string, updates: readonly LodexUpdate[]) {
    pendingChanges.set(writeID, updates);
}

function getKeys({key, value}: LodexUpdate): string[] {
    return isRecord(value) ? [key, ...Object.keys(value)] : [key];
}

function getChangesToRepeat(updates: readonly LodexUpdate[], answeredWriteID: string | undefined): LodexUpdate[] {
    if (pendingChanges.size === 0) {
        return [];
    }
    const waiting = getWriteIDs(answeredWriteID);
    const known = new Set(waiting);
    for (const id of pendingChanges.keys()) {
        if (!known.has(id)) {
            pendingChanges.delete(id);
        }
    }
    // Also the members of a family or a batch, whose keys stand in the value.
    const keys = new Set(updates.flatMap(getKeys));
    return waiting.flatMap((id) => pendingChanges.get(id) ?? []).filter(({key}) => keys.has(key));
}

/** Applies what the service has sent, and the outcome of the write that it answers. */
export async function applyServerUpdates(
    lists: ReadonlyArray<readonly LodexUpdate[] | undefined>,
    answeredWriteID?: string,
): Promise<void> {
    const updates = lists.flatMap((list) => list ?? []);
    await applyUpdates(...lists, getChangesToRepeat(updates, answeredWriteID));
}
