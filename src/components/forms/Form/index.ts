export {useFormFields} from './FormContext';
export {FormNoteContext} from './FormNoteContext';
export {FormProvider} from './FormProvider';
export type {FormHandle, FormProviderProps} from './FormProvider';
export {InputWrapper} from './InputWrapper';
export type {InputWrapperProps} from './InputWrapper';
export type {FormErrorsOf, FormValuesOf, InputIDOf, KnownFormID} from './types';
