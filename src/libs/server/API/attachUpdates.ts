import type {LodexData} from '@src/types/lodex/Request';
import {joinUpdates} from './optimistic';

let attached: LodexData = {};

function actWith(updates: LodexData, act: () => void) {
    const outer = attached;
    attached = updates;
    try {
        act();
    } finally {
        attached = outer;
    }
}

/** Every write that `act` makes before it returns carries these lists besides its own. */
export function attachUpdates(updates: LodexData, act: () => void) {
    actWith(joinUpdates(attached, updates), act);
}

/** For an act that asks first: what is attached now goes with the writes that follow the answer. */
export function keepAttached() {
    const kept = attached;
    return (act: () => void) => actWith(kept, act);
}

export const withAttached = (updates: LodexData): LodexData => joinUpdates(updates, attached);
