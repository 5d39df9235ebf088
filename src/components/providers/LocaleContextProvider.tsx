import type {ReactNode} from 'react';
import {createPersonalFormats} from '@src/hooks/formats/createPersonalFormats';
import {LocaleProvider} from './LocaleProvider';

/** Texts, numbers and dates in the user's language for everything inside, which appears once the language is there. */
export function LocaleContextProvider({children}: {children: ReactNode}) {
    return <LocaleProvider createPersonalFormats={createPersonalFormats}>{children}</LocaleProvider>;
}
