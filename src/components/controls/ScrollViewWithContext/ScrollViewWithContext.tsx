/*
 * Wraps a scroll view so that its content can read the vertical offset and reach the scroll handle
 * through ScrollContext. Scroll events put the offset into state, which renders the context's
 * readers again.
 */
import {useRef, useState} from 'react';
import {mergeRefs} from '../mergeRefs';
import {ScrollView} from '../ScrollView';
import type {ScrollViewHandle, ScrollViewProps} from '../ScrollView';
import {ScrollContext} from './ScrollContext';

/** A scroll view that tells its content how far it is scrolled. */
export function ScrollViewWithContext({onScroll, children, ref, ...props}: ScrollViewProps) {
    // Needed for the context, and merged with the caller's ref so that both get the handle.
    const scrollViewRef = useRef<ScrollViewHandle>(null);
    const [contentOffsetY, setContentOffsetY] = useState(0);
    return (
        <ScrollView
            {...props}
            ref={mergeRefs(scrollViewRef, ref)}
            onScroll={(event) => {
                onScroll?.(event);
                setContentOffsetY(event.currentTarget.scrollTop);
            }}
        >
            <ScrollContext value={{contentOffsetY, scrollViewRef}}>{children}</ScrollContext>
        </ScrollView>
    );
}
