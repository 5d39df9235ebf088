import {isField} from './focusedElement';

/** It was meant for what the first click has pressed, so it closes nothing that has opened since. */
export const isSecondClick = ({detail}: Pick<UIEvent, 'detail'>) => detail > 1;

const BUTTON = '.pressable:not(.pressable-still), a, [role="link"], [role="option"]';

const findButton = ({target}: Event) => (target instanceof Element ? target.closest(BUTTON) : null);
const nameOf = (button: Element) => button.textContent || button.getAttribute('aria-label');

/**
 * Whether people mean a button by the second click although the first one was on another element. They saw it through a veil, which has gone
 * with the first; or it is a step, such as the way back, and stands in the same place on the page that the first step has led to.
 */
const isMeantToo = (button: Element, pressed: Element) =>
    !!pressed.closest('[data-veil]') || (button.matches('[data-step]') && nameOf(button) === nameOf(pressed));

/**
 * The second click of a double click marks the word under it, takes the focus along and presses what is there. Where the first one pressed a
 * button and something else has come in its place, nobody meant that: the focus stays where that button has led.
 */
export function keepDoubleClicks() {
    let pressed: Element | null = null;
    let isElsewhere = false;
    let isStray = false;
    const follow = (event: MouseEvent) => {
        const button = findButton(event);
        if (!isSecondClick(event)) {
            pressed = button;
        }
        isElsewhere = isSecondClick(event) && !!pressed && button !== pressed && !isField(event.target);
        isStray = isElsewhere && !(pressed && button && isMeantToo(button, pressed));
        if (isStray) {
            event.preventDefault();
        }
    };
    const endPress = () => {
        isElsewhere = false;
    };
    const keepUnmarked = (event: Event) => {
        if (isElsewhere) {
            event.preventDefault();
        }
    };
    const keepUnpressed = (event: MouseEvent) => {
        // What leaves the focus where it is, as some veils do, may have had no mousedown. A click by code has no number.
        if (event.detail === 1) {
            pressed = findButton(event);
        }
        if (isStray && isSecondClick(event)) {
            event.preventDefault();
            event.stopPropagation();
        }
    };
    const listening = new AbortController();
    const options = {capture: true, signal: listening.signal};
    document.addEventListener('mousedown', follow, options);
    document.addEventListener('mouseup', endPress, options);
    document.addEventListener('selectstart', keepUnmarked, options);
    document.addEventListener('click', keepUnpressed, options);
    document.addEventListener('dblclick', keepUnpressed, options);
    return () => listening.abort();
}
