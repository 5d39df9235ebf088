/*
 * Describes each filter as data: its key in the query, its title, and a `base` that says what kind
 * of input it is. Filters with choices also carry functions that list, name, read and write their
 * values, each fed from a `FilterContext`. The entries are put together from shared pieces,
 * grouped into three tables, and joined in `FILTERS`. The way between query and form also depends
 * on `base`, since it decides there which fields hold lists and which hold text.
 */
import CONST from '@src/constants/CONST';
import type {FieldFilter} from '@src/constants/EXPENSE_FIELDS';
import type SCREENS from '@src/constants/SCREENS';
import type {PlainTranslationPath} from '@src/languages/types';
import {getFilterDisplayValue} from '@src/libs/search/SearchQueryUtils';
import {getFormType, getValues} from './form';
import type {FilterChanges} from './form';
import * as fixed from './options';
import type {FilterOption} from './options';
import * as own from './recordOptions';
import type {FilterContext} from './recordOptions';

const {DATA_TYPES, STATUS} = CONST.SEARCH;

/**
 * `ADVANCED_FILTERS_TAG_RHP` gives `TAG`. Screens with other names become `never` and so drop out
 * of the union.
 */
type PageOf<Screen> = Screen extends `ADVANCED_FILTERS_${infer Page}_RHP` ? Page : never;

/** What a filter's screen and route are named after. */
export type FilterPage = PageOf<keyof typeof SCREENS.SEARCH>;

interface Choice {
    /** A press on the chosen row of "one" keeps it, and of "oneOrNone" clears it. */
    base: 'one' | 'oneOrNone' | 'many';
    /**
     * Gets the whole context, since some lists depend on the records or on other fields of the
     * form.
     */
    getOptions: (context: FilterContext) => FilterOption[];
    /** A short list that is the same for everybody needs no search field. */
    isSearchable?: boolean;
    /** Names a value that need not be among the options. */
    getName?: (value: string, context: FilterContext) => string;
    /** What is chosen when nothing is. */
    fallback?: string;
    /** Where the field holds something else than the chosen values. */
    read?: (context: FilterContext) => string[];
    /**
     * May change more than its own field: null clears a field, and a field that is not named stays
     * as it was.
     */
    write?: (values: string[], context: FilterContext) => FilterChanges;
}

/**
 * `base` tells the members apart, so a check on it gives access to `limit` or `isMultiple`.
 */
type Base =
    | Choice
    | {base: 'text'; limit: number}
    | {base: 'currency'; isMultiple: boolean}
    | {base: 'date'}
    | {base: 'amount'}
    | {base: 'card'}
    | {base: 'reportField'};

interface Named {
    key: string;
    title: PlainTranslationPath;
}

export type Filter = Named & Base;
export type ChoiceFilter = Named & Choice;

/**
 * Without `as const` the base would widen to a plain string and no longer fit `Base`.
 */
const date = {base: 'date'} as const;
const amount = {base: 'amount'} as const;
const currencies = {base: 'currency', isMultiple: true} as const;
const text = (limit: number) => ({base: 'text', limit}) as const;
/**
 * For lists that need nothing but the translation; the rest of the context is left out here.
 */
const choose = (base: Choice['base'], getOptions: (translate: FilterContext['translate']) => FilterOption[]): Choice => ({
    base,
    getOptions: ({translate}) => getOptions(translate),
});
/**
 * For long lists out of the user's records: several values can be chosen, and there is a search
 * field. Without `getName` the entry has no way of its own to name a value.
 */
const pick = (getOptions: Choice['getOptions'], getName?: Choice['getName']): Choice => ({
    base: 'many',
    isSearchable: true,
    getOptions,
    getName,
});
/**
 * Fixes the key now and takes the value later, for filters whose names are looked up by key and
 * value together.
 */
const byName = (key: string) => (value: string, context: FilterContext) => getFilterDisplayValue(key, value, context);
/**
 * Pressing the chosen answer again clears it, so "yes", "no" and no condition at all can each be
 * reached.
 */
