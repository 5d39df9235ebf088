import {useEffect, useState} from 'react';
import {BaseInvertedFlatList} from './BaseInvertedFlatList';
import type {BaseInvertedFlatListProps} from './BaseInvertedFlatList';
import {ScrollingSignal} from './ScrollingSignal';

export type InvertedFlatListProps<Item> = BaseInvertedFlatListProps<Item>;

/** The list of a chat: the newest entry at the bottom, and hover effects at rest while it scrolls. */
export function InvertedFlatList<Item>({onScroll, ...props}: InvertedFlatListProps<Item>) {
    const [signal] = useState(() => new ScrollingSignal());
    useEffect(() => () => signal.end(), [signal]);
    return (
        <BaseInvertedFlatList
            {...props}
            onScroll={(event) => {
                onScroll?.(event);
                signal.scroll();
            }}
        />
    );
}
