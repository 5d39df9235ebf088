import {useLocalize} from '@src/hooks/useLocalize';
import {ModalResultAction, useModal} from '../Modal';
import {ConfirmModalWrapper} from './ConfirmModalWrapper';
import type {Question} from './ConfirmModalWrapper';

/** Dialogs without state of their own: `if (await ask({title, prompt, confirmText, danger: true})) remove();` */
export function useConfirmModal() {
    const {translate} = useLocalize();
    const {showModal} = useModal();
    // The same question is not asked a second time while it stands
    const show = (props: Question) =>
        showModal({component: ConfirmModalWrapper, props, id: [props.title, typeof props.prompt === 'string' && props.prompt].join()});
    return {
        /** Whether the user has agreed. */
        ask: async (question: Question) => {
            const askedAt = performance.now();
            const {action, chosenAt = askedAt} = await show({cancelText: translate('common.cancel'), ...question});
            // A key that is pressed twice can ask again while the dialog leaves, and that was not agreed to
            return action === ModalResultAction.CONFIRM && chosenAt >= askedAt;
        },
        /** Says something that can only be taken note of. */
        tell: (notice: Question) => void show({confirmText: translate('common.buttonConfirm'), shouldShowCancelButton: false, ...notice}),
    };
}
