export {ConfirmModal} from './ConfirmModal';
export type {Question} from './ConfirmModalWrapper';
export {useConfirmModal} from './useConfirmModal';
export {useConsent} from './useConsent';
