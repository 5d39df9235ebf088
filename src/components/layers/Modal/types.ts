import type {ReactNode} from 'react';
import type CONST from '@src/constants/CONST';
import type {RestoreFocusType} from '@src/libs/focus/ModalFocusManager';
import type {StyleProp} from '@src/styles';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {FocusTrapForModalProps} from '../FocusTrap';
import type {LayoutHandler} from '@src/components/controls/useLayoutRef';
import type {ModalAnimationIn, ModalAnimationOut} from './animations';

export type ModalType = ValueOf<typeof CONST.MODAL.MODAL_TYPE>;
/** Distances from the edges of the window. */
export interface WindowPosition {
    top?: number;
    right?: number;
    bottom?: number;
    left?: number;
}

/** What screens say for telephones and for their keyboards, bars and gestures. A desktop window has none of these. */
interface TelephoneProps {
    avoidKeyboard?: boolean;
    swipeDirection?: 'up' | 'down' | 'left' | 'right';
    statusBarTranslucent?: boolean;
    navigationBarTranslucent?: boolean;
    hideModalContentWhileAnimating?: boolean;
    shouldUseModalPaddingStyle?: boolean;
    shouldIgnoreBackHandlerDuringTransition?: boolean;
    shouldEnableNewFocusManagement?: boolean;
}

export interface BaseModalProps extends TelephoneProps {
    isVisible: boolean;
    /** Asks the owner to hide the modal. The flag says that something else is about to open. */
    onClose: (isNavigating?: boolean) => void;
    /** Called in place of `onClose` when the backdrop is pressed. */
    onBackdropPress?: () => void;
    onModalWillShow?: () => void;
    onModalShow?: () => void;
    onModalWillHide?: () => void;
    onModalHide?: () => void;
    type?: ModalType;
    /** Whether the rest of the client is told of this modal. */
    shouldSetModalVisibility?: boolean;
    /** Style of the box that holds the content. */
    innerContainerStyle?: StyleProp;
    /** Style of the layer over the window, in which the box stands. */
    outerStyle?: StyleProp;
    /** Where a popover stands. */
    popoverAnchorPosition?: WindowPosition;
    animationIn?: ModalAnimationIn;
    animationOut?: ModalAnimationOut;
    animationInTiming?: number;
    animationOutTiming?: number;
    /** Without a backdrop the page under the modal can be used on. */
    hasBackdrop?: boolean;
    backdropOpacity?: number;
    customBackdrop?: ReactNode;
    /** Where the focus goes after closing: back to where it was, or nowhere. */
    restoreFocusType?: RestoreFocusType;
    initialFocus?: FocusTrapForModalProps['initialFocus'];
    shouldPreventScrollOnFocus?: boolean;
    /** The content runs to the foot of the window and keeps clear of the offline line by itself. */
    enableEdgeToEdgeBottomSafeAreaPadding?: boolean;
    /** Whether a docked modal stands beside the open help panel. */
    shouldApplySidePanelOffset?: boolean;
    /** Called with the size of the sheet when it is drawn and whenever it changes. */
    onLayout?: LayoutHandler;
    /** Names the modal for screen readers. */
    accessibilityLabel?: string;
    /** The ID of what it asks or says. */
    'aria-describedby'?: string;
    testID?: string;
    children?: ReactNode;
}
