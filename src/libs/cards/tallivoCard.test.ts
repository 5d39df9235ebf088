/*
 * Checks the rules for limits on the maker's own cards, and the step at which the flow for the
 * holder's details opens.
 */
import {expect, test} from 'vitest';
import type {CardLimitType} from '@src/types/lodex/cards/Card';
import {formatHolderAddress, getInitialSubstep, getSubstepValues} from './cardHolder';
import {getCardLimitError, wouldDeclineUnder} from './tallivoCard';

// The upper bound is tested before the fraction, so 21474836.5 counts as too high, not as a broken
// number. Empty text becomes 0 and "abc" becomes NaN, and neither is above 0.
test.each([
    ['', 'iou.error.invalidAmount'],
    ['0', 'iou.error.invalidAmount'],
    ['abc', 'iou.error.invalidAmount'],
    ['10.5', 'iou.error.invalidIntegerAmount'],
    ['21474836', undefined],
    ['21474836.5', 'workspace.card.issueNewCard.cardLimitError'],
])('a limit of "%s" gives %s', (typed, error) => {
    expect(getCardLimitError(typed)).toBe(error);
});

// Spending counts by its absolute value, and reaching the limit is enough: -5000 of 5000 asks,
// 4999 does not. A change to "fixed" or to the same type never asks.
test.each<[CardLimitType, CardLimitType, number, boolean]>([
    ['monthly', 'smart', -5000, true],
    ['fixed', 'monthly', 5001, true],
    ['smart', 'monthly', 4999, false],
    ['smart', 'fixed', 5000, false],
    ['smart', 'smart', 5000, false],
])('from %s to %s with %i of 5000 spent, the admin is asked first: %s', (limitType, next, unapprovedSpend, isAsked) => {
    const card = {cardID: 1, bank: '', state: 3, unapprovedSpend, nameValuePairs: {limitType, unapprovedExpenseLimit: 5000}} as const;
    expect(wouldDeclineUnder(card, next)).toBe(isAsked);
});

test('the flow opens at the first answer that neither the record nor the draft has', () => {
    const address = {street: 'One\nTwo\nThree', city: 'Tirana', state: 'TR', zip: 'al1', country: 'Albania', current: true};
    const details = {legalFirstName: 'A', legalLastName: 'B', dob: '1990-01-01', addresses: [address]};
    expect(formatHolderAddress(getSubstepValues(details))).toBe('One, Two, Tirana, TR, AL1, AL');
    // The record has no phone number, so the empty draft stops at step 3, and a full number moves
    // on to 4.
    const drafts = [{}, {phoneNumber: '2015550123'}, {phoneNumber: '20155'}, {city: ''}, {dob: '1990-0'}, {legalLastName: ''}];
    expect(drafts.map((draft) => getInitialSubstep(getSubstepValues(details, draft), 1))).toEqual([3, 4, 3, 2, 1, 0]);
});
