/*
 * Draws one row of a result list, choosing the content by the kind of the row. The outer component
 * passes all its props on to TableRow and sets the least height, while the inner one picks the
 * component for the content. Selecting reaches the inner one as a callback that takes the whole
 * item, not just its row.
 */
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {variables} from '@src/styles';
import type {ListItemProps} from '@src/components/lists/SelectionList';
import {TableRow} from '@src/components/lists/SelectionListWithSections';
import {ChatResult, GroupResult, ReportResult, TaskResult} from './OtherRows';
import {TransactionItemRow} from '@src/components/expenses/TransactionItemRow';
import {Button} from '@src/components/controls/Button';
import {useLocalize} from '@src/hooks/useLocalize';
import type {ResultItem} from './types';

/**
 * Only reports and the View button of the default case receive the opening callback; chats, tasks
 * and groups are drawn without it.
 */
function Result({item, onSelectRow}: Pick<ListItemProps<ResultItem>, 'item' | 'onSelectRow'>) {
    const {isLargeScreenWidth} = useResponsiveLayout();
    const {translate} = useLocalize();
    const {row, table, isSelected} = item;
    const open = () => onSelectRow(item);
    switch (row.kind) {
        case 'report':
            return <ReportResult row={row} isWide={isLargeScreenWidth} onOpen={open} />;
        case 'chat':
            return <ChatResult row={row} />;
        case 'task':
            return <TaskResult row={row} isWide={isLargeScreenWidth} />;
        case 'group':
            return <GroupResult row={row} />;
        // Every kind not named above lands here, so a new kind of row is drawn as a transaction
        // until it gets a case of its own.
        default:
            return (
                <TransactionItemRow
                    transactionItem={row}
                    table={table}
                    isSelected={isSelected}
                    shouldUseNarrowLayout={!isLargeScreenWidth}
                    action={<Button isNested small text={translate('common.view')} onPress={open} />}
                />
            );
    }
}

/** A row of the results, whatever was searched for. */
export function ResultListItem(props: ListItemProps<ResultItem>) {
    const {item, onSelectRow} = props;
    // Only 'expense' takes the table height. Another kind that falls to the default case above
    // would still get the option height.
    return (
        <TableRow row={props} minHeight={item.row.kind === 'expense' ? variables.tableRowHeight : variables.optionRowHeight}>
            <Result item={item} onSelectRow={onSelectRow} />
        </TableRow>
    );
}
