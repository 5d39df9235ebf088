import type {Locale as DateLocale} from 'date-fns';
import {Sources, tellReaders} from '@commonkit/Sources';
import {LOCALES} from '@src/constants/locales';
import {loaders} from './loaders';
import type {Locale} from './locales';
import type {PluralForm} from './types';

/** A text, or what makes one from a record of parameters. */
export type TranslationEntry = string | ((parameters: unknown) => string | PluralForm);

type FlatTable = ReadonlyMap<string, TranslationEntry>;

const tables = new Map<string, FlatTable>();
const completeLocales = new Set<Locale>();
const dateLocales = new Map<Locale, DateLocale>();
const loadingListeners = new Set<(isLoading: boolean) => void>();
const localeListeners = new Set<() => void>();

/** Rules write names, amounts and dates in the language in use without being told it. */
const sources = new Sources();
const LANGUAGE = 'the language in use';

let currentLocale: Locale | undefined;
let currentTable: FlatTable | undefined;
let wantedLocale: Locale | undefined;
let pendingLoads = 0;
/** Until somebody signs in, the texts for visitors do. */
let isForVisitors = false;

function flatten(node: object, prefix = '', entries = new Map<string, TranslationEntry>()): Map<string, TranslationEntry> {
    for (const [name, entry] of Object.entries(node) as Array<[string, TranslationEntry | object]>) {
        if (typeof entry === 'object') {
            flatten(entry, `${prefix}${name}.`, entries);
        } else {
            entries.set(prefix + name, entry);
        }
    }
    return entries;
}

/** Names the language for want of which the window began anew, in its own storage, which the process that owns the window lacks. */
const LACKED_TEXTS = 'LACKED_TEXTS';
const getLacked = () => globalThis.sessionStorage?.getItem(LACKED_TEXTS);

function changePendingLoads(change: 1 | -1) {
    const wasLoading = pendingLoads > 0;
    pendingLoads += change;
    const isLoading = pendingLoads > 0;
    if (isLoading !== wasLoading) {
        loadingListeners.forEach((listener) => listener(isLoading));
    }
}

function putIntoUse(locale: Locale) {
    currentLocale = locale;
    currentTable = tables.get(locale);
    sources.noteChange(LANGUAGE);
    tellReaders();
    localeListeners.forEach((listener) => listener());
}

function getCurrentLocale() {
    sources.noteRead(LANGUAGE);
    return currentLocale;
}

/** The tables of this process. One language is in use at a time; the others load when somebody chooses them. */
export const IntlStore = {
    getCurrentLocale,

    /** Another one whenever other texts are in use. */
    getCurrentTable: () => currentTable,

    /** How a language, the one in use unless named, says "five minutes ago". */
    getDateLocale: (locale = getCurrentLocale()) => locale && dateLocales.get(locale),

    /** From now on languages load without what only users see, until `loadAll`. */
    startForVisitors() {
        isForVisitors = true;
    },

    /** Whether the language in use still lacks what only users see. */
    isPartial: () => !!currentLocale && !completeLocales.has(currentLocale),

    /** Fetches what a visitor's language lacks. */
    async loadAll(): Promise<void> {
        isForVisitors = false;
        if (wantedLocale) {
            await IntlStore.load(wantedLocale).catch((error: unknown) => {
                // Another language may stand in for it.
                if (!currentTable || IntlStore.isPartial()) {
                    throw error;
                }
            });
        }
    },

    /** Whether the language that was asked for last is in use, or the one that stands in for it. */
    isWantedInUse: () => currentLocale === wantedLocale,

    /** To be called before a window is loaded anew for want of texts. Whoever does that by hand keeps their language, also where it gets lost once. */
    noteLackOfTexts: () => sessionStorage.setItem(LACKED_TEXTS, wantedLocale ?? ''),

    /**
     * Fetches a language and puts it into use. The choice made last wins, however long each takes to arrive. English stands in for one that
     * doesn't arrive again after a window without any texts was loaded anew, and the texts for visitors for all the English ones: they hold
     * those of the page that says what is wrong.
     */
    async load(locale: Locale): Promise<void> {
        wantedLocale = locale;
        if (locale === currentLocale && (isForVisitors || completeLocales.has(locale))) {
            return;
        }
        const loader = loaders[locale];
        const isComplete = !isForVisitors;
        changePendingLoads(1);
        try {
            const texts = await (isComplete ? loader.all() : loader.forVisitors());
            const dateLocale = isComplete ? await loader.dates?.() : undefined;
            if (isComplete || !completeLocales.has(locale)) {
                tables.set(locale, flatten(texts));
            }
            if (isComplete) {
                completeLocales.add(locale);
            }
            if (dateLocale) {
                dateLocales.set(locale, dateLocale);
            }
            if (getLacked() === locale) {
                sessionStorage.removeItem(LACKED_TEXTS);
            }
            if (wantedLocale === locale) {
                putIntoUse(locale);
            }
        } catch (error) {
            const isEnglish = locale === LOCALES.DEFAULT;
            const isGivenUp = isEnglish ? isComplete && !!getLacked() : getLacked() === locale;
            if (currentTable || !isGivenUp) {
                throw error;
            }
            isForVisitors ||= isEnglish;
            // It may never come, but one that was asked for meanwhile may.
            await IntlStore.load(wantedLocale === locale ? LOCALES.DEFAULT : wantedLocale);
        } finally {
            changePendingLoads(-1);
        }
    },

    /** An entry of the given language, or of the language in use while that one has not arrived. */
    get(key: string, locale: string): TranslationEntry | undefined {
        const table = locale === currentLocale ? currentTable : (tables.get(locale) ?? currentTable);
        return table?.get(key);
    },

    onLoadingChange(listener: (isLoading: boolean) => void) {
        loadingListeners.add(listener);
        return () => loadingListeners.delete(listener);
    },

    onLocaleChange(listener: () => void) {
        localeListeners.add(listener);
        return () => {
            localeListeners.delete(listener);
        };
    },
};
