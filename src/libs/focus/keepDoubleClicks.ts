import {isField} from './focusedElement';

/** It was meant for what the first click has pressed, so it closes nothing that has opened since. */
export const isSecondClick = ({detail}: Pick<UIEvent, 'detail'>) => detail > 1;

/**
 * The second click of a double click marks the word under it and takes the focus along. Where the first one pressed a button that has gone
 * since, nobody meant that: the focus stays where that button has led. The second click still presses what has come in the button's place.
 */
export function keepDoubleClicks() {
    let pressed: Element | null = null;
    let isStray = false;
    const follow = (event: MouseEvent) => {
        const target = event.target instanceof Element ? event.target : null;
        if (!isSecondClick(event)) {
            pressed = target?.closest('.pressable') ?? null;
        }
        isStray = isSecondClick(event) && !!pressed && !pressed.contains(target) && !isField(target);
        if (isStray && !target?.closest('.pressable')) {
            event.preventDefault();
        }
    };
    const endPress = () => {
        isStray = false;
    };
    const keepUnmarked = (event: Event) => {
        if (isStray) {
            event.preventDefault();
        }
    };
    document.addEventListener('mousedown', follow, true);
    document.addEventListener('mouseup', endPress, true);
    document.addEventListener('selectstart', keepUnmarked, true);
    return () => {
        document.removeEventListener('mousedown', follow, true);
        document.removeEventListener('mouseup', endPress, true);
        document.removeEventListener('selectstart', keepUnmarked, true);
    };
}
