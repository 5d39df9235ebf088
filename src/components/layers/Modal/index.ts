export {Modal} from './Modal';
export type {ModalProps} from './Modal';
export {ModalProvider} from './ModalProvider';
export {ModalResultAction} from './PromiseModalContext';
export type {ModalCloser, ModalResult} from './PromiseModalContext';
export type {WindowPosition} from './types';
export {useModal} from './useModal';
