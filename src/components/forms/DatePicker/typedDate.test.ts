import {expect, test, vi} from 'vitest';
import {editTypedDate, readTypedDate} from './typedDate';

/** A bar marks the caret. */
test.each([
    ['typed without dashes', '2026', '20261|', '2026-1|'],
    ['a month of one digit', '2026-1', '2026-1-|', '2026-01-|'],
    ['a digit into a full date', '2026-10-14', '2026-11|0-14', '2026-11-|14'],
    ['the first digit over a selected month', '2026-10-14', '2026-1|-14', '2026-1|-14'],
    ['its second digit', '2026-1-14', '2026-12|-14', '2026-12-|14'],
    ['the digits of a month taken away', '2026-1-14', '2026-|-14', '2026-|-14'],
    ['over a selected year', '2026-10-14', '2|-10-14', '2|-10-14'],
    ['a dash taken away', '2026-10-14', '2026-10|14', '2026-10|-14'],
    ['a digit behind a full date', '2026-10-14', '2026-10-142|', '2|'],
    ['a date pasted behind a full one', '2026-10-14', '2026-10-1415.10.2026|', '2026-10-15|'],
    ['a dash behind a full date', '2026-10-14', '2026-10-14-|', '2026-10-14|'],
    ['pasted in German', '', '14.10.2026|', '2026-10-14|'],
    ['pasted in American', '', '10/9/2026|', '2026-10-09|'],
    ['being typed in German', '14.', '14.1|', '14.1|'],
    ['being typed in Dutch', '14-10-20', '14-10-202|', '14-10-202|'],
    ['being typed in Japanese', '2026/1', '2026/1/|', '2026/01/|'],
    ['typed in Japanese', '2026/01/1', '2026/01/15|', '2026-01-15|'],
    ['a month of one digit in a whole date', '', '2026-1-15|', '2026-01-15|'],
])('%s', (_name, before, typed, expected) => {
    const {text, caret} = editTypedDate(typed.replace('|', ''), typed.indexOf('|'), before, 'en');
    expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(expected);
});

test.each([
    ['de', '14.10.26', '2026-10-14'],
    ['de', '14.10.85', '1985-10-14'],
    ['en', '1/5/26', '2026-01-05'],
    ['nl', '14-10-26', '2026-10-14'],
    ['ja', '26/10/5', '2026-10-05'],
    ['ja', '2026/01/5', '2026-01-05'],
    ['nl', '2026-10-1', undefined],
    ['en', '26-10-14', undefined],
])('in %s, %s is %s', (locale, text, day) => expect(readTypedDate(text, locale)).toBe(day));

test.each([
    ['en-GB', 'en', '2026-05-01'],
    ['fr-CA', 'fr', '2026-05-01'],
    ['en-US', 'fr', '2026-05-01'],
    ['en-CA', 'en', '2026-01-05'],
])('on a device in %s, 1/5/26 in %s is %s', (device, locale, day) => {
    const language = vi.spyOn(navigator, 'language', 'get').mockReturnValue(device);
    expect(readTypedDate('1/5/26', locale)).toBe(day);
    language.mockRestore();
});
