import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** All stored values by their keys. */
export type StoreDump = Record<string, unknown>;

/** What was set aside may be somebody else's, and a card's PIN is for its holder's eyes alone. */
const LEFT_OUT = new Set<string>([LODEXKEYS.SET_ASIDE_REQUESTS, LODEXKEYS.ACTIVATED_CARD_PIN]);

export async function readFromLodexDatabase(): Promise<StoreDump> {
    const keys = [...(await Lodex.getAllKeys())].filter((key) => !LEFT_OUT.has(key));
    return Object.fromEntries(await Lodex.multiGet(keys));
}
