/*
 * Draws the row above a report's expenses: a box that selects them all and, beside it, either
 * sortable column titles or a plain label. Selection and sorting both live in the reportTable
 * passed in, so the row only shows that state and sends changes back to it.
 */
import {Checkbox} from '@src/components/controls/Checkbox';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ResultTableHeader} from '@src/components/expenses/TransactionItemRow';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import type {ReportTable} from './useReportTable';

/** The titles of a report's columns, after the box that selects all its expenses. */
export function MoneyRequestReportTableHeader({
    reportTable: {table, sort, setSort, selectedIDs, isAllSelected, toggleAll},
    hasColumns,
}: {
    reportTable: ReportTable;
    /**
     * When false there is nothing to sort by, and the label takes the place of the titles. It is
     * hidden from screen readers because the box already carries the same words.
     */
    hasColumns: boolean;
}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The box has three states: with 5 expenses, none selected leaves it empty, 2 make it
    // indeterminate and all 5 check it.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.mh5, styles.pv2, styles.borderBottom]}>
            <Checkbox
                accessibilityLabel={translate('workspace.common.selectAll')}
                isChecked={isAllSelected}
                isIndeterminate={selectedIDs.size > 0 && !isAllSelected}
                style={{margin: -2}}
                onPress={toggleAll}
            />
            <View style={styles.flex1}>
                {hasColumns ? (
                    <ResultTableHeader table={table} query={sort} onSort={(sortBy, sortOrder) => setSort({sortBy, sortOrder})} />
                ) : (
                    <Text aria-hidden style={styles.textLabelSupporting}>
                        {translate('workspace.common.selectAll')}
                    </Text>
                )}
            </View>
        </View>
    );
}
