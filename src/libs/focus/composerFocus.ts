/*
 * Puts the caret into a composer, either at once or after three waits: until the store shows no
 * visible modal, until the newest modal gives up the focus, and then for the delay. Without a
 * field, or with the emoji picker showing, it does nothing.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isEmojiPickerVisible} from '@src/libs/text/emojiPickerHandle';
import {ModalFocusManager} from './ModalFocusManager';

type Field = HTMLInputElement | HTMLTextAreaElement;

interface Selection {
    start: number;
    end: number;
}

function whenNoModalIsOpen(): Promise<void> {
    if (!Lodex.getCached(LODEXKEYS.MODAL)?.isVisible) {
        return Promise.resolve();
    }
    return new Promise((resolve) => {
        const connection = Lodex.connectWithoutView({
            key: LODEXKEYS.MODAL,
            callback: (modal) => {
                if (!modal?.isVisible) {
                    resolve();
                    // Put off by a microtask because the callback may run before connection has
                    // its value.
                    queueMicrotask(() => Lodex.disconnect(connection));
                }
            },
        });
    });
}

/** Makes the function that puts the caret into a composer: at once, or once whatever lies over it has gone. */
export function focusComposerWithDelay(input: Field | null, delay: number = CONST.COMPOSER_FOCUS_DELAY) {
    return async (shouldDelay = false, forcedSelection?: Selection) => {
        if (!input || isEmojiPickerVisible()) {
            return;
        }
        const select = () => forcedSelection && input.setSelectionRange(forcedSelection.start, forcedSelection.end);
        if (!shouldDelay) {
            input.focus();
            select();
            return;
        }
        await whenNoModalIsOpen();
        // Asked only now, since it picks the newest modal at the moment of the call.
        await ModalFocusManager.isReadyToFocus();
        // The selection is in place before the focus arrives.
        select();
        setTimeout(() => input.focus(), delay);
    };
}
