import {createContext} from 'react';
import type {Locale} from '@src/languages/locales';
import type {HTMLParameters, TranslationParameters, TranslationPath} from '@src/languages/types';
import type {Timezone} from '@src/types/lodex/people/PersonalDetails';
import {aroundScreens} from '@src/libs/Navigation/aroundScreens';

/** What depends on where a person lives. */
interface PersonalFormats {
    formatPhoneNumber: (phoneNumber: string | null | undefined) => string;
    /** A database time, or now, as the clocks of the user show it. */
    getLocalDateFromDatetime: (datetime?: string, currentSelectedTimezone?: string) => Date;
    /** "Today at 9:05 AM". */
    datetimeToCalendarTime: (datetime: string, shouldIncludeTimezone?: boolean, isLowercase?: boolean) => string;
    /** "5 minutes ago". */
    datetimeToRelative: (datetime: string) => string;
}

export type CreatePersonalFormats = (person: {locale: Locale; countryCode: number | undefined; timezone: Timezone}) => PersonalFormats;

/** What screens get from `useLocalize`. The language and, for dates, the user's time zone are filled in. */
export interface LocaleContextValue extends PersonalFormats {
    /** The text of a key. Names and titles go in as they are. */
    translate: <Path extends TranslationPath>(key: Path, ...parameters: TranslationParameters<Path>) => string;
    /** The same for a text that is drawn as HTML: its parameters are escaped, unless they are `markup`. */
    translateHTML: <Path extends TranslationPath>(key: Path, ...parameters: HTMLParameters<Path>) => string;
    /** What parts the texts that a screen puts together, and what ends them: Japanese and Chinese write no space. */
    wordSpace: string;
    fullStop: string;
    preferredLocale: Locale;
    /** For sorting names. */
    localeCompare: (a: string, b: string) => number;
    numberFormat: (number: number, options?: Intl.NumberFormatOptions) => string;
    toLocaleDigit: (digit: string) => string;
    fromLocaleDigit: (digit: string) => string;
}

export const LocaleContext = aroundScreens(createContext<LocaleContextValue | null>(null));
