/** Opens a database that holds one store, and creates both where there are none. */
export function openDatabase(name: string, store: string): Promise<IDBDatabase> {
    return new Promise((resolve, reject) => {
        const request = indexedDB.open(name, 1);
        request.onupgradeneeded = () => request.result.createObjectStore(store);
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error ?? new Error(`The database ${name} did not open`));
    });
}
