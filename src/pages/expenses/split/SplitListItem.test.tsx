/*
 * Renders one split row inside the theme and locale providers and checks the sign shown beside its
 * amount. Each case pairs a part's amount with the sign of the whole expense, covering a part that
 * agrees with it and two that differ.
 */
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
    // Awaited before the first render, since the test finds the field by its English label.
    await IntlStore.load('en');
});

test.each([
    ['a part of a refund', -320, -1, '-$'],
    ['a part that was turned into an expense', 320, -1, '$'],
    ['a part that was turned into a refund', -320, 1, '-$'],
])('%s shows its own sign', (_, amount, sign, symbol) => {
    const part = {transactionID: '1', amount, created: '2026-03-04'};
    const row = {position: 1, currency: 'USD', isHighlighted: false, onAmountChange: () => undefined, onOpen: () => undefined};
    renderInTheme(
        <LocaleContextProvider>
            <SplitListItem {...row} part={part} sign={sign} />
        </LocaleContextProvider>,
    );
    expect(screen.getByLabelText<HTMLInputElement>('Split 1: Amount').value).toBe('3.20');
    expect(screen.getByText(symbol)).toBeTruthy();
});
