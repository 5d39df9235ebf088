/*
 * These tests cover the trie by itself and then the emoji functions built upon it: suggestions,
 * replacing codes while typing, splitting texts, frequently used emoji and reaction details. Most
 * work with the real name tables, which are loaded once before all tests. One test loads the
 * modules anew to see what happens when a table fails.
 */
import {beforeAll, describe, expect, test, vi} from 'vitest';
import {
    containsOnlyEmojis,
    getEmojiReactionDetails,
    loadEmojis,
    processFrequentlyUsedEmojis,
    replaceAndExtractEmojis,
    splitTextWithEmojis,
    suggestEmojis,
} from '.';
import {Trie} from './Trie';

// Loading Spanish loads and prepares the English names too, so tests in either language can rely
// on this one call.
beforeAll(() => loadEmojis('es'));

test('a trie lists a word before longer ones, digits first, in any case', () => {
    const trie = new Trie();
    for (const word of ['carton', 'Cart', 'car', 'car2']) {
        trie.add(word);
    }
    // "car" ends at the node where the search starts, so it comes first. Below it the digit branch
    // precedes "t", and "cart" is passed on the way to "carton", although "carton" was added
    // first.
    expect(trie.getAllMatchingWords('CAR').map(({name}) => name)).toEqual(['car', 'car2', 'cart', 'carton']);
    expect(trie.getAllMatchingWords('car', 2)).toHaveLength(2);
    // "ca" leads to a node, but no word ends there.
    expect(trie.search('ca')).toBeUndefined();
    expect(() => trie.add('')).toThrow('Cannot insert empty word into Trie');
    expect(() => trie.update('dog', {})).toThrow('Word does not exist in the Trie');
});

test('suggests emoji by name, part of a name and keyword', () => {
    expect(suggestEmojis('so funny :joy')[0]).toMatchObject({name: 'joy', code: '😂'});
    expect(suggestEmojis(':flame').map(({code}) => code)).toContain('🔥');
    expect(suggestEmojis(':corazon', 'es').map(({name}) => name)).toContain('corazón_rojo');
    expect(suggestEmojis('no code: here')).toEqual([]);
    expect(suggestEmojis(`:${'a'.repeat(41)}`)).toEqual([]);
    expect(suggestEmojis(':s')).toHaveLength(20);
});

test('finds emoji by the names that all know where those of a language got lost', async () => {
    // The tables and tries live in module variables that are already filled, so only a fresh
    // import starts without them. doMock isn't hoisted and thus affects just the imports that
    // follow.
    vi.resetModules();
    vi.doMock('./data/en.json', () => {
        throw new Error('The file is gone');
    });
    const lacking = await import('.');
    await lacking.loadEmojis('es');
    // The failed import is caught and logged, and the English trie is built with the names that
    // come with the emoji list.
    expect(lacking.suggestEmojis(':joy')[0]).toMatchObject({code: '😂'});
    expect(lacking.suggestEmojis(':corazon', 'es').map(({name}) => name)).toContain('corazón_rojo');
});

test.each([
    ['hi :joy:|', 'hi 😂 |'],
    ['hi :joy:| there', 'hi 😂 |there'],
    ['hi :|joy:there', 'hi 😂 |there'],
    // Codes that are pasted, or stood there before the emoji were known, are not where somebody writes
    ['hi :joy:, there| now', 'hi 😂 , there| now'],
    ['hi| there :joy:', 'hi| there 😂 '],
    [':+1::+1:|', '👍🏿👍🏿 |'],
    [':no_such_thing:|', ':no_such_thing:'],
])('replaces codes in %j', (typed, expected) => {
    // The bar marks the cursor: it is taken out of the text, and its index is passed as the
    // position. Skin tone 0 is the darkest, hence the dark thumbs in the results.
    const {text, cursorPosition} = replaceAndExtractEmojis(typed.replace('|', ''), 0, 'es', typed.indexOf('|'));
    // A bar is put back only where a new cursor position comes back, so an expected text without
    // one also says that no position was given.
    expect(cursorPosition === undefined ? text : `${text.slice(0, cursorPosition)}|${text.slice(cursorPosition)}`).toBe(expected);
});

test.each([
    ['👍🏽 ❤️\n👨‍👩‍👧', true],
    ['1️⃣🇩🇪ℹ️', true],
    ['👍 ok', false],
    ['👍\t👍', false],
    ['12', false],
    [' ', false],
    ['', false],
])('%j consists of emoji alone: %s', (text, expected) => {
    expect(containsOnlyEmojis(text)).toBe(expected);
});

test('splits a text at each emoji', () => {
    expect(splitTextWithEmojis('a 👍👍b').map(({text}) => text)).toEqual(['a ', '👍', '👍', 'b']);
    expect(splitTextWithEmojis('plain')).toEqual([]);
});

test('an emoji that was stored by name and by code counts once', () => {
    const stored = [
        {name: 'fire', count: 1, lastUpdatedAt: 5},
        {code: '😂', count: 2, lastUpdatedAt: 1},
        {code: '🔥', count: 1, lastUpdatedAt: 2},
        {code: 'x', count: 9, lastUpdatedAt: 1},
    ];
    // Fire is found by name and by code: 1 + 1 = 2 uses, the later time being 5. Joy also has 2
    // but is older, so it follows. "x" is no emoji and drops out despite its 9.
    expect(processFrequentlyUsedEmojis(stored)).toMatchObject([
        {name: 'fire', count: 2, lastUpdatedAt: 5},
        {name: 'joy', count: 2},
    ]);
});

describe('details of a reaction', () => {
    test('counts each skin tone and lists who came first', () => {
        const users = {
            7: {skinTones: {'-1': '2026-01-03', '0': '2026-01-02'}},
            8: {skinTones: {'-1': '2026-01-01'}},
            9: null,
        };
        // Tone -1 has no entry among the types and gives the plain thumb. User 7 counts twice and
        // user 8 once, which makes 3, and the null user adds nothing. User 8 reacted before both
        // of user 7's times and so comes first.
        expect(getEmojiReactionDetails('+1', {createdAt: '2026-01-09', users}, 7)).toMatchObject({
            emojiCodes: ['👍', '👍🏿'],
            reactionCount: 3,
            hasUserReacted: true,
            userAccountIDs: [8, 7],
            oldestTimestamp: '2026-01-01+1',
        });
    });
    test('nobody is left', () => {
        // Without reactions there is no earliest time, so the creation time of the record takes
        // its place.
        expect(getEmojiReactionDetails('fire', {createdAt: '2026-01-09', users: {}}, 7)).toMatchObject({
            reactionCount: 0,
            emojiCodes: [],
            oldestTimestamp: '2026-01-09fire',
        });
    });
});
