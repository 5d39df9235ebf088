import type {LodexData} from '@src/types/lodex/Request';
import {joinUpdates} from './optimistic';

let attached: LodexData = {};

/** Every write that `act` makes before it returns carries these lists besides its own. */
export function attachUpdates(updates: LodexData, act: () => void) {
    const outer = attached;
    attached = joinUpdates(outer, updates);
    try {
        act();
    } finally {
        attached = outer;
    }
}

export const withAttached = (updates: LodexData): LodexData => joinUpdates(updates, attached);
