import SCREENS from '@src/constants/SCREENS';
import {getFocusedRoute, isReportOpenInRightModal} from '@src/libs/Navigation/helpers/state';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import type {RootState} from '@src/libs/Navigation/types';

type FocusMain = () => void;
type FocusEdit = (options?: unknown) => void;

const SCREENS_WITH_COMPOSER = new Set<string | undefined>([SCREENS.REPORT, SCREENS.SEARCH.MONEY_REQUEST_REPORT]);

const hasFocus = (element: HTMLElement | null) => !!element && document.activeElement === element;

let focusMain: FocusMain | undefined;
let focusEdit: FocusEdit | undefined;

/** Says how a composer takes the focus: the one in which a message is edited, or the main one. */
function onComposerFocus(callback: FocusEdit, isEditComposer = false) {
    if (isEditComposer) {
        focusEdit = callback;
    } else {
        focusMain = callback;
    }
}

function isChatInFront() {
    const state = navigationRef.isReady() ? (navigationRef.getRootState() as RootState | undefined) : undefined;
    return !!state && (isReportOpenInRightModal(state) || SCREENS_WITH_COMPOSER.has(getFocusedRoute(state)?.name));
}

/** Gives the focus to the composer in use, if a chat is what the user looks at. */
function focus(options?: unknown) {
    if (!isChatInFront()) {
        return;
    }
    if (focusEdit) {
        focusEdit(options);
    } else {
        focusMain?.();
    }
}

/** Gives the focus back to the composer that something was opened from, also while a message is edited. */
function refocus(composer: 'main' | 'edit') {
    if (composer === 'edit') {
        focus();
    } else if (isChatInFront()) {
        focusMain?.();
    }
}

function clear(isEditComposer = false) {
    if (isEditComposer) {
        ComposerFocusManager.editComposerRef.current = null;
        focusEdit = undefined;
    } else {
        focusMain = undefined;
    }
}

/** Knows the fields in which messages are written and edited. Each composer hands in its own element. */
export const ComposerFocusManager = {
    composerRef: {current: null as HTMLElement | null},
    editComposerRef: {current: null as HTMLElement | null},
    isFocused: () => hasFocus(ComposerFocusManager.composerRef.current),
    isEditFocused: () => hasFocus(ComposerFocusManager.editComposerRef.current),
    onComposerFocus,
    focus,
    refocus,
    clear,
    // A telephone would open its keyboard once more; a desktop has nothing to prevent
    preventComposerFocusOnFirstResponderOnce: () => {},
    preventEditComposerFocusOnFirstResponderOnce: () => {},
};
