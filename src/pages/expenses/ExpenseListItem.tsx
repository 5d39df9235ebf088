import {Checkbox} from '@src/components/controls/Checkbox';
import {TransactionItemRow} from '@src/components/expenses/TransactionItemRow';
import {SelectionRowBase} from '@src/components/lists/SelectionList';
import type {ListItem, ListItemProps} from '@src/components/lists/SelectionList';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getDescription, getMerchantToShow} from '@src/libs/expenses/TransactionUtils';
import {getFormattedAmount, readWithNames} from '@src/libs/reports/ReportUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

export interface ExpenseRow extends ListItem {
    transaction: Transaction;
}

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
    const {item, canSelectMultiple, onSelectRow} = props;
    const styles = useThemeStyles();
    const select = () => onSelectRow(item);
    return (
        <SelectionRowBase {...props} wrapperStyle={styles.gap3}>
            {canSelectMultiple && (
                <Checkbox accessibilityLabel={item.text ?? ''} isChecked={item.isSelected} tabIndex={-1} onPress={select} />
            )}
            <TransactionItemRow
                transactionItem={item.transaction}
                shouldUseNarrowLayout
                isSelected={item.isSelected}
                shouldShowErrors={false}
                shouldShowRadioButton={!canSelectMultiple}
                onRadioButtonPress={select}
            />
        </SelectionRowBase>
    );
}
