import {isField} from './focusedElement';

/**
 * The second click of a double click marks the word under it. Where the first one pressed a button that has gone since, nobody meant that
 * word.
 */
export function keepDoubleClicks() {
    let pressed: Element | null = null;
    const follow = (event: MouseEvent) => {
        const target = event.target instanceof Element ? event.target : null;
        if (event.detail < 2) {
            pressed = target?.closest('.pressable') ?? null;
        } else if (pressed && !pressed.contains(target) && !isField(target)) {
            event.preventDefault();
        }
    };
    document.addEventListener('mousedown', follow, true);
    return () => document.removeEventListener('mousedown', follow, true);
}
