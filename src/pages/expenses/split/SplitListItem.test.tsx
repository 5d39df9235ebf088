import {screen} from '@testing-library/react';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {SplitListItem} from './SplitListItem';

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

test('a part of a refund shows its minus', () => {
    const part = {transactionID: '1', amount: -320, created: '2026-03-04'};
    const row = {position: 1, currency: 'USD', isHighlighted: false, onAmountChange: () => undefined, onOpen: () => undefined};
    renderInTheme(
        <LocaleContextProvider>
            <SplitListItem {...row} part={part} sign={-1} />
        </LocaleContextProvider>,
    );
    expect(screen.getByLabelText<HTMLInputElement>('Split 1: Amount').value).toBe('3.20');
    expect(screen.getByText('-$')).toBeTruthy();
});
