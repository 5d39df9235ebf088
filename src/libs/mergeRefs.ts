/*
 * Passes an element on to several refs, and returns one cleanup that releases them all.
 */
import type {Ref, RefCallback} from 'react';

/** One reference that fills several. */
export function mergeRefs<Element>(...refs: Array<Ref<Element> | undefined>): RefCallback<Element> {
    return (element) => {
        const cleanups = refs.map((ref) => {
            if (typeof ref === 'function') {
                // A callback without a cleanup of its own expects a call with null when the
                // element goes, so one is made for it.
                return ref(element) ?? (() => ref(null));
            }
            if (ref) {
                ref.current = element;
            }
            return () => {
                if (ref) {
                    ref.current = null;
                }
            };
        });
        return () => cleanups.forEach((clean) => clean());
    };
}
