/*
 * Checks company numbers against the rules of their countries, and dates of birth against both
 * ends of an age range. The age test compares finished English texts, so the language has to be
 * loaded first.
 */
import {afterEach, beforeAll, expect, it, vi} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import {getAgeRequirementError} from './getAgeRequirementError';
import {isValidABN, isValidRegistrationNumber} from './registrationNumbers';

beforeAll(() => IntlStore.load('en'));
afterEach(() => vi.useRealTimers());

// An Australian number may pass by either of two checksums. For 000 000 019 the weighted sum is 1,
// so the last digit must be 10 - 1 = 9. For 51 824 753 556 it is 544, and 544 - 10 = 6 × 89.
it.each([
    ['AU', '000 000 019', true],
    ['AU', '123-456-780', true],
    ['AU', '123 456 789', false],
    ['AU', '51 824 753 556', true],
    ['AU', '51 824 753 557', false],
    ['GB', 'SC123456', true],
    ['GB', '1234567', false],
    ['CA', '123456789RC0001', true],
    ['US', '12-3456789', true],
    ['US', '12345678', false],
    ['BG', '123456789AB', false],
    ['DE', 'HRB 1234', true],
    ['DE', 'hrb 1234', false],
    ['AT', 'fn123456A', true],
    ['NZ', '', true],
])('knows the company numbers of %s: %s', (country, number, isValid) => {
    expect(isValidRegistrationNumber(number, country)).toBe(isValid);
});

it('takes no letters for the digits of a business number', () => {
    expect(isValidABN('5x824753556')).toBe(false);
});

it.each([
    ['2008-06-15', ''],
    ['2008-06-16', 'Date should be before 2008-06-15'],
    ['1876-06-15', ''],
    ['1876-06-14', 'Date should be after 1876-06-15'],
    ['15.06.2008', 'Please select a valid date'],
])('checks the age of somebody born on %s', (date, error) => {
    // Months count from 0, so this is 15 June 2026. Both limits are inclusive: 18 years back is
    // 2008-06-15 and 150 years back is 1876-06-15.
    vi.useFakeTimers({now: new Date(2026, 5, 15, 15), toFake: ['Date']});
    expect(getAgeRequirementError(date, 18, 150)).toBe(error);
});
