/*
 * Checks that useExpenseProblem reports a refused change even when the item handed to it carries
 * no errors. Each case stores the refusal with the expense and passes the hook the bare item.
 */
import {renderHook, waitFor} from '@testing-library/react';
import {expect, test} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import Lodex from '@lodex';
import type {ExpenseItem} from './types';
import {useExpenseProblem} from './useExpenseProblem';

test.each([
    ['change', {errorFields: {reportID: {1: 'iou.error.genericEditFailureMessage'}}}, /error editing this expense/],
    ['removal of a receipt', {errors: {1: 'iou.error.receiptDeleteFailureError'}}, /error deleting this receipt/],
])('a refused %s is said also beside results that were fetched anew since', async (_change, refusal, text) => {
    Lodex.init({keys: LODEXKEYS});
    const found = {
        transactionID: '1',
        reportID: '2',
        amount: -500,
        currency: 'USD',
        created: '2026-03-04',
        merchant: 'Shop',
    } as ExpenseItem;
    // Only the stored copy gets the refusal; found stays without it, like a fresh search result.
    await Lodex.set('transactions_1', {...found, ...refusal});
    const {result} = renderHook(() => useExpenseProblem(found), {wrapper: LocaleContextProvider});
    // The text is waited for, as it need not be there on the first render.
    await waitFor(() => expect(result.current).toMatch(text));
});
