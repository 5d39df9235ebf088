/*
 * Watches an element's size for a layout handler while passing the element on to the caller's own
 * ref. The returned callback stores the element, and the effect, which runs after refs are
 * attached, observes it.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import type {Ref} from 'react';

export interface LayoutChangeEvent {
    nativeEvent: {layout: {x: number; y: number; width: number; height: number}; target: HTMLElement};
}

export type LayoutHandler = (event: LayoutChangeEvent) => void;

function assign<Element>(ref: Ref<Element> | undefined, element: Element | null) {
    if (typeof ref === 'function') {
        return ref(element);
    }
    if (ref) {
        ref.current = element;
    }
    return undefined;
}

/** A handle for an element that reports its place and size when it is first drawn and whenever its size changes. */
export function useLayoutRef<Element extends HTMLElement>(onLayout: LayoutHandler | undefined, ref: Ref<Element> | undefined) {
    const element = useRef<Element>(null);
    // Reads the newest `onLayout` at each report, so a handler made anew on every render does not
    // restart the observer.
    const report = useEffectEvent((target: Element) => {
        const {offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height} = target;
        onLayout?.({nativeEvent: {layout: {x, y, width, height}, target}});
    });
    // The effect depends on whether there is a handler, not on which one it is.
    const isObserved = !!onLayout;

    useEffect(() => {
        const target = element.current;
        if (!isObserved || !target) {
            return undefined;
        }
        // A ResizeObserver also fires once when it starts to observe, which gives the first
        // report.
        const observer = new ResizeObserver(() => report(target));
        observer.observe(target);
        return () => observer.disconnect();
    }, [isObserved]);

    return (node: Element | null) => {
        element.current = node;
        const cleanUp = assign(ref, node);
        return () => {
            element.current = null;
            // A ref that returned a clean-up must not be called with null as well.
            if (cleanUp) {
                cleanUp();
            } else {
                assign(ref, null);
            }
        };
    };
}
