import CONST from '@src/constants/CONST';
import {isMobileChrome, isSafari} from '@src/libs/platform/device/Browser';

const COMPOSITION_KEY_CODE = 229;

/** Whether an Enter only accepts what an input method offers, and is no Enter for the client. */
export function isEnterWhileComposition(event: KeyboardEvent): boolean {
    if (isMobileChrome()) {
        return false;
    }
    if (isSafari()) {
        // Safari ends the composition before it reports the key.
        return event.keyCode === COMPOSITION_KEY_CODE;
    }
    return event.key === CONST.KEYBOARD_SHORTCUTS.ENTER.shortcutKey && event.isComposing;
}
