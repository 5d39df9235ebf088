/*
 * Pins down the text helpers with small inputs, including empty, blank and invisible ones.
 */
import {expect, test} from 'vitest';
import {StringUtils} from '.';

test('cleans text that people cannot see', () => {
    expect(['  \u200B\u3164', '\uE100', 'a'].map(StringUtils.isEmptyString)).toEqual([true, false, false]);
    // Of the two private characters only the create icon survives, and the emoji keeps its skin
    // tone.
    expect(StringUtils.removeInvisibleCharacters(' a\u0007\u200B\nb\u2028\u200F\uE001\uE100 👍🏽 ')).toBe('a\nb\uE100 👍🏽');
    expect(StringUtils.removeInvisibleCharacters('\u200B \n')).toBe('');
    expect(StringUtils.normalize('a\u00A0\u2003b \n c')).toBe('a b c');
    expect(StringUtils.sanitizeString('Łódź 12, Straße')).toBe('lodzstrasse');
    expect(StringUtils.normalizeAccents('Éa Ł')).toBe('Ea Ł');
    expect(StringUtils.lineBreaksToSpaces('a\r\nb\u2028c\rd')).toBe('a b c d');
    expect(StringUtils.removePreCodeBlock('<pre class="a">x</pre> <preview>')).toBe('x <preview>');
});

test('removes the indentation that all lines share', () => {
    // The indentations are 4, 6 and 4, so 4 goes. The blank line doesn't count towards the minimum
    // but is cut too.
    expect(StringUtils.dedent('\r\n    a\r\n      b\n  \n    c')).toBe('a\n  b\n\nc');
    expect(StringUtils.dedent('  \n\t')).toBe('\n');
});

test('hashes the same text to the same number', () => {
    // For "a" the sum is 0 * 31 + 97 * 1 + 7 = 104, and 104 % 10 = 4.
    expect([StringUtils.hash(''), StringUtils.hash('a'), StringUtils.hash('a', 10)]).toEqual([0, 104, 4]);
    expect(StringUtils.hash('a longer text than that', 1000)).toBeLessThan(1000);
    expect(() => StringUtils.hash('a', 0)).toThrow('max must be a positive integer');
});
