import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {ComposerFocusManager} from '@src/libs/focus/ComposerFocusManager';
import type {Modal} from '@src/types/lodex/Modal';

/** Whether the composer of the open chat is there: it makes room while a message is edited in a narrow window. */
export function setShouldShowComposeInput(shouldShowComposeInput: boolean) {
    void Lodex.set(LODEXKEYS.SHOULD_SHOW_COMPOSE_INPUT, shouldShowComposeInput);
}

/** Remembers whether a message field has the focus. */
export function inputFocusChange(isFocused: boolean) {
    void Lodex.set(LODEXKEYS.INPUT_FOCUSED, isFocused);
}

let keptInput: HTMLElement | undefined;

/** Gives the focus back to the field that had it last, unless the main composer or a modal has taken it. */
export function composerFocusKeepFocusOn(input: HTMLElement, isFocused: boolean, modal: Modal | undefined, isInputFocusStored = false) {
    if (isFocused) {
        if (!isInputFocusStored) {
            inputFocusChange(true);
            input.focus();
        }
        keptInput = input;
        return;
    }
    if (isInputFocusStored || modal?.isVisible || modal?.willAlertModalBecomeVisible || !keptInput) {
        return;
    }
    if (ComposerFocusManager.isFocused()) {
        keptInput = undefined;
        return;
    }
    const kept = keptInput;
    requestAnimationFrame(() => kept.focus());
}
