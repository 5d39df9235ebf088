import {use} from 'react';
import {PromiseModalContext} from './PromiseModalContext';

/** Opens modals from code: `const {action} = await showModal({component: ConfirmModalWrapper, props})`. */
export function useModal() {
    return use(PromiseModalContext);
}
