import {isField} from './focusedElement';

/** Two presses within this time are one double press. */
export const DOUBLE_PRESS = 500;

/** It was meant for what the first click has pressed, so it closes nothing that has opened since. */
export const isSecondClick = ({detail}: Pick<UIEvent, 'detail'>) => detail > 1;

const BUTTON = '.pressable:not(.pressable-still), a, [role="link"], [role="option"]';

const findButton = (target: EventTarget | null) => (target instanceof Element ? target.closest(BUTTON) : null);
const nameOf = (button: Element) => button.textContent || button.getAttribute('aria-label');

/**
 * Whether people mean a button by a further click although the last one was on another element. They saw it through a veil, which has gone
 * with that click; or it stands in the place of one with the same name, and is a step, such as the way back, or they click steadily, as
 * through pages that are filled already.
 */
const isMeantToo = (button: Element, pressed: Element, isSteady: boolean) =>
    !!pressed.closest('[data-veil]') || (nameOf(button) === nameOf(pressed) && (isSteady || button.matches('[data-step]')));

/**
 * The second click of a double click marks the word under it, takes the focus along and presses what is there. Where something else has come
 * in the place of what the first one was on, nobody meant that: the focus stays where the first one has led.
 */
export function keepDoubleClicks() {
    /** What the last click that was heard was on, and where; nothing if it reached no more of what it had begun on. */
    let heard: {button: Element | null; x: number; y: number; at: number} | undefined;
    let isElsewhere = false;
    let isStray = false;
    const follow = (event: MouseEvent) => {
        const button = findButton(event.target);
        isElsewhere =
            isSecondClick(event) &&
            !!heard &&
            button !== heard.button &&
            !isField(event.target) &&
            // Fingers are quick enough to press the key beside the first one
            findButton(document.elementFromPoint(heard.x, heard.y)) !== heard.button;
        const isSteady = !!heard && event.timeStamp - heard.at > DOUBLE_PRESS;
        isStray = isElsewhere && !(heard?.button && button && isMeantToo(button, heard.button, isSteady));
        if (isStray) {
            event.preventDefault();
        } else {
            heard = {button, x: event.clientX, y: event.clientY, at: event.timeStamp};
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
        if (event.detail === 1 && findButton(event.target) !== heard?.button) {
            heard = undefined;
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
