import CONST from '@src/constants/CONST';
import {copySelectionToClipboard} from '@src/libs/text/copySelectionToClipboard';
import {useKeyboardShortcut} from './useKeyboardShortcut';

/** Lets the copy shortcut take what is selected outside text fields. */
export function useCopySelectionHelper() {
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.COPY, copySelectionToClipboard, {captureOnInputs: false});
}
