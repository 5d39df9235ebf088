/*
 * Shows the report's total, split into company and out-of-pocket spend where there is any of the
 * former, along with the heading for the comments. On a wide screen the two stand side by side,
 * otherwise the total comes above the heading. The figures come from one breakdown of the report
 * and are formatted in its currency.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {LeaderLine} from '@src/components/payments/LeaderLine';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {getMoneyRequestSpendBreakdown} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';

/**
 * Applied on wide layouts alone, where the heading takes the rest of the row; on narrow ones the
 * total is given no width.
 */
const WIDTH = 300;

interface MoneyRequestReportTotalSpendProps {
    report: Report;
    isWide: boolean;
    /**
     * Takes the whole total away, not just its split, while the heading's place remains.
     */
    isEmptyTransactions: boolean;
    /**
     * Fades the figures in the offline style, without touching the heading.
     */
    hasPendingAction: boolean;
    hasComments: boolean;
    isLoadingReportActions: boolean;
}

/** What a report comes to, between its expenses and what has been said of it. */
export function MoneyRequestReportTotalSpend({
    report,
    isWide,
    isEmptyTransactions,
    hasPendingAction,
    hasComments,
    isLoadingReportActions,
}: MoneyRequestReportTotalSpendProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // The split depends on nonReimbursableSpend being other than 0, so a negative one shows it
    // too. At exactly 0 the total stands alone, since out-of-pocket spend would be the one line
    // above it.
    const {totalDisplaySpend, reimbursableSpend, nonReimbursableSpend} = consult(() => getMoneyRequestSpendBreakdown(report));
    const format = (amount: number) => consult(() => convertToDisplayString(amount, report.currency));
    // Also true during loading, before it is known whether there are comments. When false the
    // heading turns transparent but keeps its space, so nothing jumps as it fades in or out over
    // 300 ms; aria-hidden keeps the unseen text from being read out.
    const hasLabel = hasComments || isLoadingReportActions;
    // The reversed row puts the total, first in the markup, at the far end and the heading before
    // it.
    return (
        <View style={[styles.ph5, styles.pv3, styles.gap3, isWide && [styles.flexRowReverse, styles.alignItemsEnd]]}>
            {!isEmptyTransactions && (
                <View
                    testID="report-total"
                    style={[styles.gap1, isWide && {width: WIDTH}, hasPendingAction && styles.offlineFeedbackPending]}
                >
                    {nonReimbursableSpend !== 0 && (
                        <>
                            <LeaderLine label={translate('cardTransactions.companySpend')} amount={format(nonReimbursableSpend)} />
                            <LeaderLine label={translate('cardTransactions.outOfPocket')} amount={format(reimbursableSpend)} />
                            <View style={[styles.sectionDividerLine, styles.mv1]} />
                        </>
                    )}
                    <LeaderLine isTotal label={translate('common.total')} amount={format(totalDisplaySpend)} />
                </View>
            )}
            <Text
                aria-hidden={!hasLabel}
                style={[styles.textLabelSupporting, isWide && styles.flex1, {opacity: Number(hasLabel), transition: 'opacity 300ms'}]}
            >
                {translate('common.comments')}
            </Text>
        </View>
    );
}
