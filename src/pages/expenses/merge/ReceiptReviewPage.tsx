/*
 * Lets the user choose which of two receipts the merged expense keeps. Each expense is a radio row
 * with its merchant, amount and receipt image, and a press saves that expense's receipt into the
 * draft. Continue stays disabled until the draft's receipt matches one of the two, and then
 * `goToMergeDetails` stores the values that need no choice and opens the details or the
 * confirmation.
 */
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import {ReceiptImage} from '@src/components/expenses/ReceiptImage';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {saveMergeTransactionDraft} from '@src/libs/actions/expenses/mergeTransaction';
import {getMerchantToShow} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getFormattedAmount} from '@src/libs/reports/ReportUtils';
import {MergeChoice} from './MergeChoice';
import {goToMergeDetails, useMerge} from './useMerge';
import type {MergePageProps} from './useMerge';

const RECEIPT_HEIGHT = 200;

/** Both expenses have a receipt, and one can stay. */
export default function ReceiptReviewPage({route}: MergePageProps) {
    const {transactionID, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {draft, pair, isLoading} = useMerge(transactionID);
    const expenses = pair ? [pair.target, pair.source] : [];
    // Receipts are matched by `source`, since the draft's receipt need not be the same object as
    // the expense's. The first test matters when there is no source: undefined on both sides would
    // be equal, and an expense without a receipt would count as chosen.
    const chosen = expenses.find(({receipt}) => !!receipt?.source && receipt.source === draft?.receipt?.source);
    // Used twice, as the visible text and as the name of the radio group for assistive technology.
    const title = translate('transactionMerge.receiptPage.pageTitle');
    // Empty parts are dropped from a row's label before joining, so an expense without a merchant
    // to show has its amount alone, with no separator in front.
    return (
        <ExpensePane
            testID="ReceiptReviewPage"
            title={translate('transactionMerge.receiptPage.header')}
            onBack={() => Navigation.goBack(backTo)}
            isLoading={isLoading}
            isMissing={!pair}
            footer={
                <Button
                    large
                    success
                    pressOnEnter
                    text={translate('common.continue')}
                    isDisabled={!chosen}
                    onPress={() => pair && goToMergeDetails(transactionID, pair.target, pair.source)}
                />
            }
        >
            <ScrollView contentContainerStyle={[styles.ph5, styles.gap3]}>
                <Text style={styles.textSupporting}>{title}</Text>
                <View role="radiogroup" accessibilityLabel={title} style={styles.gap3}>
                    {expenses.map((expense) => (
                        <MergeChoice
                            key={expense.transactionID}
                            label={consult(() => [getMerchantToShow(expense), getFormattedAmount(expense)])
                                .filter(Boolean)
                                .join(` ${CONST.DOT_SEPARATOR} `)}
                            isSelected={expense === chosen}
                            onSelect={() => saveMergeTransactionDraft(transactionID, {receipt: expense.receipt})}
                        >
                            <ReceiptImage transaction={expense} style={[styles.borderRadiusComponentNormal, {height: RECEIPT_HEIGHT}]} />
                        </MergeChoice>
                    ))}
                </View>
            </ScrollView>
        </ExpensePane>
    );
}
