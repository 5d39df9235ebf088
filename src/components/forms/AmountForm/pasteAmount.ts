import type {ClipboardEvent} from 'react';
import type {Locale} from '@src/languages/locales';
import {pasteText} from '@src/libs/text/pasteText';
import {readCopiedAmount, toLocaleAmount} from '@src/libs/formats/localeAmounts';

/** Pastes the number of a copied amount, without the currency and the separators that the field would refuse. */
export function pasteAmount(event: ClipboardEvent<HTMLElement>, locale: Locale, hasThousandths?: boolean, decimals?: number) {
    const text = event.clipboardData.getData('text/plain').normalize('NFKC').trim();
    const amount = readCopiedAmount(text, locale, hasThousandths);
    if (amount && event.target instanceof HTMLInputElement) {
        event.preventDefault();
        // "1.250" are thousands there, "1250.000" has decimals
        const number = decimals === 0 ? amount.replace(/^(-?[1-9]\d{0,2})\.(?=\d{3}$)|\..*/, '$1') : amount;
        pasteText(event.target, toLocaleAmount(number, locale), Infinity);
    }
}
