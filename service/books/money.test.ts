/*
 * Pins amounts in hundredths to their text and smallest step.
 */
import {expect, test} from 'vitest';
import {formatAmount, smallestStep} from './money';

test.each([
    ['USD', '$1,234.50', 1],
    ['JPY', '¥1,235', 100],
    ['KWD', 'KWD 1,234.50', 1],
])('amounts in %s show as %s', (currency, text, step) => {
    // Intl parts a code from its number with a no-break space.
    expect([formatAmount(123_450, currency).replace('\u00A0', ' '), smallestStep(currency)]).toEqual([text, step]);
});
