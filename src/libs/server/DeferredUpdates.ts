import Lodex from '@lodex';
import CONFIG from '@src/constants/CONFIG';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import Log from '@src/libs/diagnostics/Log';
import {applyUpdates} from './Network/applyUpdates';

const {QUEUE_FLUSHED_DATA} = LODEXKEYS;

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
 * Holds back what is true only once no write is left, such as that everything has loaded. It is stored, so that a crash can't lose it.
 */
export const queueLodexUpdates = (updates: readonly LodexUpdate[]): Promise<void> =>
    Lodex.modify(QUEUE_FLUSHED_DATA, (waiting) => [...(waiting ?? []), ...updates]);

export const isEmpty = () => !Lodex.getCached(QUEUE_FLUSHED_DATA)?.length;

/** Applies what has waited, in its order and as one change. */
export async function flushQueue(): Promise<void> {
    const updates = await Lodex.get(QUEUE_FLUSHED_DATA);
    if (!updates?.length) {
        return;
    }
    const mayChangeEverything = Lodex.getCached(LODEXKEYS.SESSION)?.accountID || CONFIG.IS_TEST_ENV || CONFIG.E2E_TESTING;
    await applyUpdates([mayChangeEverything ? updates : updates.filter(({key}) => KEYS_ALLOWED_WHILE_SIGNED_OUT.has(key))]);
    await Lodex.modify(QUEUE_FLUSHED_DATA, (waiting) => {
        const left = waiting?.slice(updates.length) ?? [];
        return left.length > 0 ? left : null;
    });
    Log.info('[SequentialQueue] QueueFlushedData has been cleared.', false, {count: updates.length});
}
