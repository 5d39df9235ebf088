/*
 * Checks which question the assignment flow opens at, mostly by passing what getDataForAssignee
 * knows straight into getOpenStep.
 */
import {beforeAll, expect, test} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import {getDataForAssignee, getOpenStep} from './assignSteps';

beforeAll(() => IntlStore.load('en'));

// Only a single card left is filled in by itself, so none and two both stop at the card question.
test.each<[string, Record<string, string>, string]>([
    ['no card', {}, 'Card'],
    ['one card', {'4000XXXX0001': 'a'}, 'TransactionStartDate'],
    ['two cards', {'4000XXXX0001': 'a', '4000XXXX0002': 'b'}, 'Card'],
])('with a holder and %s left', (_name, unassigned, step) => {
    expect(getOpenStep(getDataForAssignee('noor@example.com', unassigned))).toBe(step);
});

test('after a renewed sign-in, "from the beginning" counts as an answer', () => {
    expect(getOpenStep({email: 'noor@example.com', encryptedCardNumber: 'a', startDate: ''})).toBe('Confirmation');
});
