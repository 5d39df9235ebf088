export {BaseTextInput} from './BaseTextInput';
export {InputBlurContextProvider, useInputBlurContext} from './InputBlurContext';
export {isTextInputFocused} from './isTextInputFocused';
export {TextInput} from './TextInput';
export {TextInputClearButton} from './TextInputClearButton';
export {TextInputLabel} from './TextInputLabel';
export {TextInputMeasurement} from './TextInputMeasurement';
export type {MaskNotation, TextInputElement, TextInputProps, TextSelection} from './types';
