export {FormElement} from './FormElement';
export {useFormFields} from './FormContext';
export {FormProvider} from './FormProvider';
export type {FormHandle, FormProviderProps} from './FormProvider';
export {FormWrapper} from './FormWrapper';
export type {FormWrapperProps} from './FormWrapper';
export {InputWrapper} from './InputWrapper';
export type {InputWrapperProps} from './InputWrapper';
export type {FormControl, FormErrorsOf, FormValuesOf, InputIDOf, KnownFormID} from './types';
