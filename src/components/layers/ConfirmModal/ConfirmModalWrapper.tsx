/*
 * Keeps the user's first answer, which hides the dialog, and passes it to closeModal once the
 * dialog has gone.
 */
import {useState} from 'react';
import {ModalResultAction} from '../Modal';
import type {ModalCloser, ModalResult} from '../Modal';
import {ConfirmModal} from './ConfirmModal';
import type {ConfirmModalProps} from './ConfirmModal';

export type Question = Omit<ConfirmModalProps, 'isVisible' | 'onConfirm' | 'onCancel' | 'onModalHide'>;

/** The confirmation dialog for `showModal`. It answers once it is gone. */
export function ConfirmModalWrapper({closeModal, ...question}: Question & ModalCloser) {
    // Undefined while the question stands, so it also decides visibility.
    const [result, setResult] = useState<ModalResult>();
    // An answer already stored is set again unchanged. The time is that of the press, not of the
    // closing.
    const choose = (action: ModalResult['action']) => setResult(result ?? {action, chosenAt: performance.now()});
    return (
        <ConfirmModal
            shouldHandleNavigationBack
            {...question}
            isVisible={!result}
            onConfirm={() => choose(ModalResultAction.CONFIRM)}
            onCancel={() => choose(ModalResultAction.CLOSE)}
            onModalHide={() => closeModal(result)}
        />
    );
}
