/*
 * Runs against an initialised Lodex store and covers two ways in which stored data changes: the
 * migrations and the queue of deferred updates. Both tests read the result back from the store.
 */
import {beforeAll, expect, test} from 'vitest';
import Lodex, {mergeUpdate} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {flushQueue, isEmpty, queueLodexUpdates} from '@src/libs/server/DeferredUpdates';
import {migrateLodex} from '.';

const {CARD_LIST, COUNTRY, NVP_PREFERRED_LOCALE, SESSION} = LODEXKEYS;

beforeAll(() => Lodex.init({keys: LODEXKEYS}));

test('records of earlier versions get the form of today, and only once', async () => {
    // Card 1 and transaction 1 are in the old form; card 2 is already converted, and the empty
    // filename of transaction 2 must stay untouched.
    const stored = {
        [CARD_LIST]: {1: {cardID: 1, isVirtual: true}, 2: {cardID: 2, nameValuePairs: {isVirtual: false}}},
        transactions_1: {transactionID: '1', filename: 'r.jpg', receipt: {source: 's'}},
        transactions_2: {transactionID: '2', filename: '', receipt: {source: 't'}},
    };
    await Lodex.multiSet(stored as never);
    await migrateLodex();
    const read = async () => Object.fromEntries(await Lodex.multiGet(Object.keys(stored)));
    const migrated = {
        [CARD_LIST]: {1: {cardID: 1, nameValuePairs: {isVirtual: true}}, 2: {cardID: 2, nameValuePairs: {isVirtual: false}}},
        transactions_1: {transactionID: '1', receipt: {source: 's', filename: 'r.jpg'}},
        transactions_2: stored.transactions_2,
    };
    expect(await read()).toEqual(migrated);
    await migrateLodex();
    expect(await read()).toEqual(migrated);
});

test.each([
    ['signed in', {accountID: 1}, 'NO'],
    ['signed out', null, null],
])('changes that waited reach the store: %s', async (_name, session, country) => {
    // The nulls clear what the previous case left behind, since the cases share one store.
    await Lodex.multiSet({[SESSION]: session, [COUNTRY]: null, [NVP_PREFERRED_LOCALE]: null});
    await queueLodexUpdates([mergeUpdate(COUNTRY, 'NO'), mergeUpdate(NVP_PREFERRED_LOCALE, 'es')]);
    await flushQueue();
    expect(isEmpty()).toBe(true);
    // Signed out, the country is dropped but the locale still arrives, and the queue is empty
    // either way.
    expect(await Lodex.get(COUNTRY)).toBe(country);
    expect(await Lodex.get(NVP_PREFERRED_LOCALE)).toBe('es');
});
