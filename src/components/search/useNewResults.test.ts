/*
 * Checks that useNewResults asks for results again when an expense loses its convertedCurrency,
 * even beside a refused one that has none.
 */
import {renderHook} from '@testing-library/react';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {TransactionRow} from '@src/libs/search/SearchUIUtils';
import {useNewResults} from './useNewResults';

// The hook reads from the store, which therefore has to be set up first.
beforeAll(() => Lodex.init({keys: LODEXKEYS}));

test('what the store gets anew is searched for again, also beside an expense that was refused', async () => {
    const onRecordsChange = vi.fn<() => void>();
    const found = {kind: 'expense', transactionID: '1', convertedCurrency: 'USD'} as TransactionRow;
    const refused = {kind: 'expense', transactionID: '2', pendingAction: 'add', errors: {1: 'Refused'}} as unknown as TransactionRow;
    const {rerender} = renderHook(
        (rows: TransactionRow[]) => useNewResults({type: 'expense', rows, isLoading: false, onRecordsChange, onNewResults: () => {}}),
        {initialProps: [found, refused]},
    );
    expect(onRecordsChange).not.toHaveBeenCalled();
    // If the refused expense counted as incomplete, nothing would change here and no search would
    // start.
    rerender([{...found, convertedCurrency: undefined}, refused]);
    expect(onRecordsChange).toHaveBeenCalledOnce();
});
