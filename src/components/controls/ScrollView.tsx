/*
 * Builds a scroll area from two boxes, an outer one that scrolls and an inner one that holds the
 * content and its bottom padding. Callers get a small handle in place of the element, and its
 * methods act on the outer box. Before the box is mounted they do nothing, and getElement gives
 * null.
 */
import {useImperativeHandle, useRef} from 'react';
import type {ReactNode, Ref, UIEvent} from 'react';
import {useBottomSafeAreaPaddingStyle} from '@src/hooks/layout/useBottomSafeAreaPaddingStyle';
import type {StyleProp} from '@src/styles';
import {View} from './View';
import type {ViewProps} from './View';

export interface ScrollViewHandle {
    scrollTo: (place: {x?: number; y?: number; animated?: boolean}) => void;
    scrollToEnd: (options?: {animated?: boolean}) => void;
    /** The scrolling element, for measurements. */
    getElement: () => HTMLDivElement | null;
}

export interface ScrollViewProps extends Omit<ViewProps, 'ref' | 'onScroll'> {
    children?: ReactNode;
    horizontal?: boolean;
    /** Style of the box that moves. */
    contentContainerStyle?: StyleProp;
    onScroll?: (event: UIEvent<HTMLDivElement>) => void;
    /** Keeps the end of the content clear of the window's unsafe edge. */
    addBottomSafeAreaPadding?: boolean;
    /** Keeps the end of the content clear of the offline line, while that shows. */
    addOfflineIndicatorBottomSafeAreaPadding?: boolean;
    /** Whether the scroll bars show. */
    showsScrollIndicator?: boolean;
    ref?: Ref<ScrollViewHandle>;
}

/** A box that scrolls its content. */
export function ScrollView({
    children,
    horizontal = false,
    contentContainerStyle,
    addBottomSafeAreaPadding = false,
    addOfflineIndicatorBottomSafeAreaPadding = addBottomSafeAreaPadding,
    showsScrollIndicator = true,
    style,
    ref,
    ...props
}: ScrollViewProps) {
    const element = useRef<HTMLDivElement>(null);
    // The offline padding follows addBottomSafeAreaPadding unless it is set itself, so turning on
    // the first alone turns on both.
    const contentStyle = useBottomSafeAreaPaddingStyle({
        addBottomSafeAreaPadding,
        addOfflineIndicatorBottomSafeAreaPadding,
        style: contentContainerStyle,
    });
    // Has no dependency list, so the handle is made anew on each render and scrollToEnd knows the
    // current value of horizontal.
    useImperativeHandle(ref, () => ({
        // An axis that is left out stays where it is: {y: 120} glides to 120 down and keeps the
        // sideways position.
        scrollTo: ({x, y, animated = true}) => element.current?.scrollTo({left: x, top: y, behavior: animated ? 'smooth' : 'instant'}),
        scrollToEnd: ({animated = true} = {}) => {
            const box = element.current;
            // Asks for more than can be scrolled and lets the browser cap it: with content 1000
            // high in a box of 400 it asks for 1000 and stops at 600.
            box?.scrollTo({
                left: horizontal ? box.scrollWidth : undefined,
                top: horizontal ? undefined : box.scrollHeight,
                behavior: animated ? 'smooth' : 'instant',
            });
        },
        getElement: () => element.current,
    }));
    return (
        <View
            {...props}
            ref={element}
            className={horizontal ? 'scroll-view-horizontal' : 'scroll-view'}
            style={[!showsScrollIndicator && {scrollbarWidth: 'none'}, style]}
        >
            <View style={[horizontal && {flexDirection: 'row'}, contentStyle]}>{children}</View>
        </View>
    );
}
