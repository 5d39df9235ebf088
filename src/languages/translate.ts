import {escapeText} from '@commonkit/escapeText';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import {IntlStore} from './IntlStore';
import type {TranslationEntry} from './IntlStore';
import {Markup} from './Markup';
import type {HTMLParameters, PluralForm, TranslationParameters, TranslationPath} from './types';

interface MissingTextHandler {
    report: (message: string) => void;
    /** The maker's staff see at once that a text is missing, customers the key. */
    isStaff: () => boolean;
}

const TAG = /<\/?[a-z]/i;
const pluralRules = new Map<string, Intl.PluralRules>();
const reported = new Set<string>();
let missingTextHandler: MissingTextHandler = {report: (message) => console.error(message), isStaff: () => false};

/** Says where missing texts are reported to, which differs from process to process. */
export function handleMissingTexts(handler: MissingTextHandler) {
    missingTextHandler = handler;
}

function getPluralRules(locale: string) {
    const known = pluralRules.get(locale);
    if (known) {
        return known;
    }
    const rules = new Intl.PluralRules(locale);
    pluralRules.set(locale, rules);
    return rules;
}

function choosePlural(form: PluralForm, key: string, locale: string, parameters: unknown): string {
    const count: unknown = typeof parameters === 'object' && parameters ? Reflect.get(parameters, 'count') : undefined;
    if (typeof count !== 'number') {
        throw new Error(`Invalid plural form for '${key}'`);
    }
    // Japanese and Chinese have one category for every count, but say "this" and "these" as others do.
    const wording = (count === 1 && form.one) || form[getPluralRules(locale).select(count)] || form.other;
    return typeof wording === 'function' ? wording(count) : wording;
}

function escapeParameter(value: unknown): unknown {
    if (value instanceof Markup) {
        return value.html;
    }
    if (typeof value === 'string') {
        return escapeText(value);
    }
    if (Array.isArray(value)) {
        return value.map(escapeParameter);
    }
    if (typeof value === 'object' && value && Object.getPrototypeOf(value) === Object.prototype) {
        return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, escapeParameter(member)]));
    }
    return value;
}

function fill(entry: Exclude<TranslationEntry, string>, key: string, locale: string, parameters: unknown): string {
    const result = entry(parameters);
    return typeof result === 'string' ? result : choosePlural(result, key, locale, parameters);
}

/** What is missing throws while developing, so that it is found at once; a customer goes on with the key. */
function handleMissing(key: string, locale: string): string {
    const message = `${key} was not found in the ${locale} locale`;
    if (!CONFIG.IS_IN_PRODUCTION && !CONFIG.IS_IN_STAGING) {
        throw new Error(message);
    }
    if (!reported.has(message)) {
        reported.add(message);
        missingTextHandler.report(message);
    }
    return missingTextHandler.isStaff() ? CONST.MISSING_TRANSLATION : key;
}

/** Finds the entry of a key; one that takes parameters is filled in by `write`. */
function lookUp(
    locale: string | null | undefined,
    key: string,
    write: (withParameters: (parameters: unknown) => string) => string,
): string {
    if (!locale) {
        return key;
    }
    const entry = IntlStore.get(key, locale);
    if (!entry && IntlStore.isPartial()) {
        // The page is drawn again when the others are there.
        IntlStore.loadAll().catch((error: unknown) => missingTextHandler.report(`The texts did not load: ${String(error)}`));
        return '';
    }
    if (!entry) {
        return handleMissing(key, locale);
    }
    return typeof entry === 'string' ? entry : write((parameters) => fill(entry, key, locale, parameters));
}

/**
 * The text of a key in a language, such as `translate('en', 'common.save')`. What is drawn as HTML comes from `translateHTML`; should a
 * text that carries markup be asked for here, its parameters are escaped all the same.
 */
export function translate<Path extends TranslationPath>(
    locale: string | null | undefined,
    key: Path,
    ...rest: TranslationParameters<Path>
): string {
    const [parameters]: readonly unknown[] = rest;
    return lookUp(locale, key, (withParameters) => {
        const text = withParameters(parameters);
        if (!text.includes('<')) {
            return text;
        }
        // With escaped parameters, a tag that is still there comes from the entry itself.
        const escaped = withParameters(escapeParameter(parameters));
        return TAG.test(escaped) ? escaped : text;
    });
}

/**
 * The text of a key, to be drawn as HTML. Every parameter is escaped, but for one that is marked as ready markup:
 *
 *     translateHTML('en', 'reportArchiveReasons.policyDeleted', {policyName: markup`<strong>${name}</strong>`})
 */
export function translateHTML<Path extends TranslationPath>(
    locale: string | null | undefined,
    key: Path,
    ...rest: HTMLParameters<Path>
): string {
    const [parameters]: readonly unknown[] = rest;
    return lookUp(locale, key, (withParameters) => withParameters(escapeParameter(parameters)));
}
