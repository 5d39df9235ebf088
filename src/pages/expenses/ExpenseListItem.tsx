/*
 * Turns a transaction into a list row and draws it as an expense that can be selected. The list
 * works with the data from toExpenseRow, and ExpenseListItem passes the transaction inside it on
 * to TransactionItemRow for the visible content.
 */
import {TransactionItemRow, useExpenseLabel} from '@src/components/expenses/TransactionItemRow';
import {RowCheckbox, SelectionRowBase} from '@src/components/lists/SelectionList';
import type {ListItem, ListItemProps} from '@src/components/lists/SelectionList';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getDescription, getMerchantToShow} from '@src/libs/expenses/TransactionUtils';
import {getFormattedAmount, readWithNames} from '@src/libs/reports/ReportUtils';
import {variables} from '@src/styles';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/**
 * The whole transaction travels with the row, because the drawing needs more than its texts.
 */
export interface ExpenseRow extends ListItem {
    transaction: Transaction;
}

/**
 * The transaction ID is the key, so a transaction may stand in a list only once. An empty merchant
 * falls through the || to the description.
 */
export const toExpenseRow = (transaction: Transaction, isSelected: boolean): ExpenseRow => ({
    transaction,
    isSelected,
    keyForList: transaction.transactionID,
    text: getMerchantToShow(transaction) || readWithNames(getDescription(transaction)),
    alternateText: getFormattedAmount(transaction),
    pendingAction: transaction.pendingAction,
});

/** An expense to choose: with a box where several may be, else with a round mark. */
export function ExpenseListItem(props: ListItemProps<ExpenseRow>) {
    const {item, canSelectMultiple, isDisabled} = props;
    const styles = useThemeStyles();
    const label = useExpenseLabel(item.transaction, {shouldShowErrors: false});
    // The label is spread last and so overrides texts of the same name from toExpenseRow, but only
    // for the base row; the checkbox and the content use the item as it came.
    return (
        <SelectionRowBase {...props} item={{...item, ...label}} wrapperStyle={styles.gap3}>
            {canSelectMultiple && <RowCheckbox item={item} isDisabled={isDisabled} />}
            <TransactionItemRow
                transactionItem={item.transaction}
                shouldUseNarrowLayout
                isSelected={item.isSelected}
                shouldShowErrors={false}
                mark={
                    !canSelectMultiple && (
                        <RowCheckbox item={item} isDisabled={isDisabled} containerBorderRadius={variables.componentBorderRadiusRounded} />
                    )
                }
            />
        </SelectionRowBase>
    );
}