const yesOrNo = choose('oneOrNone', fixed.getBooleanOptions);
const people = pick(own.getPeopleOptions, own.namePerson);

/**
 * Choosing the present type again writes only `type` and leaves the rest alone. Going from
 * `expense` to `chat` also clears the group and its currency and puts the status back to all.
 */
const type: Choice = {
    base: 'one',
    fallback: DATA_TYPES.EXPENSE,
    getOptions: ({policies, login}) => fixed.getTypeOptions(policies, login),
    // A type without a label is shown as it is written.
    getName: (value, {translate}) => (fixed.TYPE_LABELS[value] ? translate(fixed.TYPE_LABELS[value]) : value),
    // Another kind of search has other statuses and no groups
    write: ([value = DATA_TYPES.EXPENSE], {form}): FilterChanges =>
        value === form.type ? {type: value} : {type: value, groupBy: null, groupCurrency: null, status: STATUS.EXPENSE.ALL},
};
/**
 * Taking the group away also takes its currency; changing to another group keeps it.
 */
const groupBy: Choice = {
    ...choose('one', fixed.getGroupByFilterOptions),
    // The sums of groups that are no more need no currency, and its button is gone
    write: ([value]): FilterChanges => (value ? {groupBy: value} : {groupBy: null, groupCurrency: null}),
};
const status: Choice = {
    base: 'many',
    // The rows follow the type in the form, which is why a change of type has to reset the status.
    getOptions: ({translate, form}) => fixed.getStatusOptions(translate, getFormType(form)),
    // With nothing chosen the status is set to all and not cleared with null.
    write: (values) => ({status: values.length > 0 ? values : STATUS.EXPENSE.ALL}),
};
const expenseType: Choice = {
    ...choose('many', fixed.getExpenseTypeOptions),
    // Only values that are transaction types count as chosen. Others in the field are passed over,
    // and are lost once this page writes its own.
    read: ({form}) =>
        getValues(form, 'expenseType').filter((value) => Object.values<string>(CONST.SEARCH.TRANSACTION_TYPE).includes(value)),
};
/**
 * The field holds keys while the rows are names, so `read` and `write` have to stay a pair. The
 * rows are names already and need no `getName`.
 */
const taxRate: Choice = {
    ...pick(own.getTaxRateOptions),
    read: own.getChosenTaxRateNames,
    write: (names, context) => ({taxRate: own.getTaxKeys(names, context)}),
};

/**
 * `satisfies` checks each entry but keeps the exact keys, which `pagesOf` needs for its types. The
 * order here is the order of the pages in the section.
 */
const GENERAL = {
    TYPE: {key: 'type', title: 'common.type', ...type},
    KEYWORD: {key: 'keyword', title: 'search.filters.keyword', ...text(CONST.MAX_COMMENT_LENGTH)},
    STATUS: {key: 'status', title: 'common.status', ...status},
    DATE: {key: 'date', title: 'common.date', ...date},
    FROM: {key: 'from', title: 'common.from', ...people},
    TO: {key: 'to', title: 'common.to', ...people},
    ASSIGNEE: {key: 'assignee', title: 'common.assignee', ...people},
    IN: {key: 'in', title: 'common.in', ...pick(own.getChatOptions, byName('in'))},
    WORKSPACE: {key: 'policyID', title: 'workspace.common.workspace', ...pick(own.getWorkspaceOptions, byName('policyID'))},
    TITLE: {key: 'title', title: 'common.title', ...text(CONST.TASK_TITLE_CHARACTER_LIMIT)},
    DESCRIPTION: {key: 'description', title: 'common.description', ...text(CONST.DESCRIPTION_LIMIT)},
    HAS: {key: 'has', title: 'search.has', base: 'many', getOptions: ({form}) => fixed.getHasOptions(getFormType(form))},
    IS: {key: 'is', title: 'search.filters.is', ...choose('many', fixed.getIsOptions)},
    GROUP_BY: {key: 'groupBy', title: 'search.groupBy', ...groupBy},
    GROUP_CURRENCY: {key: 'groupCurrency', title: 'common.groupCurrency', base: 'currency', isMultiple: false},
} satisfies Record<string, Filter>;

