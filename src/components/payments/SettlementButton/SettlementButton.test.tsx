/*
 * Checks the main button against a real store, with a workspace that pays from an account although
 * the last payment was marked as made elsewhere. The one test clicks without a connection, then
 * with one, and expects a single payment by account.
 */
import {act, screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {SettlementButton} from './SettlementButton';
import type {PaymentHandler} from './PaymentOptions';

const {POLICY} = LODEXKEYS.DARUZUZION;
/**
 * The type 'expense' keeps the remembered 'Elsewhere' from becoming the preferred option.
 */
const iouReport = {reportID: '1', type: 'expense', policyID: 'P', total: -18415} as const;

// The store needs its keys before a hook reads from it, and the English texts must be loaded
// because the button is found by its caption.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

test('the main button never marks as paid what an account pays: neither offline nor after another report was marked', async () => {
    await Lodex.multiSet({
        [`${POLICY}P`]: {id: 'P', reimbursementChoice: 'reimburseYes', achAccount: {bankAccountID: 7}},
        [LODEXKEYS.NVP_LAST_PAYMENT_METHOD]: {P: {expense: {name: 'Elsewhere'}, lastUsed: {name: 'Elsewhere'}}},
        [LODEXKEYS.ACCOUNT]: {validated: true},
    });
    const pay = vi.fn<PaymentHandler>();
    renderInTheme(
        <LocaleContextProvider>
            <SettlementButton iouReport={iouReport} formattedAmount="$184.15" onPress={pay} />
        </LocaleContextProvider>,
    );
    // Looks the button up afresh for each click. As the name is part of the search, this also
    // fails if the caption changes offline.
    const button = () => screen.getByRole<HTMLButtonElement>('button', {name: 'Pay $184.15'});
    await act(() => Lodex.merge(LODEXKEYS.NETWORK, {shouldForceOffline: true}));
    await userEvent.click(button());
    expect(pay).not.toHaveBeenCalled();
    await act(() => Lodex.merge(LODEXKEYS.NETWORK, {shouldForceOffline: false}));
    await userEvent.click(button());
    // Counts the calls of the whole test, so a payment held back offline and sent later would fail
    // it too.
    expect(pay).toHaveBeenCalledExactlyOnceWith('ACH');
});
