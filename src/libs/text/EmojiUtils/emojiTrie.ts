import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import {StringUtils} from '@src/libs/text/StringUtils';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {emojis, getNameTable, loadNameTable, toEmojiLocale} from './data';
import type {EmojiLocale} from './data';
import type {Emoji} from './reactions';
import {Trie} from './Trie';

/** What a word leads to. A word that is an emoji's own name also carries that emoji. */
interface EmojiMetaData extends Emoji {
    suggestions: readonly Emoji[];
}

type EmojiTrie = Trie<EmojiMetaData>;

export const emojiTries: Record<EmojiLocale, EmojiTrie | undefined> = {en: undefined, es: undefined};

/** "a_b_c" gives "a_b_c", "b_c" and "c". */
function getNameParts(name: string): string[] {
    const parts = name.split('_');
    return parts.map((_part, index) => parts.slice(index).join('_'));
}

/** Writes a word, and the same without its accents for those who type none. */
function store(trie: EmojiTrie, word: string, metaData: Partial<EmojiMetaData>) {
    // Most words have no letter that could carry an accent.
    const plain = /^[\0-\x7F]*$/.test(word) ? word : StringUtils.normalizeAccents(word);
    if (plain !== word) {
        trie.add(plain, metaData);
    }
    trie.add(word, metaData);
}

function addKeywordsToTrie(trie: EmojiTrie, keywords: readonly string[], emoji: Emoji, name: string, shouldPrepend = false) {
    const suggestion = {code: emoji.code, types: emoji.types, name};
    for (const keyword of keywords) {
        const known = trie.search(keyword)?.metaData;
        const suggestions = known?.suggestions ?? [];
        store(trie, keyword, {...known, suggestions: shouldPrepend ? [suggestion, ...suggestions] : [...suggestions, suggestion]});
    }
}

/** Prepares a language's emoji for searching, once. Without its names they have the English ones that all know, and no keywords. */
function buildEmojisTrie(locale: string = 'en') {
    const language = toEmojiLocale(locale);
    if (emojiTries[language]) {
        return;
    }
    const names = getNameTable(language);
    Timing.start(CONST.TIMING.TRIE_INITIALIZATION);
    const isEnglish = language === 'en';
    const englishNames = getNameTable('en');
    const trie: EmojiTrie = new Trie();
    for (const emoji of emojis) {
        const {code, types} = emoji;
        const {name = emoji.name, keywords = []} = names?.get(code) ?? {};
        store(trie, name, {code, types, name, suggestions: trie.search(name)?.metaData.suggestions ?? []});
        addKeywordsToTrie(trie, getNameParts(name).slice(1), emoji, name);
        addKeywordsToTrie(trie, isEnglish ? keywords : [...keywords, ...(englishNames?.get(code)?.keywords ?? [])], emoji, name);
        if (!isEnglish) {
            addKeywordsToTrie(trie, getNameParts(emoji.name), emoji, name, true);
        }
    }
    emojiTries[language] = trie;
    Timing.end(CONST.TIMING.TRIE_INITIALIZATION);
}

export function areEmojisLoaded(locale: string): boolean {
    return !!emojiTries[toEmojiLocale(locale)];
}

const fetchNames = (language: EmojiLocale) =>
    loadNameTable(language).catch((error: unknown) => Log.warn('[Emoji] The names did not load', {language, error}));

/** Loads and prepares what typing emoji by their names needs. English names work in every language. */
export async function loadEmojis(locale: string) {
    await Promise.all([fetchNames('en'), fetchNames(toEmojiLocale(locale))]);
    buildEmojisTrie('en');
    buildEmojisTrie(locale);
}
