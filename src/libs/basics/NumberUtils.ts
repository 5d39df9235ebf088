import CONST from '@src/constants/CONST';

const PART_LENGTH = 7;

/** A whole number from 0 up to, but not including, the bound. */
function draw(bound: number): number {
    return Math.floor(Math.random() * bound);
}

/** A new ID below 2^63 as a text of digits. A leading zero belongs to it: IDs are compared as texts. */
export function rand64(): string {
    const {MAX_64BIT_LEFT_PART, MAX_64BIT_MIDDLE_PART, MAX_64BIT_RIGHT_PART, MAX_INT_FOR_RANDOM_7_DIGIT_VALUE} = CONST;
    const left = draw(MAX_64BIT_LEFT_PART + 1);
    const isLeftFull = left === MAX_64BIT_LEFT_PART;
    const middle = draw(isLeftFull ? MAX_64BIT_MIDDLE_PART + 1 : MAX_INT_FOR_RANDOM_7_DIGIT_VALUE);
    const isFull = isLeftFull && middle === MAX_64BIT_MIDDLE_PART;
    const right = draw(isFull ? MAX_64BIT_RIGHT_PART + 1 : MAX_INT_FOR_RANDOM_7_DIGIT_VALUE);
    return [left, String(middle).padStart(PART_LENGTH, '0'), String(right).padStart(PART_LENGTH, '0')].join('');
}

/** @public */
export function generateHexadecimalValue(count: number): string {
    return Array.from({length: Math.max(count, 0)}, () => draw(16).toString(16).toUpperCase()).join('');
}

/** A whole number between two bounds in either order, both included. */
function generateRandomInt(a: number, b: number): number {
    const lower = Math.ceil(Math.min(a, b));
    const upper = Math.floor(Math.max(a, b));
    return lower + draw(Math.max(upper - lower + 1, 1));
}

/** Another number than the previous one; when the bounds leave no other, the previous one. */
export function generateNewRandomInt(previous: number, a: number, b: number): number {
    const lower = Math.ceil(Math.min(a, b));
    const upper = Math.floor(Math.max(a, b));
    if (previous < lower || previous > upper || lower >= upper) {
        return generateRandomInt(a, b);
    }
    const number = lower + draw(upper - lower);
    return number >= previous ? number + 1 : number;
}

/** Reads a number typed with a point or a comma before its decimals. */
export function parseFloatAnyLocale(text: string | undefined): number {
    return Number.parseFloat((text ?? '').replace(',', '.'));
}

export function roundToTwoDecimalPlaces(number: number): number {
    return Math.round(number * 100) / 100;
}

export function clamp(value: number, low: number, high: number): number {
    return Math.min(Math.max(value, low), high);
}

export {getBase62ReportID} from '@commonkit/getBase62ReportID';
