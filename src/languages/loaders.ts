/*
 * Maps each locale to functions that fetch its texts through dynamic imports, so a bundler can
 * split the languages into chunks of their own. A caller picks the entry for a locale, then calls
 * the loader for the full table, the visitor texts or the date-fns locale. The imports sit inside
 * the functions, so building the map fetches no language. The record type demands an entry for
 * each locale: a new code without one does not compile.
 */
import type {Locale as DateLocale} from 'date-fns';
import {LOCALES} from '@src/constants/locales';
import type {Locale} from './locales';
import type {TranslationTable, VisitorTexts} from './types';

/**
 * A loader's promise rejects when its import fails; nothing here catches that, so the caller has
 * to. Callers must also cope with a missing dates loader.
 */
interface LanguageLoader {
    all: () => Promise<TranslationTable>;
    /** The texts of the pages for visitors alone: a tenth of all. */
    forVisitors: () => Promise<VisitorTexts>;
    /** English is built into the date library. */
    dates?: () => Promise<DateLocale>;
}

/** Each language is fetched when somebody chooses it. */
export const loaders: Record<Locale, LanguageLoader> = {
    [LOCALES.EN]: {
        // The path has to stay a plain string literal, because bundlers find the chunk by reading
        // it.
        all: async () => (await import('./en')).en,
        forVisitors: async () => (await import('./en/forVisitors')).enForVisitors,
    },
    [LOCALES.DE]: {
        all: async () => (await import('./de')).de,
        forVisitors: async () => (await import('./de/forVisitors')).deForVisitors,
        dates: async () => (await import('date-fns/locale/de')).de,
    },
    [LOCALES.ES]: {
        all: async () => (await import('./es')).es,
        forVisitors: async () => (await import('./es/forVisitors')).esForVisitors,
        dates: async () => (await import('date-fns/locale/es')).es,
    },
    [LOCALES.FR]: {
        all: async () => (await import('./fr')).fr,
        forVisitors: async () => (await import('./fr/forVisitors')).frForVisitors,
        dates: async () => (await import('date-fns/locale/fr')).fr,
    },
    [LOCALES.IT]: {
        all: async () => (await import('./it')).it,
        forVisitors: async () => (await import('./it/forVisitors')).itForVisitors,
        dates: async () => (await import('date-fns/locale/it')).it,
    },
    [LOCALES.JA]: {
        all: async () => (await import('./ja')).ja,
        forVisitors: async () => (await import('./ja/forVisitors')).jaForVisitors,
        dates: async () => (await import('date-fns/locale/ja')).ja,
    },
    [LOCALES.NL]: {
        all: async () => (await import('./nl')).nl,
        forVisitors: async () => (await import('./nl/forVisitors')).nlForVisitors,
        dates: async () => (await import('date-fns/locale/nl')).nl,
    },
    [LOCALES.PL]: {
        all: async () => (await import('./pl')).pl,
        forVisitors: async () => (await import('./pl/forVisitors')).plForVisitors,
        dates: async () => (await import('date-fns/locale/pl')).pl,
    },
    [LOCALES.PT_BR]: {
        // A hyphen can't be part of an identifier, so the path says pt-BR while the export is
        // ptBR.
        all: async () => (await import('./pt-BR')).ptBR,
        forVisitors: async () => (await import('./pt-BR/forVisitors')).ptBRForVisitors,
        dates: async () => (await import('date-fns/locale/pt-BR')).ptBR,
    },
    [LOCALES.ZH_HANS]: {
        all: async () => (await import('./zh-hans')).zhHans,
        forVisitors: async () => (await import('./zh-hans/forVisitors')).zhHansForVisitors,
        // date-fns files Simplified Chinese under the region code zh-CN, so this path differs from
        // the zh-hans folder above.
        dates: async () => (await import('date-fns/locale/zh-CN')).zhCN,
    },
};
