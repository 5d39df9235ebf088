import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {getFieldRequiredErrors} from '@src/libs/validation/ValidationChecks';
import type {Policy, TaxRate, TaxRates} from '@src/types/lodex/workspaces/Policy';
import {findRenamed, getNameLengthError, getTakenEntries} from './PolicyUtils';

/** What the forms of tax rates check and work out. Letter case doesn't make a name or a code another one. */

export const getTaxValueWithPercentage = (value: string | number): string => `${value}%`;

/** A rate by its code, or by the one it had a moment ago. */
export const findTaxRate = (policy: Policy | undefined, code: string): TaxRate | undefined => findRenamed(policy?.taxRates?.taxes, code);

function getTextError(text: string, taken: readonly string[], error: 'taxRateAlreadyExists' | 'taxCodeAlreadyExists') {
    const isTaken = taken.some((other) => other.toLowerCase() === text.trim().toLowerCase());
    return (
        getNameLengthError(text.trim(), CONST.TAX_RATES.NAME_MAX_LENGTH) ??
        (isTaken ? translateLocal(`workspace.taxes.error.${error}`) : undefined)
    );
}

/** `ownCode` names the rate that is being edited, which may keep what it has. */
export function validateTaxName(policy: Policy | undefined, values: {name: string}, ownCode?: string): {name?: string} {
    const others = getTakenEntries(policy?.taxRates?.taxes, ownCode).map(([, rate]) => rate.name);
    const name = getTextError(values.name, others, 'taxRateAlreadyExists');
    return name ? {name} : getFieldRequiredErrors(values, ['name']);
}

export function validateTaxCode(policy: Policy | undefined, values: {taxCode: string}, ownCode?: string): {taxCode?: string} {
    const others = Object.keys(policy?.taxRates?.taxes ?? {}).filter((code) => code !== ownCode);
    const taxCode = getTextError(values.taxCode, others, 'taxCodeAlreadyExists');
    return taxCode ? {taxCode} : getFieldRequiredErrors(values, ['taxCode']);
}

export function validateTaxValue(values: {value: string}): {value?: string} {
    const text = values.value.trim();
    const isPercentage = /^(\d+\.?\d*|\.\d+)$/.test(text) && Number(text) <= 100;
    return !text || isPercentage
        ? getFieldRequiredErrors(values, ['value'])
        : {value: translateLocal('workspace.taxes.error.valuePercentageRange')};
}

/** "Tax Rate 1" gets "id_TAX_RATE_1", or that with the first number that makes it free. */
export function getNextTaxCode(name: string, taxes: TaxRates | undefined): string {
    const base = `id_${name.toUpperCase().replaceAll(' ', '_')}`;
    const taken = Object.fromEntries(getTakenEntries(taxes));
    let code = base;
    for (let number = 1; taken[code]; number++) {
        code = `${base}_${number}`;
    }
    return code;
}
