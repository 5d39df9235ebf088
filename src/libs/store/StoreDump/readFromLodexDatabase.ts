import Lodex from '@lodex';

/** All stored values by their keys. */
export type StoreDump = Record<string, unknown>;

export async function readFromLodexDatabase(): Promise<StoreDump> {
    return Object.fromEntries(await Lodex.multiGet([...(await Lodex.getAllKeys())]));
}
