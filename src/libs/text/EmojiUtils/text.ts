import CONST from '@src/constants/CONST';
import {toEmojiLocale} from './data';
import {emojiTries} from './emojiTrie';
import {findEmojiByCode, findEmojiByName, getEmojiCodeWithSkinColor} from './records';
import type {Emoji} from './reactions';

/** Emoji in what people write. */

const MAX_SUGGESTIONS = 20;

export interface TextSegment {
    text: string;
    isEmoji: boolean;
}

/** The code points of a text, such as "1f44d fe0f". @public */
export function toCodePointString(text: string): string {
    return Array.from(text, (character) => (character.codePointAt(0) ?? 0).toString(16)).join(' ');
}

/** A text as runs of words and single emoji; nothing for a text without emoji. */
export function splitTextWithEmojis(text = ''): TextSegment[] {
    const segments: TextSegment[] = [];
    let end = 0;
    for (const match of text.matchAll(CONST.REGEX.ALL_EMOJIS)) {
        if (match.index > end) {
            segments.push({text: text.slice(end, match.index), isEmoji: false});
        }
        segments.push({text: match[0], isEmoji: true});
        end = match.index + match[0].length;
    }
    if (segments.length > 0 && end < text.length) {
        segments.push({text: text.slice(end), isEmoji: false});
    }
    return segments;
}

/** The emoji that are written as such in a text. */
export function extractEmojis(text: string): Emoji[] {
    return Array.from(text.matchAll(CONST.REGEX.ALL_EMOJIS), ([code]) => {
        const emoji = findEmojiByCode(code);
        return emoji && {name: emoji.name, code, types: emoji.types};
    }).filter((emoji) => emoji !== undefined);
}

/** Names that begin with what was typed come before those that only have to do with it. */
function sortByName({name}: Pick<Emoji, 'name'>, match: string): number {
    const typed = match.replace(/^:/, '').toLowerCase();
    if (name === typed) {
        return 0;
    }
    return name.startsWith(typed) ? 1 : 2;
}

/** What an emoji code that is being typed at the end of a text may become. */
export function suggestEmojis(text: string, locale = 'en', limit = MAX_SUGGESTIONS): Emoji[] {
    const trie = emojiTries[toEmojiLocale(locale)];
    const match = CONST.REGEX.EMOJI_SUGGESTIONS.exec(text)?.[0];
    if (!trie || !match) {
        return [];
    }
    const found = new Map<string, Emoji>();
    for (const {metaData} of trie.getAllMatchingWords(match.slice(1), limit)) {
        const {code, name, types, suggestions = []} = metaData;
        for (const emoji of [...(code && name ? [{code, name, types}] : []), ...suggestions]) {
            if (found.size < limit && !found.has(emoji.name)) {
                found.set(emoji.name, {code: emoji.code, name: emoji.name, types: emoji.types});
            }
        }
    }
    return [...found.values()].toSorted((a, b) => sortByName(a, match) - sortByName(b, match));
}

/** The emoji behind a code such as ":joy:". English codes work in every language, and before any names have been loaded. */
function findByCode(name: string, locale: string) {
    const own = emojiTries[toEmojiLocale(locale)]?.search(name)?.metaData;
    const {code, types} = (own?.name ? own : findEmojiByName(name.toLowerCase())) ?? {};
    return code ? {name, code, types} : undefined;
}

/** Turns complete codes into emoji. A caret at the last one goes behind it and a space; further on it stays with its words. */
export function replaceAndExtractEmojis(
    text: string,
    preferredSkinTone: number | string = CONST.EMOJI_DEFAULT_SKIN_TONE,
    locale = 'en',
    caret = text.length,
) {
    const replaced: Emoji[] = [];
    let newText = text;
    let cursorPosition = caret;
    let lastEnd = 0;
    for (const match of text.match(CONST.REGEX.EMOJI_NAME) ?? []) {
        const emoji = findByCode(match.slice(1, -1), locale);
        if (emoji) {
            const code = getEmojiCodeWithSkinColor(emoji, preferredSkinTone);
            const start = newText.indexOf(match);
            replaced.push(emoji);
            newText = newText.slice(0, start) + code + newText.slice(start + match.length);
            lastEnd = start + code.length;
            if (cursorPosition > start) {
                cursorPosition = Math.max(lastEnd, cursorPosition + code.length - match.length);
            }
        }
    }
    const needsSpace = lastEnd > 0 && newText[lastEnd] !== ' ';
    if (cursorPosition === lastEnd || (needsSpace && cursorPosition > lastEnd)) {
        cursorPosition += 1;
    }
    return {
        text: needsSpace ? `${newText.slice(0, lastEnd)} ${newText.slice(lastEnd)}` : newText,
        emojis: [...replaced, ...extractEmojis(text)],
        cursorPosition: lastEnd > 0 ? cursorPosition : undefined,
    };
}
