import {useEffect, useState} from 'react';
import type {RefObject} from 'react';

const LOOK_EVERY = 200;

function isInSight(element: HTMLElement | null): boolean {
    const {x = 0, y = 0, width = 0, height = 0} = element?.getBoundingClientRect() ?? {};
    return width > 0 && !!element?.contains(document.elementFromPoint(x + width / 2, y + height / 2));
}

/** Whether the user can see an element. No event tells when it is scrolled away, covered by a pane, or kept behind another tab. */
export function useIsInSight(element: RefObject<HTMLElement | null>, isEnabled: boolean): boolean {
    const [isSeen, setIsSeen] = useState(false);
    useEffect(() => {
        if (!isEnabled) {
            return undefined;
        }
        const timer = setInterval(() => setIsSeen(isInSight(element.current)), LOOK_EVERY);
        return () => {
            clearInterval(timer);
            setIsSeen(false);
        };
    }, [element, isEnabled]);
    return isEnabled && isSeen;
}
