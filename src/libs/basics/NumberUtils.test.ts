/*
 * Checks the random draws at their limits and the reading and shortening of numbers.
 */
import {afterEach, expect, it, vi} from 'vitest';
import {generateNewRandomInt, getBase62ReportID, parseFloatAnyLocale, rand64} from './NumberUtils';

afterEach(() => vi.restoreAllMocks());

it('draws IDs up to the largest signed 64-bit number, and keeps their zeros', () => {
    // Just below 1, so each draw gives its highest value.
    const random = vi.spyOn(Math, 'random').mockReturnValue(1 - Number.EPSILON);
    expect(rand64()).toBe('9223372036854775807');
    random.mockReturnValue(0);
    expect(rand64()).toBe('000000000000000');
});

it('draws any whole number between the bounds but the previous one', () => {
    // The bounds 4.5 and 0.5 allow 1 to 4, and 2 is the previous number.
    const drawn = new Set(Array.from({length: 200}, () => generateNewRandomInt(2, 4.5, 0.5)));
    expect([...drawn].sort((a, b) => a - b)).toEqual([1, 3, 4]);
});

// Only the first comma becomes a point, so '1.234.56' is read up to its second point.
it.each([
    ['12,5', 12.5],
    ['1.234,56', 1.234],
    ['3,5 km', 3.5],
    [undefined, Number.NaN],
])('reads %s', (text, number) => expect(parseFloatAnyLocale(text)).toBe(number));

it.each([
    [0, 'R00000000000'],
    [61, 'R0000000000z'],
    [62, 'R00000000010'],
    [Infinity, 'R00000000000'],
])('shortens the ID %d', (reportID, short) => expect(getBase62ReportID(reportID)).toBe(short));
