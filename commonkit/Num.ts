import {Str} from './str';

/** Rounds to that many decimals, halves up. */
function toPrecision(number: number, digits: number): number {
    const power = 10 ** digits;
    return Math.round(number * power) / power;
}

/** The plain decimal text of a number that would be written with an exponent; any other number comes back as it is. */
function notExponential(number: number): string | number {
    const [, sign = '', whole, fraction = '', direction, exponent] = /^(-?)(\d)(?:\.(\d+))?e([+-])(\d+)$/.exec(String(number)) ?? [];
    if (whole === undefined) {
        return number;
    }
    if (direction === '-') {
        return `${sign}0.${'0'.repeat(Number(exponent) - 1)}${whole}${fraction}`;
    }
    return `${sign}${whole}${fraction.padEnd(Number(exponent), '0')}`;
}

function numberFormat(number: number, decimals = 0, decimalPoint = '.', thousandsSeparator = ','): string {
    const rounded = toPrecision(number, decimals);
    const [whole = '0', fraction = ''] = String(notExponential(Math.abs(rounded))).split('.');
    const grouped = whole.replace(/\B(?=(?:\d{3})+$)/g, () => thousandsSeparator);
    return `${rounded < 0 ? '-' : ''}${grouped}${decimals > 0 ? decimalPoint + fraction.padEnd(decimals, '0') : ''}`;
}

/** The tax contained in an amount that includes it. */
function calculateTaxFromDivisor(amount: number, divisor: number): number {
    return Math.round(toPrecision(amount - amount / divisor, 6));
}

export const Num = {
    number_format: numberFormat,
    notExponential,
    toPrecision,

    generateRandom6DigitID: () => 100000 + Math.floor(Math.random() * 900000),

    /** The letters of a spreadsheet's column: 0 is A, 26 is AA. */
    toBase26LetterCode(index: number): string {
        let letters = '';
        for (let rest = index; rest >= 0; rest = Math.floor(rest / 26) - 1) {
            letters = String.fromCharCode(65 + (rest % 26)) + letters;
        }
        return letters;
    },

    isFiniteNumber: (value: unknown): value is number => Number.isFinite(value),

    isNumberBetween: (number: number, a: number, b: number) => number >= Math.min(a, b) && number <= Math.max(a, b),

    /** How many decimals a price needs so that nothing of it is hidden, from two to four. */
    getDisplayDecimals(number: number): 2 | 3 | 4 {
        if (Number.isInteger(number)) {
            return 2;
        }
        return Number.isInteger(number * 10) ? 3 : 4;
    },

    tax: {
        calculatePreTaxAmount: (amount: number, tax: {getTaxAmount: (amount: number) => number}) => amount - tax.getTaxAmount(amount),

        calculateTaxFromPercentage: (amount: number, percentage?: string) =>
            calculateTaxFromDivisor(amount, percentage ? Str.percentageStringToNumber(percentage) / 100 + 1 : 1),

        calculateTaxFromDivisor,
    },
};
