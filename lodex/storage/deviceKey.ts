import {distrustLog, ensureReadableLog, ensureWholeLog} from './browserLog';
import {openDatabase} from './openDatabase';

const DATABASE = 'LodexDeviceKey';
const STORE = 'keys';
const NAME = 'values';

/**
 * The browser's own key for this device: made once, usable here, readable by nobody. For pages without a host that hands them a key. Where
 * the browser has lost it, the last one goes back, with which other windows still write.
 */
export async function browserDeviceKey(lastKey?: CryptoKey): Promise<CryptoKey> {
    const spare = lastKey ?? (await crypto.subtle.generateKey({name: 'AES-GCM', length: 256}, false, ['encrypt', 'decrypt']));
    // Without the key nothing can be read at the start. On a full disk this fails at once: a sign-in there must not wait for room.
    await (lastKey ? ensureWholeLog() : ensureReadableLog());
    try {
        return await readKey(spare);
    } catch (error) {
        distrustLog();
        throw error;
    }
}

/** Gives the stored key, or stores this one. */
async function readKey(spare: CryptoKey): Promise<CryptoKey> {
    const database = await openDatabase(DATABASE, STORE);
    try {
        return await new Promise<CryptoKey>((resolve, reject) => {
            // Looking and storing in one transaction: of two windows that start together, the second takes the first one's key.
            const transaction = database.transaction(STORE, 'readwrite');
            const store = transaction.objectStore(STORE);
            const request = store.get(NAME);
            let key = spare;
            request.onsuccess = () => {
                const known: unknown = request.result;
                if (known instanceof CryptoKey) {
                    key = known;
                } else {
                    store.put(spare, NAME);
                }
            };
            transaction.oncomplete = () => resolve(key);
            transaction.onabort = () => reject(transaction.error ?? new Error('The device key could not be stored'));
            // A full disk breaks the connection, and the transaction hears of nothing then.
            database.onclose = () => reject(new Error('The database of the device key was closed'));
        });
    } finally {
        database.close();
    }
}
