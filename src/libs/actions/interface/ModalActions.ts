import Lodex from '@lodex';
import type CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ValueOf} from '@src/types/utils/ValueOf';

type CloseModal = (isNavigating?: boolean) => void;

/** One entry for each visible modal, oldest first. */
const closeModals: CloseModal[] = [];

let afterClosing: (() => void) | undefined;
let isNavigatingAway: boolean | undefined;
let shouldCloseAllModals = false;

/** Registers how a visible modal is closed; the result takes it off the list again. */
function setCloseModal(onClose: CloseModal) {
    if (!closeModals.includes(onClose)) {
        closeModals.push(onClose);
    }
    return () => {
        const index = closeModals.indexOf(onClose);
        if (index !== -1) {
            closeModals.splice(index, 1);
        }
    };
}

/** Closes the topmost modal, or the one that lies `count` places below it. */
function closeTop(count = 0) {
    const index = Math.max(closeModals.length - 1 - Math.max(count, 0), 0);
    const [onClose] = closeModals.splice(index, 1);
    if (afterClosing) {
        onClose?.(isNavigatingAway);
    } else {
        onClose?.();
    }
}

/**
 * Closes the topmost modal, or all of them, and runs a callback once that is done: the way to open something else over
 * whatever is shown.
 */
function close(callback?: () => void, isNavigating = true, shouldCloseAll = false, count = 0) {
    if (!closeModals.length) {
        callback?.();
        return;
    }
    afterClosing = callback ?? afterClosing;
    shouldCloseAllModals = shouldCloseAll;
    isNavigatingAway = isNavigating;
    closeTop(count);
}

/** Every modal calls this once it is gone. */
function onModalDidClose() {
    if (!afterClosing) {
        return;
    }
    if (closeModals.length && shouldCloseAllModals) {
        closeTop();
        return;
    }
    // The callback may ask for the next closing: what it leaves here must stay
    const callback = afterClosing;
    afterClosing = undefined;
    isNavigatingAway = undefined;
    callback();
}

function setModalVisibility(isVisible: boolean, type: ValueOf<typeof CONST.MODAL.MODAL_TYPE> | null = null) {
    void Lodex.merge(LODEXKEYS.MODAL, {isVisible, type});
}

/** While this is set, the Escape key leaves the shown modal open. */
function setDisableDismissOnEscape(disableDismissOnEscape: boolean) {
    void Lodex.merge(LODEXKEYS.MODAL, {disableDismissOnEscape});
}

/** Says that a modal is about to be shown, so that text fields under it don't take the focus. */
function willAlertModalBecomeVisible(isVisible: boolean, isPopover = false) {
    void Lodex.merge(LODEXKEYS.MODAL, {willAlertModalBecomeVisible: isVisible, isPopover});
}

function areAllModalsHidden() {
    return closeModals.length === 0;
}

export {
    areAllModalsHidden,
    close,
    closeTop,
    onModalDidClose,
    setCloseModal,
    setDisableDismissOnEscape,
    setModalVisibility,
    willAlertModalBecomeVisible,
};
