/*
 * Runs both card checks on good and bad texts.
 */
import {expect, test} from 'vitest';
import {isValidCardNumber, isValidExpirationDate} from './cardChecks';

test('a card has a check digit and has not run out', () => {
    // '0000' has a digit sum of 0, which satisfies the check digit, so its length alone rejects
    // it.
    expect(['4000 0566 5566 5556', '4000 0566 5566 5565', '0000', ''].map(isValidCardNumber)).toEqual([true, false, false, false]);
    expect(['1299', '12/2099', '1399', '0120', ''].map(isValidExpirationDate)).toEqual([true, true, false, false, false]);
});
