/*
 * Checks how an even split treats the others and the payer, for totals of either sign and
 * currencies of different precision.
 */
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {splitShareAmount} from './splitShareAmount';

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.merge(LODEXKEYS.CURRENCY_LIST, {JPY: {symbol: '¥', decimals: 0}, KWD: {symbol: 'KD', decimals: 3}});
});

// With 5 others and 4 USD cents, 4 / 6 is cut to 0 for each, so the payer keeps all 4.
test.each([
    [2, 1000, 'USD', 333, 334],
    [2, -1000, 'USD', -333, -334],
    [5, 4, 'USD', 0, 4],
    [2, 100000, 'JPY', 33300, 33400],
    [1, 1001, 'KWD', 500, 501],
    [0, 999, 'USD', 999, 999],
])('with %i others, %i %s is %i each and %i for the payer', (others, total, currency, share, payerShare) => {
    expect([splitShareAmount(others, total, currency), splitShareAmount(others, total, currency, true)]).toEqual([share, payerShare]);
});
