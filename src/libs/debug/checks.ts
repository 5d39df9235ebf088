import {isPlainObject, mapValues} from 'es-toolkit';
import {getFinding, invalidValue} from './DebugError';
import {isEmptyValue, lodexDataToString, parseJSON} from './text';

/** Checks of one value that is given as text. An empty text passes them all. */

type TypeName = 'string' | 'number' | 'boolean' | 'array' | 'object';

/** A group of constants, perhaps with groups inside. */
export interface Group {
    readonly [name: string]: string | number | Group;
}

/** A type, any of several types, or any value of a group. */
type Expected = TypeName | TypeName[] | Group;

export type Shape = Readonly<Partial<Record<string, Expected>>>;

export function getGroupValues(group: Group): Array<string | number> {
    return [...new Set(Object.values(group).flatMap((value) => (typeof value === 'object' ? getGroupValues(value) : [value])))];
}

function describe(expected: Expected | undefined): string {
    return typeof expected === 'object' ? (Array.isArray(expected) ? expected : getGroupValues(expected)).join(' | ') : (expected ?? '');
}

const describeShape = (shape: Shape) =>
    `{${Object.entries(mapValues(shape, describe))
        .map(([name, expected]) => `${name}: ${expected}`)
        .join(', ')}}`;

function getTypeName(value: unknown): string {
    if (value === null) {
        return 'null';
    }
    return Array.isArray(value) ? 'array' : typeof value;
}

/** Numbers compare by their text, since that is how a field gives them. */
const isInGroup = (text: string, group: Group) => getGroupValues(group).some((value) => String(value) === text);

function isAsExpected(value: unknown, expected: Expected | undefined): boolean {
    if (typeof expected !== 'object' || Array.isArray(expected)) {
        return [expected].flat().some((name) => name === getTypeName(value));
    }
    const text = lodexDataToString(value);
    return value !== null && (isEmptyValue(text) || isInGroup(text, expected));
}

/** A property that the shape does not name is a mismatch too. */
const hasShape = (record: unknown, shape: Shape) =>
    isPlainObject(record) &&
    Object.entries(record).every(([name, value]) => Object.hasOwn(shape, name) && isAsExpected(value, shape[name]));

export function validateNumber(text: string) {
    if (!Number.isFinite(Number(text))) {
        throw invalidValue('number');
    }
}

export function validateBoolean(text: string) {
    if (!isEmptyValue(text) && text !== 'true' && text !== 'false') {
        throw invalidValue('true | false');
    }
}

/** A database time, or its day alone. */
export function validateDate(text: string) {
    const isWellFormed = /^\d{4}-\d{2}-\d{2}(?: \d{2}:\d{2}:\d{2}(?:\.\d{1,6})?)?$/.test(text);
    if (!isEmptyValue(text) && !(isWellFormed && Number.isFinite(Date.parse(text.replace(' ', 'T'))))) {
        throw invalidValue('yyyy-MM-dd HH:mm:ss.SSS');
    }
}

export function validateConstantEnum(text: string, group: Group) {
    if (!isEmptyValue(text) && !isInGroup(text, group)) {
        throw invalidValue(describe(group));
    }
}

/** A list of values of one type, of records of one shape, or of the values of a group. */
export function validateArray(text: string, itemShape: TypeName | Shape | Group) {
    if (isEmptyValue(text)) {
        return;
    }
    const list = parseJSON(text);
    const fits = (item: unknown) => {
        if (typeof itemShape === 'string') {
            return isAsExpected(item, itemShape);
        }
        return isPlainObject(item) ? hasShape(item, itemShape as Shape) : Object.values<unknown>(itemShape).includes(item);
    };
    if (!Array.isArray(list) || !list.every(fits)) {
        throw invalidValue(`[${typeof itemShape === 'string' ? itemShape : describeShape(itemShape as Shape)}]`);
    }
}

/** A record of one shape; with `keyType`, a record of such records. Without a shape, any record. */
export function validateObject(text: string, shape?: Shape, keyType?: 'string' | 'number') {
    if (isEmptyValue(text)) {
        return;
    }
    const record = parseJSON(text);
    const fits = (member: unknown) => (shape ? hasShape(member, shape) : isPlainObject(member));
    const isKey = (key: string) => keyType !== 'number' || !getFinding(() => validateNumber(key));
    if (keyType ? isPlainObject(record) && Object.entries(record).every(([key, member]) => isKey(key) && fits(member)) : fits(record)) {
        return;
    }
    const description = shape ? describeShape(shape) : 'object';
    throw invalidValue(keyType ? `{[${keyType}]: ${description}}` : description);
}
