/** @public */
export {useInputBlurContext} from './InputBlurContext';
/** @public */
export {isTextInputFocused} from './isTextInputFocused';
export {TextInput} from './TextInput';
export type {TextInputElement, TextInputProps, TextSelection} from './types';
