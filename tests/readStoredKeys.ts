import {Store} from '@lodex/Store';

/** The keys of all records on the disk, as the next start finds them. */
export async function readStoredKeys(): Promise<string[]> {
    const store = new Store();
    store.init({shouldSyncMultipleInstances: false});
    return [...(await store.getAllKeys())];
}
