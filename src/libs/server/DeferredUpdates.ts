import Lodex from '@lodex';
import CONFIG from '@src/constants/CONFIG';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {repairUpdates} from '@src/libs/store/repairRecord';

/** Store changes that would show too early what a write on its way is about to change. They wait until no write is left. */
let queue: readonly LodexUpdate[] = [];

/** While nobody is signed in, nothing else may reach the store: it would bring back the records of an account that has been left. */
const KEYS_ALLOWED_WHILE_SIGNED_OUT = new Set<string>([
    LODEXKEYS.NVP_TRY_NEW_DECK,
    LODEXKEYS.NVP_TRY_FOCUS_MODE,
    LODEXKEYS.PREFERRED_THEME,
    LODEXKEYS.NVP_PREFERRED_LOCALE,
    LODEXKEYS.ARE_TRANSLATIONS_LOADING,
    LODEXKEYS.SESSION,
    LODEXKEYS.IS_LOADING_APP,
    LODEXKEYS.HAS_LOADED_APP,
    LODEXKEYS.CREDENTIALS,
    LODEXKEYS.IS_SIDEBAR_LOADED,
    LODEXKEYS.ACCOUNT,
    LODEXKEYS.IS_CHECKING_PUBLIC_ROOM,
    LODEXKEYS.MODAL,
    LODEXKEYS.NETWORK,
    LODEXKEYS.SHOULD_SHOW_COMPOSE_INPUT,
    LODEXKEYS.PRESERVED_USER_SESSION,
]);

/**
 * Holds changes back until then.
 *
 * @public
 */
export function queueLodexUpdates(updates: readonly LodexUpdate[]): Promise<void> {
    queue = [...queue, ...updates];
    return Promise.resolve();
}

export function isEmpty(): boolean {
    return queue.length === 0;
}

/** Applies what has waited, in its order and as one change. */
export function flushQueue(): Promise<void> {
    const updates = repairUpdates(queue);
    queue = [];
    const mayChangeEverything = Lodex.getCached(LODEXKEYS.SESSION)?.accountID || CONFIG.IS_TEST_ENV || CONFIG.E2E_TESTING;
    return Lodex.update(mayChangeEverything ? updates : updates.filter(({key}) => KEYS_ALLOWED_WHILE_SIGNED_OUT.has(key)));
}
