import {useEffect, useState} from 'react';
import {ScrollingSignal} from '@src/components/lists/InvertedFlatList';

/** A scroll handler that tells what lies in the list when it begins to scroll and when it rests. */
export function useScrollingSignal(): () => void {
    const [signal] = useState(() => new ScrollingSignal());
    useEffect(() => () => signal.end(), [signal]);
    return () => signal.scroll();
}
