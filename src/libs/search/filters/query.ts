/*
 * Translates a parsed query into form values and a form back into query text. Reading groups the
 * conditions by the form field that can show them and joins each group into what that field holds.
 * Writing parses `sourceQuery`, builds the form it would give, and compares that with the present
 * form: untouched conditions are passed on as they were, changed fields are written anew.
 * `toFieldValue` and `toQueryValues` are the two directions for one field and must be changed
 * together.
 */
import {groupBy as groupItems} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {buildSearchQueryJSON, buildSearchQueryString, quoteSearchValue, sanitizeSearchValue} from '@src/libs/search/SearchQueryUtils';
import {isFilterKey} from '@src/libs/SearchParser/keys';
import {QueryReader} from '@src/libs/SearchParser/QueryReader';
import type {SearchFilterEntry, SearchQueryJSON} from '@src/types/lodex/Search';
import {getFields, getKeyOfField, isFilterAvailableForType, isReportFieldKey} from './fields';
import type {FilterField} from './fields';
import {getFormType, getValues} from './form';
import type {FilterForm} from './form';
import {FILTERS} from './table';
import type {Filter} from './table';

/** The ways between a query and its form. */

const {CATEGORY_EMPTY_VALUE, DATE_PRESETS, GROUP_BY, SYNTAX_FILTER_KEYS: KEYS} = CONST.SEARCH;

/**
 * These stand at the top of a query and are passed on by themselves below, so they must stay out
 * of the conditions.
 */
const ROOT_FIELDS = new Set<string>([KEYS.TYPE, KEYS.STATUS, KEYS.POLICY_ID]);

const findKeys = (hasKind: (filter: Filter) => boolean) =>
    Object.values<Filter>(FILTERS).flatMap((filter) => (hasKind(filter) ? filter.key : []));

/** The page of the cards fills in their feeds too. */
const LISTS = new Set<string>([
    ...findKeys((filter) => filter.base === 'many' || filter.base === 'card' || (filter.base === 'currency' && filter.isMultiple)),
    KEYS.FEED,
]);
/**
 * Texts that hold several IDs, parted by commas or spaces.
 */
const ID_TEXTS = new Set<string>([KEYS.REPORT_ID, KEYS.WITHDRAWAL_ID]);
const TEXTS = new Set(findKeys(({base}) => base === 'text'));
const isText = (key: string) => TEXTS.has(key) || isReportFieldKey(key);
const startsWithQuote = (text: string) => /^["“”]/.test(text);
/**
 * The one row for "no category" stands for several query values, written with commas between them
 * in the constant.
 */
const NO_CATEGORY = CATEGORY_EMPTY_VALUE.split(',');

/**
 * Tests the shape of a day only: `2024-99-99` passes as well.
 */
const isPeriod = (value: unknown) =>
    value === DATE_PRESETS.THIS_MONTH || value === DATE_PRESETS.LAST_MONTH || /^\d{4}-\d\d-\d\d$/.test(String(value));

/**
 * The first condition alone decides on the field, so an entry without conditions has none. For a
 * report field, a value that looks like a period picks the last fitting field instead of the
 * first.
 */
function findField({key, filters: [first]}: SearchFilterEntry): FilterField | undefined {
    const fields = getFields(key).filter(({operators}) => first && operators.includes(first.operator));
    // A query does not say which report fields hold dates
    return isReportFieldKey(key) && isPeriod(first?.value) ? fields.at(-1) : fields[0];
}

/**
 * The order of the branches matters: lists keep all values once, ID texts and keywords are joined,
 * and what is neither a list nor a text keeps only its first value.
 */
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
    // A single `Taxi, night` stays as it is, while `Taxi` and `Bus` are quoted one by one and
    // joined. A single value that begins with a quote is quoted too, since `toQueryValues` takes
    // an opening quote as the sign of several words.
    return isText(key) && !isPlain ? values.map(quoteSearchValue).join(', ') : first;
}

function toQueryValues(key: string, value: string): string[] {
    if (ID_TEXTS.has(key)) {
        // `12, 34 56` gives three IDs; the filter drops the empty pieces that commas or spaces at
        // the ends leave.
        return value.split(/[\s,]+/).filter(Boolean);
    }
    if (key === KEYS.KEYWORD || (isText(key) && startsWithQuote(value))) {
        return new QueryReader(value).readWords();
    }
    return key === KEYS.CATEGORY && value === CATEGORY_EMPTY_VALUE ? NO_CATEGORY : [value];
}

export function buildFilterFormValuesFromQuery(query: SearchQueryJSON): FilterForm {
    const {type, status, groupBy, policyID, flatFilters} = query;
    // Conditions without a field are gathered under the empty name and left out. They live on in
    // `sourceQuery`.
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
    // `getValues` makes null, a blank text and a missing field all an empty list, so these count
    // as equal. The order of values does count.
    const isChanged = (name: string) => JSON.stringify(getValues(form, name)) !== JSON.stringify(getValues(start, name));
    const kept = (source?.flatFilters ?? []).filter((entry) => {
        const field = findField(entry);
        return !field || !isChanged(field.name);
    });
    // A changed field is written with the first operator it has, whatever operator its old
    // condition used.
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
    // The source goes first so that the form's values win over it, also when they are undefined:
    // that is how a cleared group goes away. With another type nothing of the source's root is
    // taken over.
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
