/*
 * Checks the rate and the reclaimable part that are typed into distance rate forms, and proposes a
 * name for a new rate. The checks return an object with the error under the field's name, or an
 * empty one when nothing is wrong.
 */
import CONST from '@src/constants/CONST';
import {parseFloatAnyLocale} from '@src/libs/basics/NumberUtils';
import {replaceAllDigits} from '@src/libs/formats/AmountInputUtils';
import type {translateLocal} from '@src/libs/formats/Localize';
import type {CustomUnitRate} from '@src/types/lodex/workspaces/Policy';

/** What the forms of distance rates check and propose. */

type Translate = typeof translateLocal;

const {DEFAULT_RATE, NEW_RATE} = CONST.CUSTOM_UNITS;

export function validateRateValue(values: {rate: string}, toLocaleDigit: (digit: string) => string, translate: Translate): {rate?: string} {
    const text = replaceAllDigits(values.rate, toLocaleDigit);
    // The minus sign is let through so that "-5" is told it is too low, not that it is unreadable.
    // The pattern also matches an empty text, which is why NaN is checked separately.
    const pattern = new RegExp(String.raw`^-?\d{0,8}([${toLocaleDigit('.')}]\d{0,${CONST.MAX_TAX_RATE_DECIMAL_PLACES}})?$`);
    const value = parseFloatAnyLocale(text);
    if (!pattern.test(text) || Number.isNaN(value)) {
        return {rate: translate('common.error.invalidRateError')};
    }
    return value > 0 ? {} : {rate: translate('common.error.lowRateError')};
}

/** What can be reclaimed must be less than the rate. */
export function validateTaxClaimableValue(
    values: {taxClaimableValue: string},
    rate: CustomUnitRate | undefined,
    translate: Translate,
): {taxClaimableValue?: string} {
    // The stored rate is divided by the offset to compare it in the unit that was typed. A missing
    // or zero rate sets no limit.
    const isTooMuch =
        !!rate?.rate && parseFloatAnyLocale(values.taxClaimableValue) >= rate.rate / CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET;
    return isTooMuch ? {taxClaimableValue: translate('workspace.taxes.error.updateTaxClaimableFailureMessage')} : {};
}

/** The first name that no rate has. */
export function getOptimisticRateName(rates: Readonly<Record<string, CustomUnitRate>>): string {
    const names = new Set(Object.values(rates).map(({name}) => name));
    let name: string = names.size === 0 ? DEFAULT_RATE : NEW_RATE;
    // If NEW_RATE is taken, the numbers start at 1 and the first gap is used: with NEW_RATE and
    // "NEW_RATE 2" present, the result ends in 1.
    for (let number = 1; names.has(name); number++) {
        name = `${NEW_RATE} ${number}`;
    }
    return name;
}
