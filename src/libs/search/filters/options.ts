/*
 * Turns the fixed vocabularies of the search language into rows for the filter pages. The option
 * lists share one path: a table from query value to translation path goes through `toOptions`,
 * which gives the words to show and the value to store. Statuses and "has" values are first looked
 * up by the type of search, with a fallback for types that have no table. Date presets come back
 * as bare values, without words.
 */
import CONST from '@src/constants/CONST';
import type {PlainTranslationPath} from '@src/languages/types';
import type {Translate} from '@src/libs/cards/CardFeedUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import type {OptionData} from '@src/libs/reports/OptionListUtils';
import {getAllReports, isInvoiceReport} from '@src/libs/reports/ReportUtils';
import type {QueryNames} from '@src/libs/search/SearchQueryUtils';
import {canSendInvoice} from '@src/libs/workspaces/PolicyUtils';
import type {SearchDataType} from '@src/types/lodex/Search';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {isReportFieldKey} from './fields';

/** The choices of the filters whose values are the search language's own. */

const {DATA_TYPES, DATE_PRESETS, SYNTAX_FILTER_KEYS} = CONST.SEARCH;

export interface FilterOption {
    text: string;
    value: string;
    alternateText?: string;
    /** Finds it without being shown. */
    searchText?: string;
    icons?: OptionData['icons'];
}

export type DatePreset = ValueOf<typeof DATE_PRESETS>;

type Labels = Readonly<Record<string, PlainTranslationPath>>;

/**
 * The rows stand in the order in which the table is written. `{yes: 'common.yes'}` becomes one row
 * with the value `yes` and the translation of `common.yes` as its text.
 */
const toOptions = (translate: Translate, labels: Labels): FilterOption[] =>
    Object.entries(labels).map(([value, label]) => ({text: translate(label), value}));

/**
 * The keys are what the query holds, so renaming one changes the search and not only its label.
 * The table of filters also names a chosen type from here.
 */
export const TYPE_LABELS: Labels = {
    expense: 'common.expense',
    'expense-report': 'common.expenseReport',
    chat: 'common.chat',
    invoice: 'common.invoice',
    trip: 'common.trip',
    task: 'common.task',
};

/** Invoices are offered to those who can send one or have one. */
export function getTypeOptions(policies: QueryNames['policies'], login: string): FilterOption[] {
    // The reports are only gone through when the workspaces do not already allow sending an
    // invoice.
    const hasInvoices = canSendInvoice(policies, login) || Object.values(getAllReports()).some((report) => isInvoiceReport(report));
    return toOptions(translateLocal, TYPE_LABELS).filter(({value}) => hasInvoices || value !== DATA_TYPES.INVOICE);
}

const REPORT_STATUSES: Labels = {
    drafts: 'common.draft',
    outstanding: 'common.outstanding',
    approved: 'iou.approved',
    paid: 'iou.settledTallivo',
    done: 'iou.done',
};
/**
 * A type without an entry here, such as an expense, gets the longer list in `getStatusOptions`.
 */
const STATUSES: Partial<Record<SearchDataType, Labels>> = {
    [DATA_TYPES.INVOICE]: {outstanding: 'common.outstanding', paid: 'iou.settledTallivo'},
    [DATA_TYPES.TRIP]: {current: 'search.filters.current', past: 'search.filters.past'},
    [DATA_TYPES.TASK]: {outstanding: 'common.outstanding', completed: 'search.filters.completed'},
    [DATA_TYPES.EXPENSE_REPORT]: REPORT_STATUSES,
};

/**
 * The fallback is `unreported` followed by the five report statuses, so six rows; a task gets just
 * its own two.
 */
export const getStatusOptions = (translate: Translate, type: SearchDataType) =>
    toOptions(translate, STATUSES[type] ?? {unreported: 'common.unreported', ...REPORT_STATUSES});

const HAS: Partial<Record<SearchDataType, Labels>> = {
    [DATA_TYPES.EXPENSE]: {receipt: 'common.receipt', attachment: 'common.attachment', tag: 'common.tag', category: 'common.category'},
    [DATA_TYPES.CHAT]: {link: 'common.link', attachment: 'common.attachment'},
};

/**
 * A type without a table gets an empty list, not an error.
 */
export const getHasOptions = (type: SearchDataType) => toOptions(translateLocal, HAS[type] ?? {});

export const getIsOptions = (translate: Translate) =>
    toOptions(translate, {read: 'search.values.read', unread: 'search.values.unread', pinned: 'search.values.pinned'});

export const getGroupByFilterOptions = () =>
    toOptions(translateLocal, {from: 'common.from', card: 'common.card', 'withdrawal-id': 'common.withdrawalID'});

export const getActionFilterOptions = (translate: Translate) =>
    toOptions(translate, {
        submit: 'search.menu.submit',
        approve: 'search.menu.approve',
        pay: 'search.menu.pay',
        export: 'search.menu.export',
    });

export const getWithdrawalTypeFilterOptions = (translate: Translate) =>
    toOptions(translate, {'tallivo-card': 'workspace.common.tallivoCard', reimbursement: 'search.filters.reimbursement'});

export const getExpenseTypeOptions = (translate: Translate) =>
    toOptions(translate, {cash: 'iou.cash', card: 'common.card', distance: 'common.distance', perDiem: 'workspace.common.perDiem'});

export const getBooleanOptions = (translate: Translate) => toOptions(translate, {yes: 'common.yes', no: 'common.no'});

/**
 * Accepts undefined, so that a missing date can be tested without a check before it.
 */
export const isDatePreset = (value: string | undefined): value is DatePreset =>
    Object.values<string | undefined>(DATE_PRESETS).includes(value);

/**
 * "Never" is for dates that may not have come yet. The posted date, the expense's own date and
 * report fields go without it; any other key gets both months and "never". The last statement is
 * offered for the posted date alone, and only when there are statements.
 */
export function getDatePresets(key: string, hasStatements: boolean): DatePreset[] {
    const months = [DATE_PRESETS.THIS_MONTH, DATE_PRESETS.LAST_MONTH];
    if (key === SYNTAX_FILTER_KEYS.POSTED) {
        return hasStatements ? [...months, DATE_PRESETS.LAST_STATEMENT] : months;
    }
    return key === SYNTAX_FILTER_KEYS.DATE || isReportFieldKey(key) ? months : [...months, DATE_PRESETS.NEVER];
}
