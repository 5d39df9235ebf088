/*
 * Shows the full magic code page in a modal docked at the right. Visibility belongs to the caller:
 * the Back button, a press on the backdrop and the modal itself all just call onClose, and the
 * caller then has to set isVisible to false.
 */
import CONST from '@src/constants/CONST';
import {Modal} from '@src/components/layers/Modal';
import {ValidateCodeActionContent} from './ValidateCodeActionContent';
import type {ValidateCodeActionContentProps} from './ValidateCodeActionContent';

export interface ValidateCodeActionModalProps extends ValidateCodeActionContentProps {
    isVisible: boolean;
    /**
     * Required here, though optional for the page inside, since the pane cannot close itself.
     */
    onClose: () => void;
    onModalHide?: () => void;
    shouldHandleNavigationBack?: boolean;
    disableAnimation?: boolean;
}

/** Asks for a magic code in a pane over the page. */
export function ValidateCodeActionModal({
    isVisible,
    onClose,
    onModalHide,
    shouldHandleNavigationBack,
    disableAnimation = false,
    ...content
}: ValidateCodeActionModalProps) {
    // With disableAnimation false the spread adds nothing, so the modal keeps its own timings.
    return (
        <Modal
            type={CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED}
            isVisible={isVisible}
            onClose={onClose}
            onBackdropPress={onClose}
            onModalHide={onModalHide}
            shouldHandleNavigationBack={shouldHandleNavigationBack}
            shouldUseModalPaddingStyle={false}
            accessibilityLabel={content.title}
            {...(disableAnimation && {animationInTiming: 1, animationOutTiming: 1})}
        >
            <ValidateCodeActionContent {...content} onClose={onClose} />
        </Modal>
    );
}
