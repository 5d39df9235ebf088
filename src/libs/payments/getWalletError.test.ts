/*
 * Checks which status is reported for broken cards, a refused business account step and a refused
 * deletion.
 */
import {expect, it} from 'vitest';
import type {CardState} from '@src/types/lodex/cards/Card';
import {getWalletError} from './getWalletError';

const errors = {1: 'Refused'};
/**
 * Only the state and the last result vary, so the first two rows show that a closed card stays
 * silent on the same result 403.
 */
const card = (state: CardState, lastScrapeResult: number) => ({cardList: {7: {cardID: 7, bank: 'vcf', state, lastScrapeResult}}});

it.each([
    ['a card whose bank no longer answers', card(3, 403), 'hasCardConnectionError'],
    ['a card that is closed, and listed nowhere', card(6, 403), undefined],
    ['a card that is well', card(3, 200), undefined],
    ['a refused step of a business account', {reimbursementAccount: {errors}}, 'hasReimbursementAccountErrors'],
    ['a refused deletion', {bankAccountList: {5: {errors}}}, 'hasPaymentMethodError'],
])('tells of %s', (_name, records, status) => {
    expect(getWalletError(records)).toBe(status);
});
