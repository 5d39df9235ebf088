/*
 * Checks that Polish nouns take the right form for a count when texts are looked up by key.
 */
import {beforeAll, expect, test} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import {translate} from '@src/languages/translate';

// Returning the load result makes the test runner wait for it if it is a promise, so no lookup
// runs before the texts are there.
beforeAll(() => IntlStore.load('pl'));

// 12 and 22 both end in 2 yet take different forms, "wydatków" and "wydatki", so the last digit
// alone can't decide.
test.each([
    [1, '1 wydatek', 'Pierwszy dzień: 1 godzina'],
    [3, '3 wydatki', 'Pierwszy dzień: 3,00 godziny'],
    [5, '5 wydatków', 'Pierwszy dzień: 5,00 godzin'],
    [12, '12 wydatków', 'Pierwszy dzień: 12,00 godzin'],
    [22, '22 wydatki', 'Pierwszy dzień: 22,00 godziny'],
])('%i is counted in its own form', (count, expenses, hours) => {
    expect([translate('pl', 'iou.expenseCount', {count}), translate('pl', 'iou.firstDayText', {count})]).toEqual([expenses, hours]);
});

// 7.5 takes "godziny", where whole numbers such as 5 take "godzin".
test('a part of an hour has a form of its own', () => {
    expect(translate('pl', 'iou.lastDayText', {count: 7.5})).toBe('Ostatni dzień: 7,50 godziny');
});
