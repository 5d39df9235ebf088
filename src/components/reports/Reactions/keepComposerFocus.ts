import type {MouseEvent} from 'react';

const SECONDARY_BUTTON = 2;

/** Whoever is writing keeps the caret while reacting. The other button opens a menu, which takes the focus. */
export function keepComposerFocus(event: MouseEvent<HTMLElement>) {
    if (event.button !== SECONDARY_BUTTON) {
        event.preventDefault();
    }
}
