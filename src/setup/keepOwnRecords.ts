import Lodex from '@lodex';
import {OWN_KEYS} from './storeOptions';

const KEPT = 'ownRecords';
const FAMILIES = OWN_KEYS.filter((key) => key.endsWith('_'));

const isReload = () => performance.getEntriesByType('navigation').some((entry) => 'type' in entry && entry.type === 'reload');

/** On disk all windows have one place for what each has of its own: after a reload, what another has stored there must not stand in its stead. */
export async function keepOwnRecords() {
    const kept = isReload() && sessionStorage.getItem(KEPT);
    const records: Record<string, unknown> | undefined = kept ? JSON.parse(kept) : undefined;
    if (records) {
        void Lodex.multiSet(records);
    }
    const keys = [...(await Lodex.getAllKeys())];
    if (records) {
        const others = keys.filter((key) => !(key in records) && FAMILIES.some((family) => key.startsWith(family)));
        void Lodex.multiSet(Object.fromEntries(others.map((key) => [key, null])));
    }
    // Only now are all records known: a window that is gone before keeps what it had the last time
    sessionStorage.removeItem(KEPT);
    window.addEventListener('pagehide', () => {
        const own = OWN_KEYS.map((key) => (key.endsWith('_') ? Lodex.getCached(key) : {[key]: Lodex.getCached(key) ?? null}));
        sessionStorage.setItem(KEPT, JSON.stringify(Object.assign({}, ...own)));
    });
}
