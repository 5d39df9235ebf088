import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** The address of a picked file dies with its window. A file that is kept here can be had under that address after a restart too. */
const {KEPT_FILE} = LODEXKEYS.DARUZUZION;

export const getKeptFileKey = (source: string) => `${KEPT_FILE}${source.split('/').at(-1)}` as const;
const liveAddresses = new Map<string, string>();

export function keepFile(source: string, file: Blob) {
    if (source.startsWith('blob:')) {
        liveAddresses.set(source, liveAddresses.get(source) ?? source);
        void Lodex.set(getKeptFileKey(source), {file});
    }
}

/** Where this window can read a source. */
export function getLiveAddress(source: string): string {
    const file = source.startsWith('blob:') && !liveAddresses.has(source) ? Lodex.getCached(getKeptFileKey(source))?.file : undefined;
    if (file instanceof Blob) {
        liveAddresses.set(source, URL.createObjectURL(file));
    }
    return liveAddresses.get(source) ?? source;
}

export function dropKeptFilesExcept(sources: readonly string[]) {
    const needed = new Set<string>(sources.map(getKeptFileKey));
    const spare = Object.keys(Lodex.getCached(KEPT_FILE) ?? {}).filter((key) => !needed.has(key));
    void Lodex.multiSet(Object.fromEntries(spare.map((key) => [key, null])));
}
