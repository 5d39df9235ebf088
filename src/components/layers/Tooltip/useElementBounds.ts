import {useEffect, useEffectEvent} from 'react';
import type {RefObject} from 'react';
import type {Bounds} from './types';

/** Reports where an element stands in the window, now and whenever that changes, for as long as it is asked to. */
export function useElementBounds(element: RefObject<HTMLElement | null>, isEnabled: boolean, onChange: (bounds: Bounds) => void) {
    const report = useEffectEvent(onChange);
    useEffect(() => {
        if (!isEnabled) {
            return undefined;
        }
        let last: Bounds | undefined;
        let frame = 0;
        const look = () => {
            const {x, y, width, height} = element.current?.getBoundingClientRect() ?? {x: 0, y: 0, width: 0, height: 0};
            if (!last || last.x !== x || last.y !== y || last.width !== width || last.height !== height) {
                last = {x, y, width, height};
                report(last);
            }
            frame = requestAnimationFrame(look);
        };
        look();
        return () => cancelAnimationFrame(frame);
    }, [element, isEnabled]);
}
