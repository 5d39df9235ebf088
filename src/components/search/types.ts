import type {ResultTable} from '@src/components/expenses/TransactionItemRow';
import type {ListItem} from '@src/components/lists/SelectionList';
import type {SearchRow} from '@src/libs/search/SearchUIUtils';

/** One line of the list: a result, or an expense of the report or group above it. */
export interface ResultItem extends ListItem {
    keyForList: string;
    row: SearchRow;
    table: ResultTable;
    isNested: boolean;
    isExpanded: boolean;
    /** A step that was taken with its report waits for the service. */
    isBusy: boolean;
    /** It is no result any more, and fades out. */
    isLeaving: boolean;
    /** It moves up while one above it fades out. */
    isFollowing?: boolean;
    /** Ticks it by the row itself, whose state is no more than a colour. */
    onTick: () => void;
    onToggleExpanded: () => void;
}
