import CONST from '@src/constants/CONST';
import type {SearchDataType} from '@src/types/lodex/Search';
import {DATE_MODIFIERS, getFieldName} from './fields';
import type {DateModifier} from './fields';

const {DATA_TYPES, SYNTAX_FILTER_KEYS: KEYS} = CONST.SEARCH;

/**
 * The filters of a search, by field. `sourceQuery` is the search that the form started from: what no field holds (an exclusion, the
 * order, "on or after") is taken from there.
 */
export type FilterForm = Readonly<Record<string, unknown>>;
export type FilterChanges = Record<string, string | string[] | null>;
/** A day or a preset for "On", days for the others. */
export type DateValues = Partial<Record<DateModifier, string>>;

/** The record also holds the state of the text pages' form, which is neither a text nor a list of them. */
export function getValues(form: FilterForm, field: string): string[] {
    const values = [form[field]].flat().filter((value): value is string => typeof value === 'string' && !!value.trim());
    return field === KEYS.STATUS ? values.flatMap((value) => value.split(',')) : values;
}

export const getFormType = (form: FilterForm): SearchDataType =>
    Object.values(DATA_TYPES).find((type) => type === form.type) ?? DATA_TYPES.EXPENSE;

export const getFormDates = (form: FilterForm, key: string): DateValues =>
    Object.fromEntries(DATE_MODIFIERS.map((modifier) => [modifier, getValues(form, getFieldName(key, modifier))[0]]));

export const toDateChanges = (key: string, dates: DateValues): FilterChanges =>
    Object.fromEntries(DATE_MODIFIERS.map((modifier) => [getFieldName(key, modifier), dates[modifier] ?? null]));
