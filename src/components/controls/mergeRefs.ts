/*
 * Builds a callback ref that hands an element to several refs and returns one clean-up that undoes
 * them all.
 */
import type {Ref, RefCallback} from 'react';

/** One handle that fills several. */
export function mergeRefs<Element>(...refs: ReadonlyArray<Ref<Element> | undefined>): RefCallback<Element> {
    return (element) => {
        const cleanUps = refs.map((ref) => {
            if (typeof ref === 'function') {
                // A callback that returns no clean-up of its own is called with null instead.
                return ref(element) ?? (() => ref(null));
            }
            if (ref) {
                ref.current = element;
                return () => {
                    ref.current = null;
                };
            }
            return () => {};
        });
        return () => cleanUps.forEach((cleanUp) => cleanUp());
    };
}
