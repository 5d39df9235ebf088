import {use} from 'react';
import {LocaleContext} from '@src/hooks/formats/LocaleContext';

/** Texts, numbers and dates in the user's language. */
export function useLocalize() {
    const value = use(LocaleContext);
    if (!value) {
        throw new Error('LocaleContext was null! Are you sure that you wrapped the component under a <LocaleContextProvider>?');
    }
    return value;
}
