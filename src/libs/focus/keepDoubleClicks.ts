import {isField} from './focusedElement';

/** It was meant for what the first click has pressed, so it closes nothing that has opened since. */
export const isSecondClick = ({detail}: Pick<UIEvent, 'detail'>) => detail > 1;

const nameOf = (button: Element) => button.textContent || button.getAttribute('aria-label');

/**
 * Whether people press a button by a second click although the first one was on another element: their page has drawn the button anew, as it
 * does with the title that turns an order round or the arrow to the next expense, or they saw it through the veil beside a pane.
 */
const isMeantToo = (button: Element, pressed: Element) => nameOf(button) === nameOf(pressed) || !!pressed.closest('#BaseOverlay');

/**
 * The second click of a double click marks the word under it, takes the focus along and presses what is there. Where the first one pressed a
 * button and something else has come in its place, nobody meant that: the focus stays where that button has led.
 */
export function keepDoubleClicks() {
    let pressed: Element | null = null;
    let isElsewhere = false;
    let isStray = false;
    const follow = (event: MouseEvent) => {
        const target = event.target instanceof Element ? event.target : null;
        const button = target?.closest('.pressable') ?? null;
        if (!isSecondClick(event)) {
            pressed = button;
        }
        isElsewhere = isSecondClick(event) && !!pressed && !pressed.contains(target) && !isField(target);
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
        if (isStray && isSecondClick(event)) {
            event.preventDefault();
            event.stopPropagation();
        }
    };
    document.addEventListener('mousedown', follow, true);
    document.addEventListener('mouseup', endPress, true);
    document.addEventListener('selectstart', keepUnmarked, true);
    document.addEventListener('click', keepUnpressed, true);
    return () => {
        document.removeEventListener('mousedown', follow, true);
        document.removeEventListener('mouseup', endPress, true);
        document.removeEventListener('selectstart', keepUnmarked, true);
        document.removeEventListener('click', keepUnpressed, true);
    };
}
