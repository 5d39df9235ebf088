export {ConfirmModal} from './ConfirmModal';
export type {ConfirmModalProps} from './ConfirmModal';
export {ConfirmModalWrapper} from './ConfirmModalWrapper';
export type {Question} from './ConfirmModalWrapper';
export {useConfirmModal} from './useConfirmModal';
