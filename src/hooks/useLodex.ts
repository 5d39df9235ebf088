import {use} from 'react';
import {useLodex as useStore} from '@lodex';
import type {LodexKey, RecordOf, UseLodexOptions, UseLodexResult} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {SearchResults} from '@src/types/lodex/Search';
import {SearchHashContext, useIsOnSearch} from '@src/hooks/search/SearchScope';

const {SNAPSHOT} = LODEXKEYS.DARUZUZION;

const isInSnapshots = (key: string) =>
    !key.startsWith(SNAPSHOT) && CONST.SEARCH.SNAPSHOT_LODEX_KEYS.some((snapshotKey) => key.startsWith(snapshotKey));

/** The records of a key among the results of a search; a family's prefix gives all its members there. */
function readFromSnapshot<Key extends LodexKey>(key: Key, snapshot: SearchResults | undefined): RecordOf<Key> | undefined {
    const data: Record<string, unknown> = snapshot?.data ?? {};
    if (!key.endsWith('_')) {
        return data[key] as RecordOf<Key> | undefined;
    }
    const members = Object.entries(data).filter(([name]) => name.startsWith(key));
    // The results hold the same records under the same keys as the store.
    return members.length > 0 ? (Object.fromEntries(members) as RecordOf<Key>) : undefined;
}

/**
 * Reads a key in a screen, as the store's own hook does. Inside a search, what the search brought along is read from its results, so that
 * reports which the store does not have can be shown too.
 */
export function useLodex<Key extends LodexKey, Selected = RecordOf<Key>>(
    key: Key | undefined,
    options: UseLodexOptions<RecordOf<Key>, Selected> = {},
    dependencies?: readonly unknown[],
): UseLodexResult<Selected> {
    const isOnSearch = useIsOnSearch();
    // Only those who read from a search are redrawn when it changes.
    const currentSearchHash = isOnSearch && key !== undefined && isInSnapshots(key) ? use(SearchHashContext).currentSearchHash : undefined;
    const isRedirected = !!currentSearchHash;
    const {selector, ...others} = options;

    const [value, metadata] = useStore(isRedirected ? undefined : key, {...options, allowDynamicKey: true}, dependencies);
    const [snapshotValue, snapshotMetadata] = useStore(
        isRedirected ? `${SNAPSHOT}${currentSearchHash}` : undefined,
        {
            ...others,
            allowDynamicKey: true,
            selector: (snapshot) => {
                const records = key && readFromSnapshot(key, snapshot);
                return selector ? selector(records) : (records as Selected | undefined);
            },
        },
        [key, selector, ...(dependencies ?? [])],
    );
    return isRedirected ? [snapshotValue, snapshotMetadata] : [value, metadata];
}
