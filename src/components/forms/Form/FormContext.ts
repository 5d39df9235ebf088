/*
 * Hands one FormFields object down to the inputs through React context, and throws where no form
 * surrounds them.
 */
import {createContext, use} from 'react';
import type {FormFields} from './FormFields';

export const FormContext = createContext<FormFields | null>(null);

/** The form around an input. */
export function useFormFields(): FormFields {
    const fields = use(FormContext);
    if (!fields) {
        throw new Error('Registered input should be wrapped with FormWrapper');
    }
    return fields;
}
