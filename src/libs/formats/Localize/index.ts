import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {isSupportedLocale, SORTED_LOCALES} from '@src/languages/locales';
import type {Locale} from '@src/languages/locales';
import {handleMissingTexts, translate, translateHTML} from '@src/languages/translate';
import type {HTMLParameters, TranslationParameters, TranslationPath} from '@src/languages/types';
import {memoize} from '@src/libs/basics/memoize';
import Log from '@src/libs/diagnostics/Log';

let sessionEmail = '';
Lodex.connectWithoutView({
    key: LODEXKEYS.SESSION,
    callback: (session) => {
        if (session) {
            sessionEmail = session.email ?? '';
        }
    },
});

handleMissingTexts({
    report: (message) => Log.alert(message),
    isStaff: () => sessionEmail.endsWith(`@${CONST.TALLIVO_PARTNER_NAME}`),
});

IntlStore.onLoadingChange((isLoading) => {
    Lodex.set(LODEXKEYS.ARE_TRANSLATIONS_LOADING, isLoading).catch((error: unknown) =>
        Log.warn('[Localize] The loading state of the texts was not stored', {error: String(error)}),
    );
});

/** The text of a key in the language in use, for code outside screens. Screens take `translate` from `useLocalize`. */
export function translateLocal<Path extends TranslationPath>(key: Path, ...parameters: TranslationParameters<Path>): string {
    return translate(IntlStore.getCurrentLocale(), key, ...parameters);
}

/** The same for a text that is drawn as HTML: its parameters are escaped, unless they are `markup`. */
export function translateLocalHTML<Path extends TranslationPath>(key: Path, ...parameters: HTMLParameters<Path>): string {
    return translateHTML(IntlStore.getCurrentLocale(), key, ...parameters);
}

/** The language that suits the device best. */
function getDevicePreferredLocale(): Locale {
    for (const tag of navigator.languages ?? []) {
        const wanted = new Intl.Locale(tag).maximize();
        const match = SORTED_LOCALES.find((code) => {
            const locale = new Intl.Locale(code).maximize();
            return locale.language === wanted.language && locale.script === wanted.script;
        });
        if (match) {
            return match;
        }
    }
    return CONST.LOCALES.DEFAULT;
}

/** The language to show for a preference that may be absent or unknown here. */
export function getOfferedLocale(preferredLocale: string | null | undefined): Locale {
    return isSupportedLocale(preferredLocale) ? preferredLocale : getDevicePreferredLocale();
}

/** A label as it is written inside a sentence. German nouns keep their capital. */
export function lowerCaseNoun(label: string): string {
    return IntlStore.getCurrentLocale() === CONST.LOCALES.DE ? label : label.toLowerCase();
}

const IDEOGRAPHIC_LOCALES: ReadonlyArray<Locale | undefined> = [CONST.LOCALES.JA, CONST.LOCALES.ZH_HANS];

/** What ends a sentence that a screen puts together from pieces. */
export function getFullStop(): string {
    return IDEOGRAPHIC_LOCALES.includes(IntlStore.getCurrentLocale()) ? '。' : '.';
}

/** What parts the words that a screen puts together: Japanese and Chinese write them without a space. */
export function getWordSpace(): string {
    return IDEOGRAPHIC_LOCALES.includes(IntlStore.getCurrentLocale()) ? '' : ' ';
}

/** Joins a label and what belongs to it: "Category: Food". French has a blank before the colon. */
export function formatLabel(label: string, value: string): string {
    const locale = IntlStore.getCurrentLocale();
    if (IDEOGRAPHIC_LOCALES.includes(locale)) {
        return `${label}：${value}`;
    }
    return `${label}${locale === CONST.LOCALES.FR ? '\u00A0' : ''}: ${value}`;
}

const getListFormat = memoize((locale: Locale, type: Intl.ListFormatType) => new Intl.ListFormat(locale, {style: 'long', type}), {
    monitoringName: 'getListFormat',
});

/** Joins texts the way the language in use writes a list: "A, B, and C", or with "or" as a disjunction. */
export function formatList(texts: readonly string[], type: Intl.ListFormatType = 'conjunction'): string {
    return getListFormat(IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT, type).format(texts);
}

interface TextElement {
    kind: 'text';
    content: string;
}

/** Joins parts of a message the way the language in use writes a list: the joining words come between them as texts. */
export function formatMessageElementList<Element extends {kind: string; content: string}>(
    elements: readonly Element[],
): Array<Element | TextElement> {
    const format = getListFormat(IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT, 'conjunction');
    const waiting = elements.values();
    return format.formatToParts(elements.map(({content}) => content)).map((part) => {
        const element = part.type === 'element' ? waiting.next().value : undefined;
        return element ?? {kind: 'text', content: part.value};
    });
}

export {translate, translateHTML};

/** Stored errors are texts or the keys of texts; either way this gives what to show. */
export function translateIfKey(message: string, locale = IntlStore.getCurrentLocale()): string {
    const entry = locale && IntlStore.get(message, locale);
    // Some texts are functions only because they quote a constant
    const text = typeof entry === 'function' && entry.length === 0 ? entry(undefined) : entry;
    return text && typeof text === 'string' ? text : message;
}
