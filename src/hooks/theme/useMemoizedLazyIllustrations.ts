/*
 * Takes the illustration set from memory if it is loaded, or else loads it after the first render
 * and draws again. Either way the caller gets an entry for each name it asked for.
 */
import {useEffect, useState} from 'react';
import {PlaceholderIcon} from '@src/assets/createImage';
import type {ImageAsset} from '@src/assets/createImage';
import {illustrationSet} from '@src/assets/illustrations';
import type {IllustrationName} from '@src/assets/illustrations';
import Log from '@src/libs/diagnostics/Log';

/** The named illustrations. An empty picture holds the place of each until the set is there. */
export function useMemoizedLazyIllustrations<const Name extends IllustrationName>(names: readonly Name[]): Record<Name, ImageAsset> {
    // Passed as an initialiser, so a set that is already loaded is used in the very first render,
    // without placeholders.
    const [pictures, setPictures] = useState(illustrationSet.getLoaded);
    const isLoaded = !!pictures;

    useEffect(() => {
        if (isLoaded) {
            return undefined;
        }
        // Loading cannot be called off here, so this flag keeps a late result from being set after
        // the cleanup.
        let isGone = false;
        illustrationSet
            .load()
            .then((loaded) => !isGone && setPictures(loaded))
            .catch((error: unknown) => Log.warn(String(error)));
        return () => {
            isGone = true;
        };
    }, [isLoaded]);

    const result: Partial<Record<Name, ImageAsset>> = {};
    for (const name of names) {
        result[name] = pictures?.[name] ?? PlaceholderIcon;
    }
    return result as Record<Name, ImageAsset>;
}
