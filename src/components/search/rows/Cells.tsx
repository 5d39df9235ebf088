/*
 * Lays one row's cells into the columns of a table, in the table's order and widths, whatever the
 * order of the given cells.
 */
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import type {ResultTable} from '@src/components/expenses/TransactionItemRow';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {SearchSortBy} from '@src/types/lodex/Search';

/** One line of a table, on the grid that it shares with the head. */
export function Cells({table, cells}: {table: ResultTable; cells: Partial<Record<SearchSortBy, ReactNode>>}) {
    // A column without a cell still gets its empty View; if it were left out, the cells after it
    // would move one column forward. The minWidth of 0 lets long content shrink to its column.
    const styles = useThemeStyles();
    return (
        <View style={[styles.flex1, styles.dGrid, styles.alignItemsCenter, styles.gap3, {gridTemplateColumns: table.gridTemplateColumns}]}>
            {table.columns.map(({name}) => (
                <View key={name} style={{minWidth: 0}}>
                    {cells[name]}
                </View>
            ))}
        </View>
    );
}
