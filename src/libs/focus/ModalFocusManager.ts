import CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {getFocusedField} from './focusedElement';

export type RestoreFocusType = ValueOf<typeof CONST.MODAL.RESTORE_FOCUS_TYPE>;

/** What a modal broke off when it opened. */
interface Interruption {
    input?: HTMLElement;
    isInUploadingContext: boolean;
}

interface Readiness {
    promise: Promise<void>;
    resolve: () => void;
}

let lastID = 0;
let savedInput: HTMLElement | undefined;
const interruptions = new Map<number, Interruption>();
/** The modals that are open, oldest first. */
const openModals: number[] = [];
/** Who still holds the focus, or is only just leaving. */
const readiness = new Map<number, Readiness>();

function focusInput(input: HTMLElement | undefined, shouldIgnoreFocused: boolean) {
    if (shouldIgnoreFocused || !getFocusedField()) {
        input?.focus();
    }
}

function forgetWhere(matches: (interruption: Interruption) => boolean) {
    for (const [modalID, interruption] of interruptions) {
        if (matches(interruption)) {
            interruptions.delete(modalID);
        }
    }
}

const getReadiness = (modalID = [...readiness.keys()].at(-1)) => (modalID === undefined ? undefined : readiness.get(modalID));

/**
 * Gives the caret back to the field in which somebody was typing when a modal opened. Of modals that lie over each other,
 * the last one to go does it. What opened a modal gets the focus back from the modal's own trap; this one also knows fields
 * that had lost it by then, and fields that are to wait for a later modal.
 */
export const ModalFocusManager = {
    getId(): number {
        lastID += 1;
        return lastID;
    },

    /** For a press that opens a modal: by the time the modal is there, the field has lost the focus to the button. */
    saveFocusedInput() {
        savedInput = getFocusedField();
    },

    /** The press opened nothing after all. */
    clearFocusedInput() {
        if (savedInput) {
            setTimeout(() => {
                savedInput = undefined;
            }, CONST.ANIMATION_IN_TIMING);
        }
    },

    /** Forgets a field that leaves the page. */
    releaseInput(input: HTMLElement | null) {
        if (!input) {
            return;
        }
        if (savedInput === input) {
            savedInput = undefined;
        }
        forgetWhere((interruption) => interruption.input === input);
    },

    /** A modal opens: whoever types is interrupted. */
    saveFocusState(modalID: number, isInUploadingContext = false, shouldClearSameContext = false) {
        const input = savedInput ?? getFocusedField();
        savedInput = undefined;
        if (openModals.includes(modalID)) {
            return;
        }
        openModals.push(modalID);
        if (shouldClearSameContext) {
            forgetWhere((interruption) => interruption.isInUploadingContext === isInUploadingContext);
        }
        interruptions.set(modalID, {input, isInUploadingContext});
        input?.blur();
    },

    /** A modal is gone: the field that it interrupted goes on, or is handed to the modal that now lies on top. */
    restoreFocusState(
        modalID: number | undefined,
        shouldIgnoreFocused = false,
        restoreFocusType: RestoreFocusType = CONST.MODAL.RESTORE_FOCUS_TYPE.DEFAULT,
        isInUploadingContext = false,
    ) {
        const position = modalID === undefined ? -1 : openModals.indexOf(modalID);
        if (modalID === undefined || position < 0) {
            return;
        }
        const wasOnTop = position === openModals.length - 1;
        openModals.splice(position, 1);
        if (restoreFocusType === CONST.MODAL.RESTORE_FOCUS_TYPE.PRESERVE) {
            return;
        }
        const input = interruptions.get(modalID)?.input;
        interruptions.delete(modalID);
        if (restoreFocusType === CONST.MODAL.RESTORE_FOCUS_TYPE.DELETE) {
            return;
        }
        const modalOnTop = interruptions.get(openModals.at(-1) ?? 0);
        if (!wasOnTop && modalOnTop) {
            modalOnTop.input = input ?? modalOnTop.input;
        } else if (input) {
            focusInput(input, shouldIgnoreFocused);
        } else {
            ModalFocusManager.tryRestoreTopmostFocus(shouldIgnoreFocused, isInUploadingContext);
        }
    },

    /** Goes back to the field that the last modal left for later. */
    tryRestoreTopmostFocus(shouldIgnoreFocused: boolean, isInUploadingContext = false) {
        const [modalID, interruption] =
            [...interruptions].findLast(([, {input, ...rest}]) => input && rest.isInUploadingContext === isInUploadingContext) ?? [];
        if (modalID !== undefined && !openModals.includes(modalID)) {
            interruptions.delete(modalID);
            focusInput(interruption?.input, shouldIgnoreFocused);
        }
    },

    /** From now on whoever wants the focus waits for this modal. */
    resetReadyToFocus(modalID: number) {
        if (readiness.has(modalID)) {
            return;
        }
        let resolve = () => {};
        const promise = new Promise<void>((fulfil) => {
            resolve = fulfil;
        });
        readiness.set(modalID, {promise, resolve});
    },

    /** A modal, or else the newest one, needs the focus no more. */
    setReadyToFocus(modalID = [...readiness.keys()].at(-1)) {
        if (modalID !== undefined) {
            readiness.get(modalID)?.resolve();
            readiness.delete(modalID);
        }
    },

    /** Settles once a modal, or else the newest one, needs the focus no more. */
    isReadyToFocus: (modalID?: number): Promise<void> => getReadiness(modalID)?.promise ?? Promise.resolve(),

    async refocusAfterModalFullyClosed(modalID: number, restoreFocusType?: RestoreFocusType, isInUploadingContext?: boolean) {
        await ModalFocusManager.isReadyToFocus(modalID);
        ModalFocusManager.restoreFocusState(modalID, false, restoreFocusType, isInUploadingContext);
    },
};
