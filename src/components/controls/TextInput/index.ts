export {useInputBlurContext} from './InputBlurContext';
export {isTextInputFocused} from './isTextInputFocused';
export {TextInput} from './TextInput';
export type {TextInputElement, TextInputProps, TextSelection} from './types';
