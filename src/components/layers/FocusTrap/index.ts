/** @public */
export {FocusTrapContainerElement} from './FocusTrapContainerElement';
export {FocusTrapForModal} from './FocusTrapForModal';
export type {FocusTrapForModalProps} from './FocusTrapForModal';
export {FocusTrapForScreen} from './FocusTrapForScreen';
export type {FocusTrapForScreenProps} from './FocusTrapForScreen';
