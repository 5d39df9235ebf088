/*
 * Checks the texts of every locale by calling them, not just by comparing keys. Each table is
 * flattened to dotted paths; for an entry that is a function, namesOf finds its parameters and
 * everyRecord builds all combinations of test values. faultsOf then looks at the resulting texts
 * on their own, and differencesOf compares a sample with the English entry at the same path.
 * Findings are gathered per path, so one run shows them all. SPECIAL_VALUES steers which branches
 * are reached, and EXCEPTIONS takes single paths out for one locale.
 */
import {describe, expect, it} from 'vitest';

import CONST from '@src/constants/CONST';
import {en} from './en';
import {loaders} from './loaders';
import {SORTED_LOCALES} from './locales';
import type {Locale} from './locales';
import type {PluralForm} from './types';

type Parameters = Record<string, unknown>;
type Entry = string | ((params?: Parameters) => string | PluralForm);

/** Parameters that choose between texts, or that aren't texts. Every other one gets a mark to look for. */
const SPECIAL_VALUES: Record<string, readonly unknown[]> = {
    actorType: ['currentUser', 'otherUser'],
    action: [{actionName: 'IOU'}, undefined],
    allEnabled: [true, false],
    allowedExtensions: [['jpg', 'png'], ['gif']],
    brokenBankConnection: [false, true],
    canEdit: [true, false],
    canSend: [true, false],
    connectionName: ['xero', 'netsuite'],
    country: ['US', 'GB'],
    enabled: [true, false],
    etaType: ['dateTime', 'key'],
    importedTypes: [['tags', 'reports'], ['tags']],
    importFields: [['customers', 'projects'], ['projects']],
    integrationName: ['Xero', 'accounting software'],
    isAdmin: [true, false],
    isTransactionOlderThan7Days: [false, true],
    mappingName: ['projects', 'classes'],
    newValue: ['true', '«newValue»', ''],
    oldValue: ['true', '«oldValue»', ''],
    pendingReceipts: [2, 0],
    people: [2, 1],
    prohibitedExpenseTypes: [['alcohol', 'tobacco'], 'gambling'],
    role: ['all', 'submitter', 'auditor'],
    rterType: ['brokenCardConnection530', 'brokenCardConnection', ''],
    scanningReceipts: [1, 0],
    stage: ['jobDone', 'xeroSyncStep'],
    submittersNames: [['Ann', 'Ben'], ['Ann']],
    timeData: [{days: 1, hours: 2, minutes: 3}, undefined],
    toggledOptionsCount: [2, 1],
    type: ['distance', 'card', 'flight'],
    updatedField: ['rate', 'enabled', 'name'],
};

/** Entries that differ from the English ones on purpose: in their parameters, in their tags, or by being English too. */
const EXCEPTIONS: Partial<Record<Locale, readonly string[]>> = {
    es: ['nextStep.message.waitingForAutomaticSubmit'],
};

/**
 * Nested keys join with dots, so {common: {save: 'Save'}} gives [['common.save', 'Save']].
 * Functions are not of type 'object' and therefore stay whole as entries.
 */
function flatten(table: object, prefix = ''): Array<[string, Entry]> {
    return Object.entries(table).flatMap(([key, entry]: [string, Entry | object]) =>
        typeof entry === 'object' ? flatten(entry, `${prefix}${key}.`) : [[`${prefix}${key}`, entry] satisfies [string, Entry]],
    );
}

/**
 * An ordinary parameter is tried with a mark and with '', which shows both where it lands and what
 * the text does without it.
 */
function valuesOf(name: string) {
    return SPECIAL_VALUES[name] ?? [`«${name}»`, ''];
}

/** A record that listens learns which parameters an entry takes. */
function namesOf(entry: (params?: Parameters) => unknown) {
    const names = new Set<string>();
    // The listener answers each read with the first test value, so the entry can run on as if it
    // had a real record. An entry that destructures its parameters reads them all at the start,
    // whichever branch follows.
    const listener = new Proxy<Parameters>(
        {},
        {
            get: (_, name) => {
                names.add(String(name));
                return valuesOf(String(name))[0];
            },
        },
    );
    entry(listener);
    return [...names];
}

function everyRecord(names: string[]): Parameters[] {
    const [name, ...rest] = names;
    if (name === undefined) {
        return [{}];
    }
    // Builds the full product: three parameters with three values each make 27 records. A long
    // list in SPECIAL_VALUES therefore multiplies the work for entries with several parameters.
    return valuesOf(name).flatMap((value) => everyRecord(rest).map((record) => ({[name]: value, ...record})));
}

function textOf(result: string | PluralForm) {
    // A plural result becomes one text with all its wordings on separate lines, so each is checked
    // whatever the count; 7 stands in as the count for wordings that are functions.
    return typeof result === 'string'
        ? result
        : Object.values(result)
              .map((wording) => (typeof wording === 'function' ? wording(7) : wording))
              .join('\n');
}

function unbalancedTags(text: string) {
    const open: string[] = [];
    for (const [, closing, name = '', selfClosing] of text.matchAll(/<(\/)?([a-z-]+)[^>]*?(\/)?>/g)) {
        // A closing tag must match the tag opened last: '<b><i></b>' pops 'i' and fails, and so
        // does a closing tag with nothing open.
        if (closing ? open.pop() !== name : false) {
            return true;
        }
        if (!closing && !selfClosing) {
            open.push(name);
        }
    }
    return open.length > 0;
}

