import {useEffect, useState} from 'react';
import CONST from '@src/constants/CONST';

const DURATION =
    CONST.ANIMATED_HIGHLIGHT_ENTRY_DELAY +
    CONST.ANIMATED_HIGHLIGHT_ENTRY_DURATION +
    CONST.ANIMATED_HIGHLIGHT_START_DELAY +
    CONST.ANIMATED_HIGHLIGHT_START_DURATION +
    CONST.ANIMATED_HIGHLIGHT_END_DELAY +
    CONST.ANIMATED_HIGHLIGHT_END_DURATION;

/** The keys of rows that light up just now: [keys, setter]. They go out by themselves. */
export function useHighlightedRows() {
    const [keys, setKeys] = useState<ReadonlySet<string>>(new Set());
    useEffect(() => {
        if (!keys.size) {
            return undefined;
        }
        const timer = window.setTimeout(() => setKeys(new Set()), DURATION);
        return () => window.clearTimeout(timer);
    }, [keys]);
    return [keys, (newKeys: readonly string[]) => setKeys(new Set(newKeys))] as const;
}
