import CONST from '@src/constants/CONST';
import {IntlStore} from '@src/languages/IntlStore';
import {toLocaleDigit} from './LocaleDigitUtils';

/** Merchants keep the point, by which every client knows a drive. On screen, decimals are written as beside them in amounts. */
export function withLocalDecimals(text: string): string {
    const separator = toLocaleDigit(IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT, '.');
    return text.replaceAll(/(?<=\d)\.(?=\d)/g, separator);
}
