import {useEffect, useState} from 'react';
import {HIGHLIGHT_DURATION} from '@src/constants/highlightDuration';

/** The keys of rows that light up just now: [keys, setter]. They go out by themselves. */
export function useHighlightedRows() {
    const [keys, setKeys] = useState<ReadonlySet<string>>(new Set());
    useEffect(() => {
        if (!keys.size) {
            return undefined;
        }
        const timer = window.setTimeout(() => setKeys(new Set()), HIGHLIGHT_DURATION);
        return () => window.clearTimeout(timer);
    }, [keys]);
    return [keys, (newKeys: readonly string[]) => setKeys(new Set(newKeys))] as const;
}
