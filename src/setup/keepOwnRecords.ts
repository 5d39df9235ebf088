import Lodex from '@lodex';
import {OWN_KEYS} from './storeOptions';

const KEPT = 'ownRecords';

const isReload = () => performance.getEntriesByType('navigation').some((entry) => 'type' in entry && entry.type === 'reload');

/** On disk all windows have one place for what each has of its own: after a reload, what another has stored there must not stand in its stead. */
export function keepOwnRecords() {
    const kept = sessionStorage.getItem(KEPT);
    if (kept && isReload()) {
        void Lodex.multiSet(JSON.parse(kept));
    }
    window.addEventListener('pagehide', () => {
        const records = OWN_KEYS.map((key) => (key.endsWith('_') ? Lodex.getCached(key) : {[key]: Lodex.getCached(key)}));
        sessionStorage.setItem(KEPT, JSON.stringify(Object.assign({}, ...records)));
    });
}
