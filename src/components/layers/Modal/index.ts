export {getModalInAnimation, getModalInAnimationStyle, getModalOutAnimation} from './animations';
export type {ModalAnimationIn, ModalAnimationOut} from './animations';
export {Modal} from './Modal';
export type {ModalProps} from './Modal';
export {ModalProvider} from './ModalProvider';
export {ModalResultAction} from './PromiseModalContext';
export type {ModalCloser, ModalResult, ShowModalOptions} from './PromiseModalContext';
export type {ModalType, WindowPosition} from './types';
export {useModal} from './useModal';
