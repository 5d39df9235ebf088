/*
 * Draws one expense of a report's table with its checkbox, highlight and pending state. The
 * expense is completed with its report and entry, and the result serves both the spoken label and
 * the cells of TransactionItemRow. The row holds no selection of its own: it tells the caller the
 * transaction ID on a press of the row or of the checkbox, and gets back whether it and its
 * neighbours are selected.
 */
import {Checkbox} from '@src/components/controls/Checkbox';
import {BasePressable} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import {TransactionItemRow, useExpenseItem, useExpenseLabel} from '@src/components/expenses/TransactionItemRow';
import type {ResultTable} from '@src/components/expenses/TransactionItemRow';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import CONST from '@src/constants/CONST';
import {useAnimatedHighlightStyle} from '@src/hooks/layout/useAnimatedHighlightStyle';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {isSelectable} from '@src/libs/search/selection';
import {variables} from '@src/styles';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** The room of a checkbox and its gap. */
const CHECKBOX_ROOM = 32;
/** A stacked row without its line of errors. */
const STACKED_HEIGHT = 56;

interface ReportExpenseRowProps {
    expense: Transaction;
    /** Without columns the row is stacked. */
    table: ResultTable | undefined;
    isSelected: boolean;
    /** Neighbouring selected rows join into one block. */
    isPreviousSelected: boolean;
    isNextSelected: boolean;
    /**
     * Starts the highlight, which runs from transparent to the message highlight colour.
     */
    isNew: boolean;
    /**
     * Called by the checkbox alone; a press anywhere else on the row goes to onPress.
     */
    onToggle: (transactionID: string) => void;
    onPress: (transactionID: string) => void;
}

/** One expense in the table of its report. */
export function ReportExpenseRow({
    expense,
    table,
    isSelected,
    isPreviousSelected,
    isNextSelected,
    isNew,
    onToggle,
    onPress,
}: ReportExpenseRowProps) {
    const {transactionID, pendingAction, pendingFields} = expense;
    const theme = useTheme();
    const styles = useThemeStyles();
    // The highlight and the pressable share this radius, so that their corners coincide.
    const borderRadius = variables.componentBorderRadius;
    const highlight = useAnimatedHighlightStyle({
        shouldHighlight: isNew,
        borderRadius,
        backgroundColor: 'transparent',
        highlightColor: theme.messageHighlightBG,
    });
    // TransactionItemRow completes its item again by the same hook, but a report and entry found
    // here are passed along, so it need not subscribe to them a second time.
    const item = useExpenseItem(expense);
    const {text, alternateText} = useExpenseLabel(item);
    // The expense's own pending action comes first, then the first one set among its fields. The
    // checkbox is laid over the pressable as its sibling, so that its press does not also open the
    // expense; the left padding keeps the cells clear of it. Its box has the height of the row
    // without errors, which keeps it level with the cells when errors add to the row. The dividing
    // line is drawn before the pressable, whose background covers it when hovered or selected.
    // With rows 2 to 4 selected, row 2 keeps its round top, row 4 its round bottom, and row 3 is
    // square throughout.
    return (
        <OfflineWithFeedback pendingAction={pendingAction ?? Object.values(pendingFields ?? {}).find(Boolean)}>
            <View testID="report-expense" style={[styles.mh2, highlight]}>
                <View style={[styles.pAbsolute, {left: 12, right: 12, bottom: 0, height: 1, backgroundColor: theme.borderLighter}]} />
                <BasePressable
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={`${text}, ${alternateText}`}
                    className="focus-inside"
                    disabled={isTransactionPendingDelete(expense)}
                    style={({hovered, pressed}) => [
                        styles.pRelative,
                        styles.flexRow,
                        styles.ph3,
                        {borderRadius},
                        hovered && {backgroundColor: theme.hoverComponentBG},
                        (isSelected || pressed) && styles.activeComponentBG,
                        isSelected && isPreviousSelected && {borderTopLeftRadius: 0, borderTopRightRadius: 0},
                        isSelected && isNextSelected && {borderBottomLeftRadius: 0, borderBottomRightRadius: 0},
                    ]}
                    onPress={() => onPress(transactionID)}
                >
                    <TransactionItemRow transactionItem={item} table={table} isSelected={isSelected} style={{paddingLeft: CHECKBOX_ROOM}} />
                </BasePressable>
                <View
                    style={[
                        styles.pAbsolute,
                        styles.justifyContentCenter,
                        {left: 12, top: 0, height: table ? variables.tableRowHeight : STACKED_HEIGHT},
                    ]}
                >
                    <Checkbox
                        accessibilityLabel={text}
                        isChecked={isSelected}
                        disabled={!isSelectable(expense)}
                        style={{margin: -2}}
                        onPress={() => onToggle(transactionID)}
                    />
                </View>
            </View>
        </OfflineWithFeedback>
    );
}
