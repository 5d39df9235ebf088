import CONST from '@src/constants/CONST';
import type {ColumnVisibility} from '@src/libs/search/SearchUIUtils';
import type {PlainTranslationPath} from '@src/languages/types';
import type {SearchSortBy} from '@src/types/lodex/Search';

const {TABLE_COLUMNS} = CONST.SEARCH;

export interface ResultColumn {
    name: SearchSortBy;
    label: PlainTranslationPath;
    width: string;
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
    {name: TABLE_COLUMNS.DATE, label: 'common.date', width: '52px'},
    {name: TABLE_COLUMNS.TITLE, label: 'common.title', width: 'minmax(0, 1.5fr)'},
    {name: TABLE_COLUMNS.MERCHANT, label: 'common.merchant', width: 'minmax(0, 1.25fr)'},
    {name: TABLE_COLUMNS.DESCRIPTION, label: 'common.description', width: TEXT},
    {name: TABLE_COLUMNS.FROM, label: 'common.from', width: TEXT},
    {name: TABLE_COLUMNS.TO, label: 'common.to', width: TEXT},
    {name: TABLE_COLUMNS.IN, label: 'common.in', width: TEXT},
    {name: TABLE_COLUMNS.ASSIGNEE, label: 'common.assignee', width: TEXT},
    {name: TABLE_COLUMNS.CATEGORY, label: 'common.category', width: TEXT},
    {name: TABLE_COLUMNS.TAG, label: 'common.tag', width: 'minmax(0, 0.8fr)'},
    {name: TABLE_COLUMNS.TAX_AMOUNT, label: 'common.tax', width: '72px', isAtEnd: true},
    {name: TABLE_COLUMNS.COMMENTS, label: 'common.comments', width: '24px', isTitleHidden: true},
    {name: TABLE_COLUMNS.TOTAL_AMOUNT, label: 'iou.amount', width: '96px', isAtEnd: true},
    {name: TABLE_COLUMNS.ACTION, label: 'common.action', width: '80px', isTitleHidden: true},
];

/** The columns of a table, and the grid that its rows and its head share. */
export function getResultColumns(visibility: ColumnVisibility, hasYears: boolean, hasLongAmounts = false): ResultTable {
    const columns = COLUMNS.filter(({name}) => visibility[name]);
    const wider: Partial<Record<SearchSortBy, string>> = {
        // Beside a title stands a picture, or a task's longer button.
        ...(visibility.title && (visibility.assignee ? {action: '96px'} : {title: 'minmax(0, 2.6fr)'})),
        ...(hasYears && {date: '92px'}),
        ...(hasLongAmounts && {amount: '136px', taxAmount: '112px'}),
    };
    return {columns, gridTemplateColumns: columns.map(({name, width}) => wider[name] ?? width).join(' ')};
}
