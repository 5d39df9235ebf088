import type {ValueOf} from '@src/types/utils/ValueOf';

export const FORMULA_PART_TYPES = {REPORT: 'report', FIELD: 'field', USER: 'user', FREETEXT: 'freetext'} as const;

export interface FormulaPart {
    /** As it stands in the formula, with its braces. */
    definition: string;
    type: ValueOf<typeof FORMULA_PART_TYPES>;
    fieldPath: string[];
    functions: string[];
}

const {FIELD, FREETEXT, REPORT, USER} = FORMULA_PART_TYPES;

/** Where each outermost pair of braces begins, and where it has ended. A backslash takes the meaning from the character after it. */
function findSpans(text: string, opener: string, closer: string): Array<[start: number, end: number]> {
    const spans: Array<[number, number]> = [];
    let [start, depth] = [0, 0];
    for (let index = 0; index < text.length; index++) {
        const character = text[index];
        if (character === '\\') {
            index++;
        } else if (character === opener) {
            start = depth++ === 0 ? index : start;
        } else if (character === closer && depth > 0 && --depth === 0) {
            spans.push([start, index + 1]);
        }
    }
    return spans;
}

/** @public */
export function extract(text: string | undefined, opener = '{', closer = '}'): string[] {
    return text ? findSpans(text, opener, closer).map(([start, end]) => text.slice(start, end)) : [];
}

const freeText = (definition: string): FormulaPart => ({definition, type: FREETEXT, fieldPath: [], functions: []});

function parsePart(definition: string): FormulaPart {
    const [expression = '', ...functions] = definition.slice(1, -1).trim().split('|');
    const [keyword = '', ...fieldPath] = expression.split(':');
    return {definition, type: [REPORT, FIELD, USER].find((type) => type === keyword.toLowerCase()) ?? FREETEXT, fieldPath, functions};
}

/** A formula in pieces: "Trip {report:startdate}" is a free text and a part of the report. */
export function parse(formula: string | undefined): FormulaPart[] {
    if (!formula?.trim()) {
        return [];
    }
    const parts: FormulaPart[] = [];
    let cursor = 0;
    for (const [start, end] of findSpans(formula, '{', '}')) {
        parts.push(freeText(formula.slice(cursor, start)), parsePart(formula.slice(start, end)));
        cursor = end;
    }
    return [...parts, freeText(formula.slice(cursor))].filter(({definition}) => definition !== '');
}

/** Whether a field's value leads back to that field, or into a circle of other fields' default values. */
export function hasCircularReferences(
    value: string,
    fieldName: string,
    fields: Record<string, {name: string; defaultValue?: string | null}> | undefined,
): boolean {
    const defaults = new Map(Object.values(fields ?? {}).map(({name, defaultValue}) => [name, defaultValue ?? '']));
    const cleared = new Set<string>();
    const leadsBack = (text: string | undefined, path: readonly string[]): boolean =>
        parse(text).some(({type, fieldPath}) => {
            const name = type === FIELD ? fieldPath[0]?.trim() : undefined;
            if (!name || cleared.has(name)) {
                return false;
            }
            if (path.includes(name) || leadsBack(defaults.get(name), [...path, name])) {
                return true;
            }
            cleared.add(name);
            return false;
        });
    return defaults.size > 0 && leadsBack(value, [fieldName]);
}
