import {useInsertionEffect, useLayoutEffect, useRef} from 'react';
import type {RefObject} from 'react';
import CONST from '@src/constants/CONST';
import {isField} from '@src/libs/focus/focusedElement';
import {FocusPlace} from '@src/libs/focus/FocusPlace';

const LAYERS = '[role="dialog"], [data-focus-trap]';

/**
 * Remembers where a screen has the focus, until the user goes elsewhere. When a control goes that was reached by key, the focus stays near its
 * place.
 */
export function useLastFocus(content: RefObject<HTMLElement | null>, isScreenFocused: boolean) {
    const lastFocus = useRef<FocusPlace>(null);
    const isInFront = useRef(isScreenFocused);

    // The earliest moment: what takes the focus on the next screen says nothing about this one
    useInsertionEffect(() => {
        isInFront.current = isScreenFocused;
    }, [isScreenFocused]);

    // Before the fields of the page take the focus by themselves
    useLayoutEffect(() => {
        const observer = new MutationObserver(() => {
            if (!lastFocus.current?.isGone()) {
                return;
            }
            observer.disconnect();
            // Whatever comes in its place, or has another wish for the focus, takes it first
            window.setTimeout(() => {
                // Another screen that has come in the place of this one begins with itself
                const nearby = content.current && document.activeElement === document.body ? lastFocus.current?.find() : undefined;
                nearby?.focus({preventScroll: true});
                if (nearby && lastFocus.current?.control === nearby) {
                    lastFocus.current.isStandIn = true;
                }
            }, CONST.ANIMATED_TRANSITION);
        });
        const watch = () => {
            if (content.current && lastFocus.current?.isByKey && !isField(lastFocus.current.control)) {
                observer.observe(content.current, {childList: true, subtree: true});
            }
        };
        const follow = (target: EventTarget | null) => {
            // A screen that comes back after it had to wait for its parts begins here anew, while the focus is nowhere
            if (!(target instanceof HTMLElement) || target === document.body || target.dataset.focusStart) {
                return;
            }
            if (content.current?.contains(target)) {
                observer.disconnect();
                lastFocus.current = new FocusPlace(target);
                watch();
            } else if (isInFront.current && !target.closest(LAYERS)) {
                lastFocus.current = null;
            }
        };
        const listen = ({target}: FocusEvent) => follow(target);
        // Whoever presses it by key works so, however the focus has come there
        const notePress = ({key, target}: KeyboardEvent) => {
            if (lastFocus.current?.control === target && (key === 'Enter' || key === ' ')) {
                lastFocus.current.isByKey = true;
                lastFocus.current.isStandIn = false;
                watch();
            }
        };
        const stopWatching = () => observer.disconnect();
        if (content.current?.contains(document.activeElement)) {
            follow(document.activeElement);
        }
        window.addEventListener('focusin', listen);
        window.addEventListener('keydown', notePress, true);
        window.addEventListener('pointerdown', stopWatching, true);
        return () => {
            observer.disconnect();
            window.removeEventListener('focusin', listen);
            window.removeEventListener('keydown', notePress, true);
            window.removeEventListener('pointerdown', stopWatching, true);
        };
    }, [content]);
    return lastFocus;
}
