import {groupBy as groupItems} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {buildSearchQueryJSON, buildSearchQueryString, quoteSearchValue, sanitizeSearchValue} from '@src/libs/search/SearchQueryUtils';
import {isFilterKey} from '@src/libs/SearchParser/keys';
import {QueryReader} from '@src/libs/SearchParser/QueryReader';
import type {SearchDataType, SearchFilterEntry, SearchQueryJSON} from '@src/types/lodex/Search';
import {DATE_MODIFIERS, getFieldName, getFields, getKeyOfField, isFilterAvailableForType, isReportFieldKey} from './fields';
import type {DateModifier, FilterField} from './fields';

const {CATEGORY_EMPTY_VALUE, DATA_TYPES, DATE_PRESETS, GROUP_BY, SYNTAX_FILTER_KEYS: KEYS} = CONST.SEARCH;

/**
 * The filters of a search, by field. `sourceQuery` is the search that the form started from: what no field holds (an exclusion, the
 * order, "on or after") is taken from there.
 */
export type FilterForm = Readonly<Record<string, unknown>>;
export type FilterChanges = Record<string, string | string[] | null>;
/** A day or a preset for "On", days for the others. */
export type DateValues = Partial<Record<DateModifier, string>>;

const ROOT_FIELDS = new Set<string>([KEYS.TYPE, KEYS.STATUS, KEYS.POLICY_ID]);
const LISTS = new Set<string>([
    ...CONST.USER_VALUED_FILTER_KEYS,
    KEYS.IN,
    KEYS.CARD_ID,
    KEYS.FEED,
    KEYS.HAS,
    KEYS.IS,
    KEYS.EXPENSE_TYPE,
    KEYS.CATEGORY,
    KEYS.TAG,
    KEYS.TAX_RATE,
    KEYS.CURRENCY,
    KEYS.PURCHASE_CURRENCY,
]);
const TEXTS = new Set<string>([KEYS.MERCHANT, KEYS.DESCRIPTION, KEYS.TITLE]);
const ID_TEXTS = new Set<string>([KEYS.REPORT_ID, KEYS.WITHDRAWAL_ID]);
const startsWithQuote = (text: string) => /^["“”]/.test(text);
const NO_CATEGORY = CATEGORY_EMPTY_VALUE.split(',');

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

const isPeriod = (value: unknown) =>
    value === DATE_PRESETS.THIS_MONTH || value === DATE_PRESETS.LAST_MONTH || /^\d{4}-\d\d-\d\d$/.test(String(value));

function findField({key, filters: [first]}: SearchFilterEntry): FilterField | undefined {
    const fields = getFields(key).filter(({operators}) => first && operators.includes(first.operator));
    // A query does not say which report fields hold dates
    return isReportFieldKey(key) && isPeriod(first?.value) ? fields.at(-1) : fields[0];
}

function toFieldValue(key: string, values: string[]): string | string[] {
    if (key === KEYS.KEYWORD) {
        return values.map(sanitizeSearchValue).join(' ');
    }
    if (key === KEYS.CATEGORY) {
        return [...new Set(values.map((value) => (NO_CATEGORY.includes(value) ? CATEGORY_EMPTY_VALUE : value)))];
    }
    if (LISTS.has(key)) {
        return [...new Set(values)];
    }
    if (ID_TEXTS.has(key)) {
        return values.join(', ');
    }
    const [first = ''] = values;
    // One text may hold commas. Several of them stand in quotes
    const isPlain = values.length === 1 && !startsWithQuote(first);
    return TEXTS.has(key) && !isPlain ? values.map(quoteSearchValue).join(', ') : first;
}

function toQueryValues(key: string, value: string): string[] {
    if (key === KEYS.KEYWORD || (TEXTS.has(key) && startsWithQuote(value))) {
        return new QueryReader(value).readWords();
    }
    if (ID_TEXTS.has(key)) {
        return value.split(/[\s,]+/).filter(Boolean);
    }
    return key === KEYS.CATEGORY && value === CATEGORY_EMPTY_VALUE ? NO_CATEGORY : [value];
}

export function buildFilterFormValuesFromQuery(query: SearchQueryJSON): FilterForm {
    const {type, status, groupBy, policyID, flatFilters} = query;
    const fields = Object.entries(groupItems(flatFilters, (entry) => findField(entry)?.name ?? '')).flatMap(([name, entries]) => {
        const values = entries.flatMap(({filters}) => filters.map(({value}) => String(value)));
        return name ? [[name, toFieldValue(getKeyOfField(name), values)] as const] : [];
    });
    return {
        type,
        status: status.length > 0 ? [status].flat() : '',
        ...(groupBy && {groupBy}),
        ...(policyID && {policyID}),
        ...Object.fromEntries(fields),
        sourceQuery: buildSearchQueryString(query),
    };
}

/** The search that a form stands for. A field that nobody has changed keeps its conditions as they were written. */
export function buildQueryStringFromFilterFormValues(form: FilterForm): string {
    const type = getFormType(form);
    const source = buildSearchQueryJSON(getValues(form, 'sourceQuery')[0] ?? '');
    const start = source ? buildFilterFormValuesFromQuery(source) : {};
    const isChanged = (name: string) => JSON.stringify(getValues(form, name)) !== JSON.stringify(getValues(start, name));
    const kept = (source?.flatFilters ?? []).filter((entry) => {
        const field = findField(entry);
        return !field || !isChanged(field.name);
    });
    const changed = Object.keys(form)
        .filter((name) => isFilterKey(getKeyOfField(name)) && !ROOT_FIELDS.has(name) && isChanged(name))
        .flatMap((name) => getFields(getKeyOfField(name)).filter((field) => field.name === name))
        .map(({name, key, operators: [operator]}) => ({
            key,
            filters: getValues(form, name)
                .flatMap((value) => toQueryValues(key, value))
                .map((value) => ({operator, value})),
        }));
    // What the new kind of search has no row for would find nothing, and could not be taken away
    const isSameType = type === source?.type;
    const text = buildSearchQueryString({
        ...(isSameType && source),
        type,
        status: getValues(form, KEYS.STATUS),
        groupBy: Object.values(GROUP_BY).find((value) => value === form.groupBy),
        policyID: getValues(form, KEYS.POLICY_ID),
        flatFilters: [...kept, ...changed].filter(({key}) => isSameType || isFilterAvailableForType(key, type)),
    });
    return buildSearchQueryString(buildSearchQueryJSON(text));
}

/** The conditions of a query that no field of the form shows. */
export const getFiltersWithoutField = ({flatFilters}: SearchQueryJSON) => flatFilters.filter((entry) => !findField(entry));
