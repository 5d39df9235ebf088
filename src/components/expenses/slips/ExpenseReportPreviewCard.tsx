/*
 * Draws a report in its chat as a slip, with the errors of its expenses and steps below it. The
 * entry's childReportID leads to the report, its expenses and its failed entries. The expenses
 * that aren't being deleted decide the next step, and SlipButtons turns that into buttons.
 * Failures are divided up so that one tied to a listed expense appears with that expense, and the
 * others share one row at the end. Before that, a report not yet there gives a skeleton, and a
 * closed one without expenses a notice of deletion.
 */
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {AddExpenseButton} from '@src/components/expenses/AddExpenseButton';
import {ExpenseErrors} from '@src/components/expenses/receipt/ExpenseErrors';
import {ErrorMessageRow} from '@src/components/feedback/ErrorMessageRow';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useReportExpensesAndViolations} from '@src/hooks/expenses/useReportExpensesAndViolations';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {clearAllRelatedReportActionErrors} from '@src/libs/actions/reports/ReportChatActions';
import {getSlipLines} from '@src/libs/expenses/slips/getSlipLines';
import {hasReceipt, isOnHold, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {getExpenseErrors} from '@src/libs/expenses/TransactionViolationUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {findTransactionMoneyRequestAction, getFailedActions, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import {getReportPreviewAction} from '@src/libs/reports/PrimaryReportActionUtils';
import {
    getMoneyRequestSpendBreakdown,
    getReportName,
    getReportStatusColorStyle,
    getReportStatusTranslation,
    hasUpdatedTotal,
    isClosedExpenseReportWithNoExpenses,
    isFinishedReport,
} from '@src/libs/reports/ReportUtils';
import {variables} from '@src/styles';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {ReportStepButton} from '@src/components/expenses/ReportStepButton';
import {EmptyMoneyRequestReportPreview} from './EmptyMoneyRequestReportPreview';
import {Slip, SlipHead, SlipLine, Tear} from './Slip';
import {TransactionPreviewSkeletonView} from './TransactionPreviewSkeletonView';

interface ExpenseReportPreviewCardProps {
    /**
     * The chat entry that stands for the report: its childReportID says which one, and its
     * childReportName helps out when no name can be worked out.
     */
    action: ReportAction;
    chatReport: Report | undefined;
    onPress: () => void;
}

const {EXPORT_TO_ACCOUNTING, ADD_EXPENSE, APPROVE, PAY, REVIEW, SUBMIT} = CONST.REPORT.REPORT_PREVIEW_ACTIONS;

function StatusBadge({report: {stateNum, statusNum}, text}: {report: Report; text: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // A state without colours of its own gets those for outstanding, just as the status text below
    // falls back to that word.
    const colors = getReportStatusColorStyle(theme, stateNum, statusNum) ?? theme.reportStatusBadge.outstanding;
    return (
        <View style={[styles.badge, {backgroundColor: colors.backgroundColor}]}>
            <Text style={[styles.badgeText, {color: colors.textColor}]}>{text}</Text>
        </View>
    );
}

interface SlipButtonsProps {
    report: Report;
    step: ReturnType<typeof getReportPreviewAction>;
    /**
     * The card passes its own onPress here, so this button does the same as a press on the slip.
     */
    onOpen: () => void;
}

/** What the report asks of the user now, and the way into it. */
function SlipButtons({report, step, onOpen}: SlipButtonsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // For these steps the button of the step takes the free width and the last button keeps its
    // own size. For REVIEW or no step, the last button stretches instead. A new step with a button
    // of its own has to join this list, or both would stretch.
    const hasMainButton = [ADD_EXPENSE, SUBMIT, APPROVE, PAY, EXPORT_TO_ACCOUNTING].some((main) => main === step);
    return (
        <View style={[styles.flexRow, styles.gap2]}>
            {step === ADD_EXPENSE && (
                <AddExpenseButton reportID={report.reportID} backToReport={report.chatReportID} style={styles.flex1} />
            )}
            <ReportStepButton report={report} action={step} style={styles.flex1} shouldUseShortForm />
            <Button
                text={translate(step === REVIEW ? 'common.review' : 'common.view')}
                onPress={onOpen}
                style={!hasMainButton && styles.flex1}
            />
        </View>
    );
}

/** A report in its chat: how far it has come, its largest expenses, what they come to and what is to be done. */
export function ExpenseReportPreviewCard({action, chatReport, onPress}: ExpenseReportPreviewCardProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const [report, listed, violations] = useReportExpensesAndViolations(action.childReportID);
    const [failedEntries = []] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${action.childReportID}`, {selector: getFailedActions});
    const policy = usePolicy(report?.policyID);
    const isArchived = useReportIsArchived(chatReport?.reportID);
    if (!report?.reportID) {
        return <TransactionPreviewSkeletonView transactionPreviewWidth={variables.expensePreviewWidth} />;
    }
    // Gets the full list, with the expenses that are being deleted. All that follows works with
    // the filtered one.
    if (consult(() => isClosedExpenseReportWithNoExpenses(report, listed))) {
        return <RenderHTML html={`<deleted-action>${translate('parentReportAction.deletedReport')}</deleted-action>`} />;
    }

    const expenses = listed.filter((expense) => !isTransactionPendingDelete(expense));
    const step = consult(() => getReportPreviewAction({report, chatReport, policy, transactions: expenses, violations, isArchived}));
    const name = consult(() => getReportName(report)) || (action.childReportName ?? '');
    // With 3000 reimbursable and 2000 not, a line for the 3000 is added below the total. With
    // either of them at zero, outOfPocket is empty and that line is left out.
    const {totalDisplaySpend, reimbursableSpend, nonReimbursableSpend} = consult(() => getMoneyRequestSpendBreakdown(report));
    const format = (amount: number) => consult(() => convertToDisplayString(amount, report.currency));
    const total = format(totalDisplaySpend);
    // Whoever pays back what a report comes to must not pay what a company card has paid
    const outOfPocket = reimbursableSpend !== 0 && nonReimbursableSpend !== 0 ? format(reimbursableSpend) : '';
    const outOfPocketLabel = translate('cardTransactions.outOfPocket');
    // While this is false, the total is drawn in the weaker supporting colour.
    const isExact = consult(() => hasUpdatedTotal(report, policy));
    // An empty list falls back to the number on the report itself: no expenses here and a
    // transactionCount of 4 gives 4. The empty placeholder needs a count of 0 and also no total,
    // so a report with an amount isn't shown as empty.
    const count = expenses.length || (report.transactionCount ?? 0);
    const size = translate('iou.expenseCount', {count});
    const status = getReportStatusTranslation({...report, translate}) || translate('common.outstanding');
    const held = expenses.filter(isOnHold).length;
    // A report that was refused as a whole says so itself, or its expenses do.
    const isRefused = !isEmptyObject(action.errors);
    // Searches the failed entries only, so the result is undefined for an expense whose entry went
    // through.
    const entryOf = ({transactionID}: Transaction) => findTransactionMoneyRequestAction(failedEntries, transactionID);
    // An expense without errors gives an empty list, which flatMap drops, so failed holds just
    // those with something to show.
    const failed = expenses.flatMap((expense) => {
        const errors = getExpenseErrors(expense, entryOf(expense));
        return isEmptyObject(errors) ? [] : {expense, errors};
    });
    // These entries have their errors shown with their expense, so the filter below leaves them
    // out of the common row. The set may hold undefined, which matches no entry.
    const ofExpenses = new Set<ReportAction | undefined>(expenses.map(entryOf));
    // Refused comments are put right in the report, where their words go back into the composer.
    const failedSteps = isRefused
        ? []
        : failedEntries.filter((entry) => !ofExpenses.has(entry) && !isActionOfType(entry, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT));
    // Only one problem is named, and held expenses come before a review: with two on hold, the
    // count of 2 is shown even if the step is REVIEW. On a finished report holds no longer count.
    const problem =
        held > 0 && !isFinishedReport(report)
            ? translate('iou.heldExpenseCount', {count: held})
            : step === REVIEW && translate('violations.reviewRequired');
    // The head shows the first expense with a receipt, or else the first one, or none for an empty
    // list. In the last row the errors of all failed steps are merged, where a later entry wins on
    // an equal key, and closing the row clears every one of those steps.
    return (
        <>
            <Slip
                label={[name, total, outOfPocket && `${outOfPocketLabel} ${outOfPocket}`, status, size, problem].filter(Boolean).join(', ')}
                onPress={onPress}
                footer={<SlipButtons report={report} step={step} onOpen={onPress} />}
            >
                <SlipHead transaction={expenses.find(hasReceipt) ?? expenses[0]} title={name} subtitle={size}>
                    <StatusBadge report={report} text={status} />
                </SlipHead>
                {count === 0 && !report.total ? (
                    <EmptyMoneyRequestReportPreview />
                ) : (
                    <View style={[styles.mt3, styles.gap1]}>
                        {consult(() => getSlipLines(report, expenses, translate)).map(({key, label, amount}) => (
                            <SlipLine key={key} label={label} amount={amount} labelStyle={styles.textLabel} />
                        ))}
                    </View>
                )}
                <Tear />
                <SlipLine
                    label={translate('common.total')}
                    amount={total}
                    labelStyle={styles.textStrong}
                    amountStyle={[styles.textStrong, !isExact && styles.textSupporting]}
                />
                {!!outOfPocket && <SlipLine label={outOfPocketLabel} amount={outOfPocket} labelStyle={styles.textLabel} />}
                {!!problem && <FormHelpMessage message={problem} />}
            </Slip>
            {failed.map(({expense, errors}) => {
                // A lone failure needs no name. From two on, each gets the label and amount of its
                // own slip line, made from a list of just that expense, as text above the errors
                // and as the name passed to ExpenseErrors. Otherwise line and which are undefined.
                const [line] = failed.length > 1 ? consult(() => getSlipLines(report, [expense], translate)) : [];
                const which = line && `${line.label}, ${line.amount}`;
                return (
                    <View key={expense.transactionID} style={styles.mt2}>
                        {!!which && <Text style={styles.textLabelSupporting}>{which}</Text>}
                        <ExpenseErrors transaction={expense} errors={errors} name={which} />
                    </View>
                );
            })}
            <ErrorMessageRow
                errors={Object.assign({}, ...failedSteps.map(({errors}) => errors))}
                errorRowStyles={styles.mt2}
                onClose={() => failedSteps.forEach((entry) => clearAllRelatedReportActionErrors(report.reportID, entry))}
            />
        </>
    );
}
