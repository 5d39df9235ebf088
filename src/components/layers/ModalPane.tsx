/*
 * Puts titled content into a modal docked at the right, whose own ways of closing and whose
 * header's back button call the same `onClose`. The owner holds `isVisible`, so the pane only asks
 * to be hidden and stays until that prop changes.
 */
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {Modal} from './Modal';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';

interface ModalPaneProps {
    testID: string;
    title: string;
    isVisible: boolean;
    onClose: () => void;
    onModalHide?: () => void;
    onBackdropPress?: () => void;
    /** The browser's way back closes the pane. */
    shouldHandleNavigationBack?: boolean;
    children: ReactNode;
}

/** A pane beside the page that is no step of the navigation. */
export function ModalPane({testID, title, children, onClose, ...modal}: ModalPaneProps) {
    // The spread stands first, so that the props fixed after it win over it.
    return (
        <Modal
            {...modal}
            type={CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED}
            accessibilityLabel={title}
            enableEdgeToEdgeBottomSafeAreaPadding
            onClose={onClose}
        >
            <ScreenWrapper includePaddingTop={false} testID={testID}>
                <HeaderWithBackButton title={title} onBackButtonPress={onClose} />
                {children}
            </ScreenWrapper>
        </Modal>
    );
}
