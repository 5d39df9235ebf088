/*
 * Draws a small component under the locale provider with German as the stored choice, and checks
 * that text, number and phone formatting all arrive.
 */
import {act, render, screen} from '@testing-library/react';
import {expect, it} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import LODEXKEYS from '@src/constants/LODEXKEYS';
// Fetched here, so that the time it takes does not count as the time of a test.
import '@src/languages/de';
import {useLocalize} from './useLocalize';

function Amount() {
    const {translate, numberFormat, formatPhoneNumber} = useLocalize();
    return <p>{`${translate('common.save')} ${numberFormat(1234.5)} ${formatPhoneNumber('+15005550006@tallivo.sms')}`}</p>;
}

it('shows its content in the chosen language once its texts are there', async () => {
    Lodex.init({keys: LODEXKEYS});
    await act(() => Lodex.set(LODEXKEYS.NVP_PREFERRED_LOCALE, 'de'));
    render(
        <LocaleContextProvider>
            <Amount />
        </LocaleContextProvider>,
    );
    // The pattern covers the whole text, so it matches only once the German word and the German
    // separators are both in place: 1234.5 becomes 1.234,5. The phone number loses its country
    // code and its suffix.
    expect(await screen.findByText(/^Speichern 1\.234,5 \(500\) 555-0006$/, {}, {timeout: 5000})).toBeTruthy();
    expect(await Lodex.get(LODEXKEYS.ARE_TRANSLATIONS_LOADING)).toBe(false);
});
