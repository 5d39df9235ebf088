import type {SearchRow} from '@src/libs/search/SearchUIUtils';
import type {ListItem} from '@src/components/lists/SelectionList';
import type {ResultTable} from '@src/components/expenses/TransactionItemRow';

/** One result in the list. */
export interface ResultItem extends ListItem {
    keyForList: string;
    row: SearchRow;
    table: ResultTable;
}
