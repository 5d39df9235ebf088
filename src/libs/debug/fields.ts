import CONST from '@src/constants/CONST';
import {DEBUG_TRANSACTION_INPUT_IDS} from '@src/constants/inputIDs';
import {DETAILS_CONSTANT_FIELDS, DETAILS_DATETIME_FIELDS, DETAILS_DISABLED_FIELDS, getConstantGroup, getProperty} from './properties';
import type {DebugFormType} from './properties';
import {isEmptyValue, lodexDataToString, stringToLodexData} from './text';
import type {Kind} from './text';

export type FieldGroup = 'text' | 'number' | 'boolean' | 'constant' | 'dateTime';

/** One property of a record as the details form shows it. */
export interface Field {
    name: string;
    group: FieldGroup;
    kind: Kind;
    /** What is stored, as text. */
    text: string;
    isDisabled: boolean;
}

function getKindOf(value: unknown): Kind {
    const type = typeof (value ?? '');
    return type === 'number' || type === 'boolean' || type === 'object' ? type : 'string';
}

function getGroup(formType: DebugFormType, name: string, kind: Kind): FieldGroup {
    if (getConstantGroup(formType, name) !== undefined) {
        return 'constant';
    }
    if (DETAILS_DATETIME_FIELDS.includes(name)) {
        return 'dateTime';
    }
    return kind === 'number' || kind === 'boolean' ? kind : 'text';
}

/** The properties that a record has, and those that can be given to it, by name. */
export function getFields(formType: DebugFormType, record: object): Field[] {
    const values = new Map<string, unknown>(Object.entries(record));
    const inputs = formType === CONST.DEBUG.FORMS.TRANSACTION ? Object.values(DEBUG_TRANSACTION_INPUT_IDS) : [];
    const names = new Set([...values.keys(), ...Object.keys(DETAILS_CONSTANT_FIELDS[formType]), ...inputs]);
    return [...names].toSorted().map((name) => {
        const value = values.get(name);
        const kind = getProperty(formType, name)?.kind ?? getKindOf(value);
        const text = lodexDataToString(kind === 'boolean' ? !!value : value);
        return {name, kind, text, group: getGroup(formType, name, kind), isDisabled: DETAILS_DISABLED_FIELDS.includes(name)};
    });
}

/** A record with the texts of some of its fields read back. A field that was emptied goes, unless it is a free text. */
export function applyFields<Data extends object>(record: Data, changed: readonly Field[]): Data {
    const values = changed.map(({name, group, kind, text}) => [
        name,
        group !== 'text' && isEmptyValue(text) ? undefined : stringToLodexData(text, kind),
    ]);
    const entries = Object.entries<unknown>({...record, ...Object.fromEntries(values)});
    return Object.fromEntries(entries.filter(([, value]) => value !== undefined)) as Data;
}
