import {LOCALES} from '@src/constants/locales';

/** The code of a language that the client knows. Codes are compared letter by letter. */
export type Locale = (typeof LOCALES)[keyof typeof LOCALES];

const {EN, ES, DE, FR, IT, JA, NL, PL, PT_BR, ZH_HANS} = LOCALES;

/** Languages with emoji names of their own. */
const FULLY_SUPPORTED_LOCALES: readonly Locale[] = [EN, ES];

const PARTIALLY_SUPPORTED_LOCALES: readonly Locale[] = [DE, FR, IT, JA, NL, PL, PT_BR, ZH_HANS];

/** What each language calls itself; shown untranslated. */
export const LOCALE_NAMES: Record<Locale, string> = {
    [EN]: 'English',
    [ES]: 'Español',
    [DE]: 'Deutsch',
    [FR]: 'Français',
    [IT]: 'Italiano',
    [JA]: '日本語',
    [NL]: 'Nederlands',
    [PL]: 'Polski',
    [PT_BR]: 'Português (BR)',
    [ZH_HANS]: '中文 (简体)',
};

/** All languages in the order of their names. */
export const SORTED_LOCALES: readonly Locale[] = [...FULLY_SUPPORTED_LOCALES, ...PARTIALLY_SUPPORTED_LOCALES].sort((a, b) =>
    LOCALE_NAMES[a].localeCompare(LOCALE_NAMES[b], LOCALES.DEFAULT),
);

export function isSupportedLocale(code: string | null | undefined): code is Locale {
    return SORTED_LOCALES.some((locale) => locale === code);
}

export function isFullySupportedLocale(code: string | null | undefined): code is typeof EN | typeof ES {
    return FULLY_SUPPORTED_LOCALES.some((locale) => locale === code);
}
