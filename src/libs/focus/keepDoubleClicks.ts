import {isField} from './focusedElement';

/** Two presses within this time are one double press. */
export const DOUBLE_PRESS = 500;

/** It was meant for what the first click has pressed, so it closes nothing that has opened since. */
export const isSecondClick = ({detail}: Pick<UIEvent, 'detail'>) => detail > 1;

const BUTTON = '.pressable:not(.pressable-still), a, [role="link"], [role="option"]';

const findButton = (target: EventTarget | null) => (target instanceof Element ? target.closest(BUTTON) : null);
const nameOf = (button: Element) => button.textContent || button.getAttribute('aria-label');

/**
 * Whether people mean a button by the second click although the first one was on another element. They saw it through a veil, which has gone
 * with the first; or it is a step, such as the way back, and stands in the same place on the page that the first step has led to.
 */
const isMeantToo = (button: Element, pressed: Element) =>
    !!pressed.closest('[data-veil]') || (button.matches('[data-step]') && nameOf(button) === nameOf(pressed));

/**
 * The second click of a double click marks the word under it, takes the focus along and presses what is there. Where something else has come
 * in the place of what the first one was on, nobody meant that: the focus stays where the first one has led.
 */
export function keepDoubleClicks() {
    /** What the first click was on, and where; nothing if it reached no more of what it had begun on. */
    let first: {button: Element | null; x: number; y: number; at: number} | undefined;
    let isElsewhere = false;
    let isStray = false;
    const follow = (event: MouseEvent) => {
        const button = findButton(event.target);
        // Whoever goes on clicking has seen what came after the first
        const isSteady = event.detail > 2 && !!first && event.timeStamp - first.at > DOUBLE_PRESS;
        if (!isSecondClick(event) || isSteady) {
            first = {button, x: event.clientX, y: event.clientY, at: event.timeStamp};
        }
        isElsewhere =
            isSecondClick(event) &&
            !!first &&
            button !== first.button &&
            !isField(event.target) &&
            // Fingers are quick enough to press the key beside the first one
            findButton(document.elementFromPoint(first.x, first.y)) !== first.button;
        isStray = isElsewhere && !(first?.button && button && isMeantToo(button, first.button));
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
        // It was drawn anew in between, or is a veil that leaves the focus where it is, and so had no mousedown. A click by code has no number.
        if (event.detail === 1 && findButton(event.target) !== first?.button) {
            first = undefined;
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
