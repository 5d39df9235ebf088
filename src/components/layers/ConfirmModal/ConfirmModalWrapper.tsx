import {useState} from 'react';
import {KeyboardShortcutComponent} from '@src/components/controls/Button/KeyboardShortcutComponent';
import {ModalResultAction} from '../Modal';
import type {ModalCloser, ModalResult} from '../Modal';
import {ConfirmModal} from './ConfirmModal';
import type {ConfirmModalProps} from './ConfirmModal';

export type Question = Omit<ConfirmModalProps, 'isVisible' | 'onConfirm' | 'onCancel' | 'onModalHide' | 'children'>;

/** The confirmation dialog for `showModal`. It answers once it is gone. */
export function ConfirmModalWrapper({closeModal, ...question}: Question & ModalCloser) {
    const [action, setAction] = useState<ModalResult['action']>();
    const confirm = () => setAction(action ?? ModalResultAction.CONFIRM);
    return (
        <ConfirmModal
            shouldHandleNavigationBack
            {...question}
            isVisible={!action}
            onConfirm={confirm}
            onCancel={() => setAction(action ?? ModalResultAction.CLOSE)}
            onModalHide={() => closeModal({action: action ?? ModalResultAction.CLOSE})}
        >
            <KeyboardShortcutComponent isPressOnEnterActive isLoading={question.isConfirmLoading} onPress={confirm} />
        </ConfirmModal>
    );
}
