/*
 * Draws one search result in a frame that is the same for each kind. ResultListItem supplies the
 * selectable row, the checkbox if several rows can be selected, and the line beneath; Result picks
 * the content by row.kind.
 */
import {useResponsiveLayout} from '@src/hooks/useResponsiveLayout';
import {useTheme} from '@src/hooks/useTheme';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {variables} from '@src/styles';
import {Checkbox} from '../Checkbox';
import {SelectionRowBase} from '../SelectionList';
import type {ListItemProps} from '../SelectionList';
import {View} from '../View';
import {ChatResult, GroupResult, ReportResult, TaskResult} from './OtherRows';
import {TransactionItemRow} from './TransactionItemRow';
import type {ResultItem} from './types';

/**
 * Only reports and transactions are handed the open callback; the other kinds get none from here.
 */
function Result({item, onSelectRow}: Pick<ListItemProps<ResultItem>, 'item' | 'onSelectRow'>) {
    const {isLargeScreenWidth} = useResponsiveLayout();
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
        // Takes whatever kind has no case above, so a kind added to the union lands here until it
        // gets its own.
        default:
            return (
                <TransactionItemRow
                    transactionItem={row}
                    table={table}
                    isSelected={isSelected}
                    shouldUseNarrowLayout={!isLargeScreenWidth}
                    onOpen={open}
                />
            );
    }
}

/** A row of the results, whatever was searched for. */
export function ResultListItem(props: ListItemProps<ResultItem>) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {item, isFocused, isDisabled, canSelectMultiple, isNextSelected, isLast, onCheckboxPress, onSelectRow} = props;
    // A line is left out if the row on either side of it is selected. With only B selected in A,
    // B, C, row A sees isNextSelected and B its own selection, so neither draws one.
    const hasLine = !isLast && !isNextSelected && !item.isSelected;
    const isExpense = item.row.kind === 'expense';
    // The caller's wrapperStyle comes after the minimum height and can override it. Only the
    // focused row's checkbox is in the tab order. Its press goes to onCheckboxPress, or to
    // onSelectRow if there is no such handler.
    return (
        <SelectionRowBase
            {...props}
            wrapperStyle={[{minHeight: isExpense ? variables.tableRowHeight : variables.optionRowHeight}, props.wrapperStyle]}
        >
            {canSelectMultiple && (
                <Checkbox
                    accessibilityLabel={item.text ?? ''}
                    isChecked={item.isSelected}
                    isIndeterminate={item.isIndeterminate}
                    disabled={isDisabled || item.isDisabledCheckbox}
                    style={{margin: -2}}
                    tabIndex={isFocused ? 0 : -1}
                    onPress={() => (onCheckboxPress ?? onSelectRow)(item)}
                />
            )}
            <Result item={item} onSelectRow={onSelectRow} />
            {hasLine && (
                <View style={[styles.pAbsolute, {left: 12, right: 12, bottom: 0, height: 1, backgroundColor: theme.borderLighter}]} />
            )}
        </SelectionRowBase>
    );
}
