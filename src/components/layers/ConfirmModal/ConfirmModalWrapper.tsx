import {useState} from 'react';
import {KeyboardShortcutComponent} from '@src/components/controls/Button/KeyboardShortcutComponent';
import {ModalResultAction} from '../Modal';
import type {ModalCloser, ModalResult} from '../Modal';
import {ConfirmModal} from './ConfirmModal';
import type {ConfirmModalProps} from './ConfirmModal';

export type Question = Omit<ConfirmModalProps, 'isVisible' | 'onConfirm' | 'onCancel' | 'onModalHide' | 'children'>;

/** The confirmation dialog for `showModal`. It answers once it is gone. */
export function ConfirmModalWrapper({closeModal, ...question}: Question & ModalCloser) {
    const [result, setResult] = useState<ModalResult>();
    const choose = (action: ModalResult['action']) => setResult(result ?? {action, chosenAt: performance.now()});
    const confirm = () => choose(ModalResultAction.CONFIRM);
    return (
        <ConfirmModal
            shouldHandleNavigationBack
            {...question}
            isVisible={!result}
            onConfirm={confirm}
            onCancel={() => choose(ModalResultAction.CLOSE)}
            onModalHide={() => closeModal(result)}
        >
            <KeyboardShortcutComponent isPressOnEnterActive isLoading={question.isConfirmLoading} onPress={confirm} />
        </ConfirmModal>
    );
}