/** A text that only repeats its key, as in "Generic failure message". */
function isDraft(path: string, text: string, names: string[]) {
    const key = path.slice(path.lastIndexOf('.') + 1);
    const repeated = key.replace(/([a-z\d])([A-Z])/g, '$1 $2').toLowerCase();
    // With two or more parameters, a draft is the key's words followed by the marks, as in 'set
    // category name «oldname» «newname»'. Otherwise only keys with the listed endings count, since
    // a short label may rightly repeat its key.
    return names.length > 1
        ? text.toLowerCase() === [repeated, ...names.map((name) => `«${name.toLowerCase()}»`)].join(' ')
        : /[a-z](FailureMessage|Prompt|Subtitle)$/.test(key) && text.toLowerCase() === repeated;
}

function faultsOf(path: string, entry: Entry) {
    if (typeof entry === 'string') {
        return [!entry.trim() && 'empty', unbalancedTags(entry) && 'unbalanced tag', isDraft(path, entry, []) && 'draft'].filter(Boolean);
    }
    const names = namesOf(entry);
    const records = everyRecord(names);
    const texts = records.map((record) => textOf(entry(record)));
    // A length of 0 means that the entry can be called without a record, for instance because its
    // parameter has a default. Others might destructure undefined and throw, so they are not
    // called this way.
    const withoutRecord = entry.length === 0 ? textOf(entry()) : '';
    // A parameter counts as used once two records that differ in it alone give different texts.
    const unused = names.filter((name) => {
        const byOthers = new Map<string, string>();
        return !records.some((record, index) => {
            // Setting the parameter to null gives the same key to records that agree in everything
            // else, so their texts can be compared.
            const others = JSON.stringify({...record, [name]: null});
            const text = texts[index] ?? '';
            const before = byOthers.get(others);
            byOthers.set(others, text);
            return before !== undefined && before !== text;
        });
    });
    return [
        !texts.some((text) => text.trim()) && 'empty',
        [...texts, withoutRecord].some((text) => /undefined|NaN|\[object/.test(text)) && 'undefined',
        texts.some(unbalancedTags) && 'unbalanced tag',
        isDraft(path, texts[0] ?? '', names) && 'draft',
        unused.length > 0 && `unused: ${unused.join(', ')}`,
    ].filter(Boolean);
}

function sampleOf(entry: Entry) {
    // The first record has the first value of each parameter, so the same marks appear in both
    // languages and links built from them can match.
    return typeof entry === 'string' ? entry : textOf(entry(everyRecord(namesOf(entry))[0]));
}

/** Tags with their addresses, and the addresses of Markdown links. */
function markupOf(text: string) {
    // Duplicates are dropped and the rest sorted, because a translation may order or repeat its
    // tags differently.
    return [...new Set(text.match(/<[a-z][^>]*>|\]\([^)]*\)/g))].sort().join(' ');
}

/** Software without a name comes as an English phrase, which each language has to say in its own words. */
function fillsInEnglish(entry: Entry) {
    return (
        typeof entry !== 'string' &&
        namesOf(entry).includes('integrationName') &&
        everyRecord(namesOf(entry)).some((record) => textOf(entry(record)).includes('accounting software'))
    );
}

function differencesOf(entry: Entry, english: Entry) {
    // Names are sorted, so the order in which an entry destructures them makes no difference.
    const [names, englishNames] = [entry, english].map((one) => (typeof one === 'string' ? '' : namesOf(one).sort().join()));
    const [text, englishText] = [sampleOf(entry), sampleOf(english)];
    // Equal texts are reported only if they contain three lower-case words in a row; names and
    // short labels may be the same in both languages.
    return [
        names !== englishNames && `takes ${names}, not ${englishNames}`,
        markupOf(text) !== markupOf(englishText) && `has ${markupOf(text)}, not ${markupOf(englishText)}`,
        text === englishText && /\b[a-z]+ [a-z]+ [a-z]+\b/.test(text) && 'English',
        fillsInEnglish(entry) && 'English software',
    ].filter(Boolean);
}

describe.each(SORTED_LOCALES)('the texts of %s', (locale) => {
    it('are finished, and use the parameters and tags of the English ones', {timeout: 120_000}, async () => {
        const english = new Map(flatten(en));
        const faults = flatten(await loaders[locale].all())
            .filter(([path]) => !EXCEPTIONS[locale]?.includes(path))
            .map(([path, entry]) => {
                // English isn't compared with itself. A path that English lacks is measured
                // against an empty text.
                const differences = locale === 'en' ? [] : differencesOf(entry, english.get(path) ?? '');
                return [path, [...faultsOf(path, entry), ...differences]] as const;
            })
            .filter(([, found]) => found.length > 0);
        // Comparing with an empty object makes a failure print each path with its findings.
        expect(Object.fromEntries(faults)).toEqual({});
    });

    it('give an example for the name of a room that a room can have', async () => {
        const {newRoomPage} = await loaders[locale].all();
        // The example is stored without the '#', which the pattern for room names is tested with.
        expect(`#${newRoomPage.social}`).toMatch(CONST.REGEX.ROOM_NAME);
    });
});
