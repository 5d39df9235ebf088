import {invalidValue} from './DebugError';

/** Stored values as text, and back. */

export type Kind = 'string' | 'number' | 'boolean' | 'object';

export const isEmptyValue = (text: string) => text.trim() === '';

export const stringifyJSON = (record: unknown) => JSON.stringify(record, null, 2);

export function parseJSON(text: string): unknown {
    try {
        return JSON.parse(text);
    } catch {
        throw invalidValue('JSON');
    }
}

export function lodexDataToString(value: unknown): string {
    if (value === undefined || value === null) {
        return '';
    }
    return typeof value === 'string' ? value : stringifyJSON(value);
}

/** An empty text stands for no value, except where the value is a text. */
export function stringToLodexData(text: string, kind: Kind): unknown {
    if (kind === 'string') {
        return text;
    }
    if (isEmptyValue(text)) {
        return undefined;
    }
    return kind === 'number' ? Number(text) : parseJSON(text);
}
