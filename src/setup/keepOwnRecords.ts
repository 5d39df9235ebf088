import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {keepWindowID} from '@src/libs/store/windowKeys';
import {OWN_KEYS} from './storeOptions';

const KEPT = 'ownRecords';
const LEFT_AT = 'leftAt';

const isReload = () => performance.getEntriesByType('navigation').some((entry) => 'type' in entry && entry.type === 'reload');

/** Whether the client was open in this window until just now, as at a reload or when another address of it was typed there. */
export const isContinued = () => isReload() || performance.timeOrigin <= Number(sessionStorage.getItem(LEFT_AT));

const isDraft = (key: string) => key.startsWith(LODEXKEYS.DARUZUZION.TRANSACTION_DRAFT);

/** On disk all windows have one place for what each has of its own: in one that loads anew, what another has stored there must not stand in its stead. */
export async function keepOwnRecords() {
    keepWindowID();
    const kept = isContinued() && sessionStorage.getItem(KEPT);
    const records: Record<string, unknown> = kept ? JSON.parse(kept) : {};
    void Lodex.multiSet(records);
    const stored = [...(await Lodex.getAllKeys())];
    if (Object.keys(records).some(isDraft)) {
        // The receipts of another window would become expenses here too
        const others = stored.filter((key) => isDraft(key) && !(key in records));
        void Lodex.multiSet(Object.fromEntries(others.map((key) => [key, null])));
    }
    // Only now are all records known: a window that is gone before keeps what it had the last time
    sessionStorage.removeItem(KEPT);
    window.addEventListener('pagehide', () => {
        const own = OWN_KEYS.map((key) => (key.endsWith('_') ? Lodex.getCached(key) : {[key]: Lodex.getCached(key) ?? null}));
        sessionStorage.setItem(KEPT, JSON.stringify(Object.assign({}, ...own)));
        sessionStorage.setItem(LEFT_AT, String(Date.now()));
    });
}
