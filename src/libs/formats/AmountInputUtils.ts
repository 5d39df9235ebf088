import CONST from '@src/constants/CONST';

/** Rules for the text of an amount while it is typed. The text holds plain digits and at most one point. */

export const stripCommaFromAmount = (amount: string) => amount.replaceAll(',', '');

export const stripSpacesFromAmount = (amount: string) => amount.replaceAll(/\s+/g, '');

export const replaceCommasWithPeriod = (amount: string) => amount.replaceAll(/,+/g, '.');

/** @public */
export const stripDecimalsFromAmount = (amount: string) => amount.replace(/\.\d*$/, '');

/** ".5" becomes "0.5". */
export function addLeadingZero(amount: string, shouldAllowNegative = false): string {
    if (shouldAllowNegative && amount.startsWith('-.')) {
        return `-0${amount.slice(1)}`;
    }
    return amount.startsWith('.') ? `0${amount}` : amount;
}

/** Whether a text may stand in an amount field: a whole amount or the beginning of one. */
export function validateAmount(
    amount: string,
    decimals: number,
    amountMaxLength: number = CONST.IOU.AMOUNT_MAX_LENGTH,
    shouldAllowNegative = false,
): boolean {
    const sign = shouldAllowNegative ? '-?' : '';
    const fraction = decimals > 0 ? String.raw`(\.\d{0,${decimals}})?` : '';
    const isStart = amount === '' || (shouldAllowNegative && amount === '-');
    return isStart || new RegExp(String.raw`^${sign}\d{1,${amountMaxLength}}${fraction}$`).test(amount);
}

/** @public */
export const validatePercentage = (text: string) => text === '' || /^(100|\d{1,2})$/.test(text);

/** Converts every character that the converter knows; the others stay. */
export function replaceAllDigits(text: string, convert: (character: string) => string): string {
    return Array.from(text, (character) => {
        try {
            return convert(character);
        } catch {
            return character;
        }
    }).join('');
}

/** A typed minus flips the sign, which stands beside the field and never in its text. */
export function handleNegativeAmountFlipping(amount: string, allowFlippingAmount: boolean, toggleNegative?: () => void): string {
    if (!allowFlippingAmount || !amount.startsWith('-')) {
        return amount;
    }
    toggleNegative?.();
    return amount.slice(1);
}
