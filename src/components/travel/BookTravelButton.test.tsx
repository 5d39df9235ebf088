/*
 * Checks that the booking button stays disabled until loading ends, driving it through the store
 * key that the component reads.
 */
import {act, screen} from '@testing-library/react';
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {BookTravelButton} from './BookTravelButton';

test('travel can be booked once it is known for which workspace', async () => {
    Lodex.init({keys: LODEXKEYS});
    // The button is found by its English name, so the texts must be there before the first render.
    await IntlStore.load('en');
    renderInTheme(
        <LocaleContextProvider>
            <BookTravelButton />
        </LocaleContextProvider>,
    );
    const button = screen.getByRole('button', {name: 'Book travel'});
    // A window that was loaded anew right after the sign-in does not say that it loads the account
    expect(button.getAttribute('aria-disabled')).toBe('true');
    await act(() => Lodex.set(LODEXKEYS.IS_LOADING_APP, true));
    expect(button.getAttribute('aria-disabled')).toBe('true');
    // No workspace is ever set here, so the end of loading alone has to enable the button.
    await act(() => Lodex.set(LODEXKEYS.IS_LOADING_APP, false));
    expect(button.getAttribute('aria-disabled')).toBeNull();
});
