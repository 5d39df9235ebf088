import CONST from '@src/constants/CONST';
import type {ColumnVisibility} from '@src/libs/search/SearchUIUtils';
import {IntlStore} from '@src/languages/IntlStore';
import type {Locale} from '@src/languages/locales';
import type {PlainTranslationPath} from '@src/languages/types';
import type {SearchSortBy} from '@src/types/lodex/Search';

const {TABLE_COLUMNS} = CONST.SEARCH;

export interface ResultColumn {
    name: SearchSortBy;
    label: PlainTranslationPath;
    /** Absent where it depends on the language. */
    width?: string;
    /** The column needs no title for people who see it. */
    isTitleHidden?: boolean;
    isAtEnd?: boolean;
}

/** How the table that a row stands in is laid out. */
export interface ResultTable {
    columns: readonly ResultColumn[];
    gridTemplateColumns: string;
}

const TEXT = 'minmax(0, 1.1fr)';

/** In the order in which they stand. */
const COLUMNS: readonly ResultColumn[] = [
    {name: TABLE_COLUMNS.RECEIPT, label: 'common.receipt', width: '36px', isTitleHidden: true},
    {name: TABLE_COLUMNS.TYPE, label: 'common.type', width: '20px', isTitleHidden: true},
    {name: TABLE_COLUMNS.DATE, label: 'common.date'},
    {name: TABLE_COLUMNS.TITLE, label: 'common.title', width: 'minmax(0, 1.5fr)'},
    {name: TABLE_COLUMNS.MERCHANT, label: 'common.merchant', width: 'minmax(0, 1.25fr)'},
    {name: TABLE_COLUMNS.DESCRIPTION, label: 'common.description', width: TEXT},
    {name: TABLE_COLUMNS.FROM, label: 'common.from', width: TEXT},
    {name: TABLE_COLUMNS.TO, label: 'common.to', width: TEXT},
    {name: TABLE_COLUMNS.IN, label: 'common.in', width: TEXT},
    {name: TABLE_COLUMNS.ASSIGNEE, label: 'common.assignee', width: TEXT},
    {name: TABLE_COLUMNS.CATEGORY, label: 'common.category', width: TEXT},
    {name: TABLE_COLUMNS.TAG, label: 'common.tag', width: 'minmax(0, 0.8fr)'},
    {name: TABLE_COLUMNS.TAX_AMOUNT, label: 'common.tax', isAtEnd: true},
    {name: TABLE_COLUMNS.COMMENTS, label: 'common.comments', width: '24px', isTitleHidden: true},
    {name: TABLE_COLUMNS.TOTAL_AMOUNT, label: 'iou.amount', isAtEnd: true},
    {name: TABLE_COLUMNS.ACTION, label: 'common.action', isTitleHidden: true},
];

const ENGLISH_WIDTHS = {date: 52, dateWithYear: 92, amount: 96, action: 80};
const OTHER_WIDTHS = {date: 60, dateWithYear: 100, amount: 104, action: 100};
const LONG_DATES: Partial<Record<Locale, Partial<typeof OTHER_WIDTHS>>> = {
    [CONST.LOCALES.JA]: {date: 68, dateWithYear: 116},
    [CONST.LOCALES.ZH_HANS]: {date: 68, dateWithYear: 116},
    [CONST.LOCALES.PT_BR]: {date: 72, dateWithYear: 132},
};

/** The room for what is never cut, in the language in use. */
export function getFixedWidths() {
    const locale = IntlStore.getCurrentLocale() ?? CONST.LOCALES.EN;
    return locale === CONST.LOCALES.EN ? ENGLISH_WIDTHS : {...OTHER_WIDTHS, ...LONG_DATES[locale]};
}

/** The columns of a table, and the grid that its rows and its head share. */
export function getResultColumns(visibility: ColumnVisibility, hasYears: boolean, hasLongAmounts = false): ResultTable {
    const columns = COLUMNS.filter(({name}) => visibility[name]);
    const {date, dateWithYear, amount, action} = getFixedWidths();
    const widths: Partial<Record<SearchSortBy, string>> = {
        date: `${hasYears ? dateWithYear : date}px`,
        amount: `${amount}px`,
        taxAmount: `${amount}px`,
        action: `${action}px`,
        // Beside a title stands a picture, or a task's longer button.
        ...(visibility.title && (visibility.assignee ? {action: `${action + 16}px`} : {title: 'minmax(0, 2.6fr)'})),
        ...(hasLongAmounts && {amount: '136px', taxAmount: '112px'}),
    };
    return {columns, gridTemplateColumns: columns.map(({name, width}) => widths[name] ?? width).join(' ')};
}
