import CONST from '@src/constants/CONST';

const EU_FORMATS: Partial<Record<string, RegExp>> = CONST.EU_REGISTRATION_NUMBER_REGEX;
const UNITED_KINGDOM = /^(?:\d{8}|[A-Z]{2}\d{6})$/;
const CANADA = /^\d{9}(?:[A-Z]{2}\d{4})?$/;
/** With or without the dash after the second digit. */
const US_TAX_ID = /^\d{2}-?\d{7}$/;
const BRITISH_VAT = /^(?:GB)?\d{9}(?:\d{3})?$/;
/** The country's two letters may be left out. */
const EU_VAT = /^(?=.*\d{6})(?:[A-Z]{2})?[A-Z\d+*]{8,12}$/;
const ABN_WEIGHTS = [10, 1, 3, 5, 7, 9, 11, 13, 15, 17, 19];

const getDigits = (number: string) => Array.from(number.replace(/[\s-]/g, ''), Number);

function weigh(digits: readonly number[], weights: readonly number[]) {
    return weights.reduce((sum, weight, index) => sum + weight * (digits[index] ?? 0), 0);
}

/** Australian Business Number: eleven digits; with the first one lowered by one, the weighted sum divides by 89. */
export function isValidABN(number: string): boolean {
    const digits = getDigits(number);
    return digits.length === 11 && digits.every(Number.isInteger) && (weigh(digits, ABN_WEIGHTS) - 10) % 89 === 0;
}

/** Australian Company Number: nine digits, of which the last one checks the others. */
function isValidACN(number: string): boolean {
    const digits = getDigits(number);
    const check = (10 - (weigh(digits, [8, 7, 6, 5, 4, 3, 2, 1]) % 10)) % 10;
    return digits.length === 9 && digits.every(Number.isInteger) && digits[8] === check;
}

export function isValidTaxID(number: string): boolean {
    return US_TAX_ID.test(number);
}

/** Whether a company's number has the form of its country. Countries without a rule take any text. */
export function isValidRegistrationNumber(number: string, country: string): boolean {
    switch (country) {
        case 'AU':
            return isValidABN(number) || isValidACN(number);
        case 'GB':
            return UNITED_KINGDOM.test(number);
        case 'CA':
            return CANADA.test(number);
        case 'US':
            return isValidTaxID(number);
        default:
            return EU_FORMATS[country]?.test(number) ?? true;
    }
}

/** Whether a company's tax number has the form of its country; any other country is taken to be of the European Union. */
export function isValidTaxNumber(number: string, country: string): boolean {
    const compact = number.replace(/[\s.-]/g, '').toUpperCase();
    switch (country) {
        case 'AU':
            return isValidABN(number);
        case 'GB':
            return BRITISH_VAT.test(compact);
        case 'CA':
            return CANADA.test(compact);
        case 'US':
            return isValidTaxID(number);
        default:
            return EU_VAT.test(compact);
    }
}
