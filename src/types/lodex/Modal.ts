import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** What lies over the screens. */
export interface Modal {
    type?: ValueOf<typeof CONST.MODAL.MODAL_TYPE> | null;
    isVisible?: boolean;
    willAlertModalBecomeVisible?: boolean;
    isPopover?: boolean;
    /** The Escape key leaves the shown modal open. */
    disableDismissOnEscape?: boolean;
}