/**
 * `key` must be the name that the query uses, while the name of the entry is that of its page.
 */
const OF_EXPENSES = {
    MERCHANT: {key: 'merchant', title: 'common.merchant', ...text(CONST.MERCHANT_NAME_MAX_BYTES)},
    AMOUNT: {key: 'amount', title: 'iou.amount', ...amount},
    CURRENCY: {key: 'currency', title: 'search.filters.currency', ...currencies},
    CATEGORY: {key: 'category', title: 'common.category', ...pick(own.getCategoryOptions, own.nameCategory)},
    TAG: {key: 'tag', title: 'common.tag', ...pick(own.getTagOptions, own.nameTag)},
    TAX_RATE: {key: 'taxRate', title: 'workspace.taxes.taxRate', ...taxRate},
    EXPENSE_TYPE: {key: 'expenseType', title: 'search.expenseType', ...expenseType},
    CARD: {key: 'cardID', title: 'common.card', base: 'card'},
    POSTED: {key: 'posted', title: 'search.filters.posted', ...date},
    PURCHASE_AMOUNT: {key: 'purchaseAmount', title: 'common.purchaseAmount', ...amount},
    PURCHASE_CURRENCY: {key: 'purchaseCurrency', title: 'search.filters.purchaseCurrency', ...currencies},
    ATTENDEE: {key: 'attendee', title: 'iou.attendees', ...people},
    REIMBURSABLE: {key: 'reimbursable', title: 'search.filters.reimbursable', ...yesOrNo},
    BILLABLE: {key: 'billable', title: 'search.filters.billable', ...yesOrNo},
} satisfies Record<string, Filter>;

/**
 * Dates and amounts are one entry each here, though the form may spread them over several fields,
 * one for each modifier.
 */
const OF_REPORTS = {
    REPORT_ID: {key: 'reportID', title: 'common.reportID', ...text(CONST.MAX_COMMENT_LENGTH)},
    TOTAL: {key: 'total', title: 'common.total', ...amount},
    ACTION: {key: 'action', title: 'common.action', ...choose('one', fixed.getActionFilterOptions)},
    SUBMITTED: {key: 'submitted', title: 'search.filters.submitted', ...date},
    APPROVED: {key: 'approved', title: 'search.filters.approved', ...date},
    PAID: {key: 'paid', title: 'search.filters.paid', ...date},
    EXPORTED: {key: 'exported', title: 'search.filters.exported', ...date},
    WITHDRAWN: {key: 'withdrawn', title: 'search.filters.withdrawn', ...date},
    WITHDRAWAL_TYPE: {key: 'withdrawalType', title: 'search.withdrawalType', ...choose('one', fixed.getWithdrawalTypeFilterOptions)},
    WITHDRAWAL_ID: {key: 'withdrawalID', title: 'common.withdrawalID', ...text(CONST.MAX_COMMENT_LENGTH)},
    REPORT_FIELD: {key: 'reportField', title: 'workspace.common.reportField', base: 'reportField'},
} satisfies Record<string, Filter>;

/** Every filter that has a page, as that of each plain field of an expense has. */
export const FILTERS = {...GENERAL, ...OF_EXPENSES, ...OF_REPORTS} satisfies Record<FilterPage | Uppercase<FieldFilter>, Filter>;

/**
 * `Object.keys` gives plain strings; the cast brings back the names that the parameter has already
 * checked.
 */
const pagesOf = <Page extends FilterPage>(filters: Record<Page, Filter>) => Object.keys(filters) as Page[];

/**
 * Made from the same three tables as `FILTERS`, so an entry added to one of them shows up in its
 * section without a change here.
 */
export const FILTER_SECTIONS = [
    {title: 'search.filters.sections.general', pages: pagesOf(GENERAL)},
    {title: 'search.filters.sections.expense', pages: pagesOf(OF_EXPENSES)},
    {title: 'search.filters.sections.report', pages: pagesOf(OF_REPORTS)},
] as const;
