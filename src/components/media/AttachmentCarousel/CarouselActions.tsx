import CONST from '@src/constants/CONST';
import {useKeyboardShortcut} from '@src/hooks/focus/useKeyboardShortcut';

/** Lets the arrow keys turn the pages. In a text field or on a slider they belong to it. */
export function CarouselActions({onCycleThroughAttachments}: {onCycleThroughAttachments: (step: number) => void}) {
    const turn = (step: number) => (event: KeyboardEvent) => {
        // What has the focus may be gone with the page
        if (event.target instanceof HTMLElement) {
            event.target.blur();
        }
        onCycleThroughAttachments(step);
    };
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ARROW_LEFT, turn(-1), {captureOnInputs: false});
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ARROW_RIGHT, turn(1), {captureOnInputs: false});
    return null;
}
