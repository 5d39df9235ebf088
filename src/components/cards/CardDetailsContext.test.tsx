/*
 * Walks one mounted provider through a series of store changes and checks after each which errors
 * and revealed details are left. The steps build on each other: each one starts from the state the
 * last one left, so their order matters.
 */
import {act, renderHook} from '@testing-library/react';
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {CardDetailsContextProvider, useCardDetailsContext} from './CardDetailsContext';

const {CARD_LIST, NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, PRIVATE_PERSONAL_DETAILS, SESSION} = LODEXKEYS;

test('an error goes with the next change of the cards unless its card has one too, or once the holder is known, and details go with their holder or a lock', async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.merge(SESSION, {accountID: 1});
    await Lodex.merge(CARD_LIST, {1: {cardID: 1}, 2: {cardID: 2, errors: {1: 'Declined'}}});
    const {result} = renderHook(useCardDetailsContext, {wrapper: CardDetailsContextProvider});
    // Card 2 has an error of its own in the store and card 1 has none. That difference decides
    // which of the two entries outlives the next change of the list.
    act(() => {
        result.current.setCardsDetails({1: {pan: '0000', expiration: '01/2030', cvv: '123'}});
        result.current.setCardsDetailsErrors({1: 'cardPage.unexpectedError', 2: 'cardPage.unexpectedError'});
    });

    await act(() => Lodex.merge(CARD_LIST, {1: {availableSpend: 5}}));
    expect([Object.keys(result.current.cardsDetailsErrors), Object.keys(result.current.cardsDetails)]).toEqual([['2'], ['1']]);
    act(() => result.current.setCardsDetailsErrors({1: 'cardPage.missingPrivateDetails'}));
    const holder = {legalFirstName: 'Ann', legalLastName: 'Lee', dob: '1990-04-02', phoneNumber: '+12015550123'};
    // A holder without an address still counts as incomplete, so the error stays. Adding the
    // address in the next step completes the details and clears it.
    await act(() => Lodex.merge(PRIVATE_PERSONAL_DETAILS, holder));
    expect(Object.keys(result.current.cardsDetailsErrors)).toEqual(['1']);
    await act(() => Lodex.merge(PRIVATE_PERSONAL_DETAILS, {addresses: [{street: '4 Quay Street', current: true}]}));
    expect(result.current.cardsDetailsErrors).toEqual({});
    const reveal = () => act(() => result.current.setCardsDetails({1: {pan: '0000', expiration: '01/2030', cvv: '123'}}));
    await act(() => Lodex.merge(SESSION, {accountID: 2}));
    expect(result.current.cardsDetails).toEqual({});
    reveal();
    await act(() => Lodex.merge(NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {isLocked: true}));
    expect(result.current.cardsDetails).toEqual({});
    // Revealing again while the lock is still on stands for a reply that arrives late. It must not
    // stay either.
    reveal();
    expect(result.current.cardsDetails, 'what was on its way').toEqual({});
});
