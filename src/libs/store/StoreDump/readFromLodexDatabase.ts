import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** All stored values by their keys. */
export type StoreDump = Record<string, unknown>;

export async function readFromLodexDatabase(): Promise<StoreDump> {
    // What was set aside may be somebody else's.
    const keys = [...(await Lodex.getAllKeys())].filter((key) => key !== LODEXKEYS.SET_ASIDE_REQUESTS);
    return Object.fromEntries(await Lodex.multiGet(keys));
}
