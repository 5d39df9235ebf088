import type {SearchRow} from '@src/libs/search/SearchUIUtils';
import type {ListItem} from '@src/components/lists/SelectionList';
import type {ResultColumn} from './columns';

/** How the table that a row stands in is laid out. */
export interface ResultTable {
    columns: readonly ResultColumn[];
    gridTemplateColumns: string;
}

/** One result in the list. */
export interface ResultItem extends ListItem {
    keyForList: string;
    row: SearchRow;
    table: ResultTable;
}
