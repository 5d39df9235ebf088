/*
 * Draws a report of expenses as a paper slip with a header, a few expense lines, a tear line, the
 * total and a button. The report and its expenses come from one hook; the expenses are reduced to
 * label, amount and currency, sorted, and split into those shown and a remainder. The total is
 * taken from the report's own breakdown and not added up from the lines, so it does not depend on
 * which of them are visible.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useLocalize} from '@src/hooks/useLocalize';
import {useReportExpensesAndViolations} from '@src/hooks/expenses/useReportExpensesAndViolations';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {
    getMoneyRequestSpendBreakdown,
    getReportName,
    getReportStatusColorStyle,
    getReportStatusTranslation,
    isExpenseReport,
} from '@src/libs/reports/ReportUtils';
import {getAmount, getCurrency, getStoredMerchant} from '@src/libs/expenses/TransactionUtils';

/**
 * The usual number of expense lines; `shown` below makes an exception for one more.
 */
const SHOWN_EXPENSES = 2;
/**
 * The diameter of the round notches. The offsets and clipping in `Tear` contain its half, 6, as a
 * plain number, so they must change together.
 */
const NOTCH = 12;

/**
 * The label is cut to one line when space runs out, while the amount keeps its full width. The
 * leader stands between them.
 */
function Line({label, amount, isStrong = false}: {label: string; amount: string; isStrong?: boolean}) {
    const styles = useThemeStyles();
    const look = isStrong ? styles.textStrong : styles.textLabel;
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, {gap: 6}]}>
            <Text numberOfLines={1} style={look}>
                {label}
            </Text>
            <View style={styles.leader} />
            <Text style={[look, styles.flexShrink0]}>{amount}</Text>
        </View>
    );
}

/** The line along which the total could be torn off. */
function Tear() {
    const theme = useTheme();
    // Filled with the page background, the circle looks like a hole in the slip. A top of -6 lifts
    // it by half its height, centring it on the line.
    const notch = {position: 'absolute', top: -6, width: NOTCH, height: NOTCH, borderRadius: '50%', backgroundColor: theme.appBG} as const;
    const edge = {borderWidth: 1, borderStyle: 'solid', borderColor: theme.border} as const;
    // The dashes repeat every 8 pixels, 4 coloured and 4 clear. An offset of -22 plus the radius
    // of 6 puts the centre of a notch 16 beyond the end of the line. The clipping removes its
    // outer half, 6 pixels, and the -1 values leave room for the border on the other sides.
    return (
        <View
            style={{
                height: 1,
                marginVertical: 12,
                background: `repeating-linear-gradient(90deg, ${theme.borderStrong} 0 4px, transparent 4px 8px)`,
            }}
        >
            <View style={[notch, edge, {left: -22, clipPath: 'inset(-1px -1px -1px 6px)'}]} />
            <View style={[notch, edge, {right: -22, clipPath: 'inset(-1px 6px -1px -1px)'}]} />
        </View>
    );
}

/** A report of expenses in a chat: how far it has come, its largest expenses and what they come to. */
export function ReportPreviewSlip({reportID, fallbackName = '', onPress}: {reportID?: string; fallbackName?: string; onPress: () => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [report, expenses] = useReportExpensesAndViolations(reportID);
    const {stateNum, statusNum} = report ?? {};
    // Without a report, or with a state that has no colours, the badge looks outstanding. The text
    // on the next line falls back in the same way, so colour and wording agree when both are
    // missing.
    const colors = getReportStatusColorStyle(theme, stateNum, statusNum) ?? theme.reportStatusBadge.outstanding;
    const status = getReportStatusTranslation({stateNum, statusNum, translate}) || translate('common.outstanding');

    const isFromExpenseReport = isExpenseReport(report);
    // Largest amount first. The mapping keeps the transaction ID as a stable key for the lines,
    // and sorting produces a new array, so `expenses` keeps its order.
    const amounts = expenses
        .map((expense) => ({
            id: expense.transactionID,
            label: getStoredMerchant(expense),
            amount: getAmount(expense, isFromExpenseReport),
            currency: getCurrency(expense),
        }))
        .toSorted((a, b) => b.amount - a.amount);
    // A line saying "1 more" would take as much room as the expense itself, so three expenses are
    // all shown. Two give 2 lines, three give 3, and five give 2 with 3 in the remainder.
    const shown = amounts.length === SHOWN_EXPENSES + 1 ? amounts : amounts.slice(0, SHOWN_EXPENSES);
    // Either empty or at least two long, because of the exception above.
    const rest = amounts.slice(shown.length);
    const {totalDisplaySpend} = getMoneyRequestSpendBreakdown(report);
    // Amounts can be added only within one currency, and the sum is printed in the report's.
    // Hidden amounts of 500 and 300 give 800; a single foreign one among them removes the summary
    // line. An empty remainder also yields true, hence the separate length check below.
    const hasOneCurrency = rest.every(({currency}) => currency === report?.currency);
    // The header counts all expenses, including those without a line. `fallbackName` is used only
    // while the report yields no name, and an expense without a merchant is labelled as a receipt.
    return (
        <View style={[styles.slip, styles.mt2]}>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                <View
                    style={[
                        styles.alignItemsCenter,
                        styles.justifyContentCenter,
                        styles.activeComponentBG,
                        {width: 40, height: 40, borderRadius: 6},
                    ]}
                >
                    <Icon src={icons.receipt} fill={theme.icon} />
                </View>
                <View style={styles.flex1}>
                    <Text numberOfLines={1} style={styles.textStrong}>
                        {getReportName(report) || fallbackName}
                    </Text>
                    <Text style={styles.textLabelSupporting}>{translate('iou.expenseCount', {count: expenses.length})}</Text>
                </View>
                <View style={[styles.badge, {backgroundColor: colors.backgroundColor}]}>
                    <Text style={[styles.badgeText, {color: colors.textColor}]}>{status}</Text>
                </View>
            </View>
            {shown.length > 0 && (
                <View style={[styles.mt3, styles.gap1]}>
                    {shown.map(({id, label, amount, currency}) => (
                        <Line key={id} label={label || translate('common.receipt')} amount={convertToDisplayString(amount, currency)} />
                    ))}
                    {rest.length > 0 && hasOneCurrency && (
                        <Line
                            label={`${rest.length} ${translate('common.more').toLocaleLowerCase()}`}
                            amount={convertToDisplayString(
                                rest.reduce((sum, {amount}) => sum + amount, 0),
                                report?.currency,
                            )}
                        />
                    )}
                </View>
            )}
            <Tear />
            <Line label={translate('common.total')} amount={convertToDisplayString(totalDisplaySpend, report?.currency)} isStrong />
            <Button text={translate('common.view')} onPress={onPress} style={styles.mt3} />
        </View>
    );
}
