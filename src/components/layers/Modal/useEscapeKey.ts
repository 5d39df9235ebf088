import CONST from '@src/constants/CONST';
import {useKeyboardShortcut} from '@src/hooks/focus/useKeyboardShortcut';

/** Popovers listen to the release of the key: a press that closed a dialog must not close the popover under it too. */
function swallowRelease(event: KeyboardEvent) {
    if (event.key === CONST.KEYBOARD_SHORTCUTS.ESCAPE.shortcutKey) {
        event.stopImmediatePropagation();
        window.removeEventListener('keyup', swallowRelease, true);
    }
}

/** Gives the Escape key to whatever was shown last. */
export function useEscapeKey(isActive: boolean, onEscape: () => void) {
    useKeyboardShortcut(
        CONST.KEYBOARD_SHORTCUTS.ESCAPE,
        () => {
            window.addEventListener('keyup', swallowRelease, true);
            onEscape();
        },
        {isActive},
    );
}
