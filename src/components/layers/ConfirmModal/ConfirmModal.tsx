/*
 * Puts ConfirmContent into a Modal and ties the two together. Props are split in two: the ones
 * named in the signature go to Modal or are handled here, the rest travel on as content. The
 * parent controls visibility; answering calls onConfirm or onCancel but hides nothing by itself.
 */
import {useId, useRef} from 'react';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Modal} from '../Modal';
import type {ModalProps} from '../Modal';
import {ConfirmContent} from './ConfirmContent';
import type {ConfirmContentProps} from './ConfirmContent';

/**
 * A name added here must also be taken out in the signature below and given to Modal, or it ends
 * up among the content and has no effect.
 */
type PassedOn =
    | 'onBackdropPress'
    | 'onModalHide'
    | 'shouldSetModalVisibility'
    | 'shouldEnableNewFocusManagement'
    | 'restoreFocusType'
    | 'shouldHandleNavigationBack'
    | 'shouldIgnoreBackHandlerDuringTransition';

/**
 * The ref and the prompt's id are left out because the component makes them itself.
 */
export interface ConfirmModalProps extends Omit<ConfirmContentProps, 'confirmButtonRef' | 'promptID'>, Pick<ModalProps, PassedOn> {
    isVisible: boolean;
}

/** Asks a question that stops everything else until it is answered. */
export function ConfirmModal({
    isVisible,
    onConfirm,
    onCancel = () => {},
    onBackdropPress,
    onModalHide,
    shouldSetModalVisibility = true,
    shouldEnableNewFocusManagement,
    restoreFocusType,
    shouldHandleNavigationBack,
    shouldIgnoreBackHandlerDuringTransition,
    ...content
}: ConfirmModalProps) {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // One id on both sides: the prompt carries it and the dialog refers to it as its description.
    const promptID = useId();
    // Empty until the button is mounted, so initialFocus reads it inside a function, with the body
    // as a fallback.
    const confirmButton = useRef<HTMLDivElement>(null);

    return (
        <Modal
            isVisible={isVisible}
            type={isSmallScreenWidth ? CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED : CONST.MODAL.MODAL_TYPE.CONFIRM}
            onClose={onCancel}
            onBackdropPress={onBackdropPress}
            onModalHide={onModalHide}
            shouldSetModalVisibility={shouldSetModalVisibility}
            innerContainerStyle={styles.pv0}
            initialFocus={() => confirmButton.current ?? document.body}
            accessibilityLabel={content.title || undefined}
            aria-describedby={promptID}
            shouldEnableNewFocusManagement={shouldEnableNewFocusManagement}
            restoreFocusType={restoreFocusType}
            shouldHandleNavigationBack={shouldHandleNavigationBack}
            shouldIgnoreBackHandlerDuringTransition={shouldIgnoreBackHandlerDuringTransition}
        >
            <ConfirmContent
                {...content}
                promptID={promptID}
                confirmButtonRef={confirmButton}
                contentStyles={[isSmallScreenWidth && content.shouldShowDismissIcon && styles.mt2, content.contentStyles]}
                onConfirm={() => {
                    // A press that comes while the dialog leaves is one too many
                    if (isVisible) {
                        // Only confirming is guarded; onCancel is passed on even when the dialog
                        // is no longer visible.
                        onConfirm();
                    }
                }}
                onCancel={onCancel}
            />
        </Modal>
    );
}
