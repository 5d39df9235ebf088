/*
 * Checks which day readTypedDate makes of a typed text, or that it makes none.
 */
import {expect, test, vi} from 'vitest';
import {readTypedDate} from './typedDate';

test.each([
    ['en', '2026-10-14', '2026-10-14'],
    ['en', '20261014', '2026-10-14'],
    ['en', '2026-1014', '2026-10-14'],
    ['en', '2026-1-5', '2026-01-05'],
    ['en', '14.10.2026', '2026-10-14'],
    ['en', '10/9/2026', '2026-10-09'],
    ['de', '14. 10. 26', '2026-10-14'],
    ['de', '14.10.85', '1985-10-14'],
    ['en', '1/5/26', '2026-01-05'],
    ['nl', '14-10-26', '2026-10-14'],
    ['ja', '26/10/5', '2026-10-05'],
    ['ja', '2026/01/5', '2026-01-05'],
    ['en', '2026-02-30', undefined],
    ['en', '14.10.202', undefined],
    ['en', '26-10-14', undefined],
])('in %s, %s is %s', (locale, text, day) => expect(readTypedDate(text, locale)).toBe(day));

// With the region GB, English begins with the day, so 1/5/26 is 1 May. The order of en-CA begins
// with the year, which settles nothing, so plain "en" decides and makes it 5 January.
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
