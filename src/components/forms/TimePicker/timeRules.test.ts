/*
 * Checks the field handlers, and the reader and writer of times, against tables of examples. A row
 * of the first table is one edit on its own, with its own text and selection, so no row builds on
 * the caret of the one before. The rows of one field run in a single test.
 */
import {expect, test} from 'vitest';
import {readTime, writeTime} from './readTime';
import {handleHourChange, handleMillisecondsChange, handleMinutesChange} from './timeRules';

/**
 * In order: the text before the edit, the selection before it, the raw text after it, the result
 * and the key. With ['05', [0, 0], '105', at('10', 1)] a 1 is typed before "05"; the 5 cannot
 * follow it in an hour, so it becomes 0.
 */
type Case = [text: string, selection: [number, number], newText: string, expected: object | undefined, lastKey?: string];

/**
 * Builds a result without a period. Rows that end in the afternoon spell out their object, because
 * toEqual also compares the period.
 */
const at = (text: string, caret: number) => ({text, caret});

test.each<[string, typeof handleHourChange, Case[]]>([
    [
        'hours',
        handleHourChange,
        [
            ['05', [0, 0], '105', at('10', 1)],
            ['05', [0, 0], '705', at('07', 2)],
            ['10', [1, 1], '150', {text: '03', caret: 2, period: 'PM'}],
            ['11', [1, 1], '1', at('01', 0), 'Backspace'],
            ['05', [0, 2], '1', at('01', 2)],
            ['05', [0, 2], '24', {text: '12', caret: 2, period: 'PM'}],
            ['12', [2, 2], '1', at('01', 1), 'Backspace'],
            ['05', [0, 1], '75', at('05', 1)],
            ['05', [0, 1], '5', at('05', 0), 'Backspace'],
            ['05', [1, 2], '0', at('00', 1), 'Backspace'],
            ['05', [0, 2], '', at('00', 0)],
            ['05', [0, 0], 'x05', undefined],
            ['05', [0, 0], '1205', at('12', 2)],
            ['05', [0, 0], '2005', {text: '08', caret: 2, period: 'PM'}],
            // Ctrl+Z gives the whole text back, and stays in its field
            ['01', [1, 1], '10', at('10', 0)],
        ],
    ],
    [
        'minutes',
        handleMinutesChange,
        [
            ['37', [0, 0], '437', at('47', 1)],
            ['37', [0, 0], '737', at('07', 2)],
            ['37', [0, 2], '3', at('30', 1)],
            ['37', [0, 2], '8', at('08', 2)],
            ['37', [0, 2], ' ', at('00', 1)],
            ['37', [0, 2], '75', at('37', 2)],
            ['37', [0, 0], '4537', at('45', 2)],
        ],
    ],
    [
        'milliseconds',
        handleMillisecondsChange,
        [
            ['123', [0, 0], '9123', at('923', 1)],
            ['123', [1, 1], '23', at('023', 0), 'Backspace'],
            ['123', [2, 2], '13', at('103', 1), 'Backspace'],
            ['123', [2, 2], '1293', at('129', 3)],
            ['123', [0, 3], '', at('000', 0)],
            ['123', [0, 3], '98765', at('987', 3)],
        ],
    ],
])('typing overwrites the digits of %s', (_name, change, cases) => {
    for (const [text, [start, end], newText, expected, lastKey = ''] of cases) {
        // The message names the edit, since the test's title names only the field. The first row
        // that fails ends the loop.
        expect(change({text, selection: {start, end}, newText, lastKey}), `${text} -> ${newText}`).toEqual(expected);
    }
});

// Covers midnight, which is written as 12 AM, and a text without seconds, which are filled with
// zeros.
test.each([
    ['2024-10-14 15:30:00', '03:30 PM', '15:30:00.000'],
    ['2024-10-14 00:05:07.250', '12:05 AM', '00:05:07.250'],
    ['12:00 PM', '12:00 PM', '12:00:00.000'],
])('%s is read and written', (text, compact, full) => {
    expect([writeTime(readTime(text), false), writeTime(readTime(text), true)]).toEqual([compact, full]);
});
