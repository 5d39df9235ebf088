import {useSyncExternalStore} from 'react';
import {store} from './store';
import type {LodexKey, RecordOf} from './records';
import type {UseLodexOptions, UseLodexResult} from './types';

/** Reads a key in a screen; the caller is redrawn when the value, or the selector's result, changes. */
export function useLodex<Key extends LodexKey, Selected = RecordOf<Key>>(
    key: Key | undefined,
    options?: UseLodexOptions<RecordOf<Key>, Selected>,
    _dependencies?: readonly unknown[],
): UseLodexResult<Selected> {
    const value = useSyncExternalStore(
        (onChange) => store.watch(onChange),
        () => (key === undefined ? undefined : store.getCached(key)),
    );
    const selected = options?.selector ? options.selector(value as RecordOf<Key> | undefined) : (value as Selected | undefined);
    return [selected, {status: 'loaded'}];
}
