/*
 * Shows the text from useExpenseProblem as one line beside a danger dot, or nothing at all when
 * that text is empty. The text may hold markup, so it goes through RenderHTML and not a plain
 * Text.
 */
import {View} from '@src/components/controls/View';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {ExpenseItem} from './types';
import {useExpenseProblem} from './useExpenseProblem';

/** One line on all that is wrong with an expense. */
export function TransactionItemRowRBR({item}: {item: ExpenseItem}) {
    const styles = useThemeStyles();
    const message = useExpenseProblem(item);
    // An empty message means nothing is wrong. Both hooks have run by this point, as React needs
    // the same hooks on every render.
    if (!message) {
        return null;
    }
    return (
        <View testID="TransactionItemRowRBR" style={[styles.flexRow, styles.alignItemsCenter, styles.gap1]}>
            <View style={[styles.dotIndicator, styles.dotIndicatorDanger]} />
            <RenderHTML
                html={`<rbr shouldShowEllipsis="1" issmall >${message}</rbr>`}
                style={[styles.flex1, styles.overflowHidden, {minWidth: 0, lineHeight: variables.lineHeightSmall}]}
            />
        </View>
    );
}
