/*
 * Gathers the client's small text helpers into one object. The cleaning functions build on each
 * other: normalize starts with removeInvisibleCharacters, which in turn asks isEmptyString whether
 * anything visible is left. Apart from sorting, which changes the given list, the helpers return
 * new values.
 */
import {deburr} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {isSafari} from '@src/libs/platform/device/Browser';
import {dedent} from './dedent';
import {CREATE_ICON, isEmptyString} from './isEmptyString';

const SPACES = /[\u00A0\u1680\u2000-\u200A\u202F\u205F\u3000]/g;

/** Latin letters only, without accents and in lower case: good for comparing names. */
function sanitizeString(text: string): string {
    return deburr(text).toLowerCase().replace(CONST.REGEX.NON_ALPHABETIC_AND_NON_LATIN_CHARS, '');
}

function removeInvisibleCharacters(text: string): string {
    // With the u flag, \p{Cs} matches only lone surrogates, so emoji made of a pair survive. In
    // Safari, lone surrogates stay in the text.
    const invisible = isSafari() ? /[\p{Cc}\p{Co}\p{Cn}]/gu : /[\p{Cc}\p{Cs}\p{Co}\p{Cn}]/gu;
    // Line breaks are control characters and the create icon is a private one, so the callback
    // must spare both. Zero-width spaces and direction marks belong to neither class and need
    // steps of their own.
    const result = text
        .replace(/[\u200B\u2060]/g, '')
        .replace(invisible, (character) => (character === '\n' || character === CREATE_ICON ? character : ''))
        .replace(/[\u200E\u200F\p{Zl}\p{Zp}]/gu, '');
    return isEmptyString(result) ? '' : result.trim();
}

function normalize(text: string): string {
    // Line breaks outlast the first step, so the words around them end up separated by a blank.
    return removeInvisibleCharacters(text).replace(SPACES, ' ').replace(/\s+/g, ' ').trim();
}

/** A number below `modulus`, the same for the same text. */
function hash(text: string, modulus = 2 ** 32): number {
    if (modulus <= 0) {
        throw new Error('max must be a positive integer');
    }
    let result = 0;
    for (let index = 0; index < text.length; index += 1) {
        // Taking the remainder at each step keeps the numbers small enough to be exact. The
        // position counts as well: "ab" gives 104 * 31 + 98 * 2 + 7 = 3427, "ba" 3456.
        result = (result * 31 + text.charCodeAt(index) * (index + 1) + 7) % modulus;
    }
    return Math.abs(result);
}

/**
 * No function here relies on `this`, so each can be handed over as a callback. Beware of optional
 * second parameters, though: `map` would fill them with the index.
 */
export const StringUtils = {
    sanitizeString,
    isEmptyString,
    removeInvisibleCharacters,
    normalize,
    /** Keeps the case. Names are compared by `foldText`. */
    normalizeAccents: (text: string) => text.normalize('NFD').replace(/[\u0300-\u036F]/g, ''),
    normalizeCRLF: (text?: string) => text?.replaceAll('\r\n', '\n'),
    lineBreaksToSpaces: (text = '', shouldUseNonBreakingSpace = false) =>
        text.replace(CONST.REGEX.LINE_BREAK, shouldUseNonBreakingSpace ? '\u00A0' : ' '),
    getFirstLine: (text = '') => text.split('\n', 1)[0] ?? '',
    removeDoubleQuotes: (text = '') => text.replaceAll('"', ''),
    // A blank or ">" must follow "<pre", which leaves tags such as <preview> alone.
    removePreCodeBlock: (text = '') => text.replace(/<pre(?:\s[^>]*)?>|<\/pre>/gi, ''),
    /** Sorts the list itself, shortest first. */
    sortStringArrayByLength: (texts: string[]) => texts.sort((a, b) => a.length - b.length),
    dedent,
    hash,
    // Differs from `length` beyond ASCII: "é" as one character takes two bytes.
    getUTF8ByteLength: (text: string) => new TextEncoder().encode(text).length,
    /** Resolves escapes such as \u00e9. */
    decodeUnicode: (text: string) =>
        text.replace(/\\u([\dA-F]{4})/gi, (_escape, code: string) => String.fromCharCode(Number.parseInt(code, 16))),
    countWhiteSpaces: (text: string) => text.match(/\s/g)?.length ?? 0,
    startsWithVowel: (text: string) => /^[aeiou]/i.test(text),
};
