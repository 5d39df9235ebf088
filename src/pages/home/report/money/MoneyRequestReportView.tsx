/*
 * Shows a money report or the thread of one expense, with the conversation below. The central
 * choice is whether there is a thread: the report is one itself, or its only expense has one that
 * could be loaded. With a thread the expense appears in full and the table stays empty; without
 * one the expenses fill the table. The head, the row renderer and the divider built from that
 * choice go through ReportActionsView to MoneyRequestReportActionsList, which gets them together
 * with the sorted expenses and the visible actions.
 */
import {useRoute} from '@react-navigation/core';
import {useEffect, useEffectEvent} from 'react';
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import {AddExpenseButton} from '@src/components/expenses/AddExpenseButton';
import {MoneyReportHeader, MoneyRequestHeader} from '@src/components/expenses/MoneyHeader';
import {
    MoneyRequestReportTableHeader,
    MoneyRequestReportTotalSpend,
    MoneyRequestViewReportFields,
    ReportExpenseRow,
    SelectedExpensesMenu,
    useReportTable,
} from '@src/components/expenses/ReportTable';
import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useNewTransactions} from '@src/hooks/expenses/useNewTransactions';
import {useOpenExpense} from '@src/hooks/expenses/useOpenExpense';
import {useReportExpensesAndViolations} from '@src/hooks/expenses/useReportExpensesAndViolations';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {prepareExpenseThread} from '@src/libs/actions/expenses/openExpense';
import {openReport} from '@src/libs/actions/reports/ReportChatActions';
import {
    isActionVisibleOnMoneyRequestReport,
    shouldDisplayReportTableView,
    shouldWaitForTransactions,
} from '@src/libs/expenses/MoneyRequestReportViewUtils';
import {isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {canAddTransaction, isInvoiceReport, isMoneyRequestReport, isReportOwner} from '@src/libs/reports/ReportUtils';
import {variables} from '@src/styles';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {MoneyRequestReportActionsList} from './MoneyRequestReportActionsList';
import {useWidePane} from './useWidePane';
import {ExpenseDetailsView, IsReceiptBesideContext} from '@src/components/expenses/ExpenseDetailsView';
import {MoneyRequestReceiptView} from '@src/components/expenses/MoneyRequestReceiptView';
import {ChatBeginning} from '../item/ChatBeginning';
import {ReportActionsSkeletonView} from '../list/ReportActionsSkeletonView';
import {ReportActionsView} from '../list/ReportActionsView';
import {LoadingBar} from '../LoadingBar';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
/**
 * One shared array, because a literal in the component would be a new reference on each render and
 * look like a changed list to whatever compares by identity. It must not be modified.
 */
const NO_EXPENSES: Transaction[] = [];
/**
 * For a comment, and the composer below it. In a lower window, or a much enlarged one, the header scrolls away. With more than this, the
 * composer would begin out of sight on a small screen that is enlarged twice.
 */
const LEAST_ROOM = 180;

interface MoneyRequestReportViewProps {
    /** An expense report, a debt, an invoice, or the thread of one expense. */
    report: Report;
    /**
     * A loading flag that is missing here counts as not loading.
     */
    reportMetadata: ReportMetadata;
    reportActionID: string | undefined;
    /**
     * Reaches only the header of an expense thread; the header of a report does not get it.
     */
    backTo: string | undefined;
    /**
     * Besides the header's back button, the menu for selected expenses gets this as its way to
     * leave, but only on the search screen.
     */
    onBackButtonPress: () => void;
    /**
     * Stands below the list, and stays there while the skeleton takes the list's place.
     */
    footer: ReactNode;
}

/** The thread of a report's only expense, which is begun or fetched where need be. */
function useOnlyExpenseThread(transactionID: string | undefined, entry: ReportAction | undefined, isLoading: boolean) {
    // Without a childReportID there is no key to read, so the result is undefined until the entry
    // names a thread and that report is there.
    const [thread] = useLodex(entry?.childReportID ? `${REPORT}${entry.childReportID}` : undefined);
    // As an effect event this reads the latest entry without making it a dependency. A
    // childReportID that turns up after the thread was prepared therefore does not start a second
    // load.
    const load = useEffectEvent((id: string) => {
        void prepareExpenseThread(id);
        if (entry?.childReportID) {
            openReport(entry.childReportID);
        }
    });
    // An entry that already names its thread is due at once, even during loading. One without
    // waits for the loading to end, as that may still bring the ID: with no childReportID,
    // isLoading true gives false, and isLoading false gives true.
    const isDue = !!entry && (!!entry.childReportID || !isLoading);
    useEffect(() => {
        if (transactionID && isDue) {
            load(transactionID);
        }
    }, [transactionID, isDue]);
    return thread;
}

/** A report with its table of expenses, or one expense with its values, above the conversation. */
export function MoneyRequestReportView({
    report,
    reportMetadata,
    reportActionID,
    backTo,
    onBackButtonPress,
    footer,
}: MoneyRequestReportViewProps) {
    const {reportID} = report;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const {isLargeScreenWidth, shouldUseNarrowLayout} = useResponsiveLayout();
    const isOnSearch = useRoute().name === SCREENS.SEARCH.MONEY_REQUEST_REPORT;
    // Whatever is neither a money report nor an invoice is taken for the thread of one expense, so
    // this view must not be given an ordinary chat.
    const isThread = !isMoneyRequestReport(report) && !isInvoiceReport(report);
    const isLoading = !!reportMetadata.isLoadingInitialReportActions;
    const isArchived = useReportIsArchived(reportID);
    const openExpense = useOpenExpense();

    const [, expenses] = useReportExpensesAndViolations(reportID);
    // Undefined both when the table is to be shown and when there are no expenses, so an ID here
    // means that one expense stands for the whole report.
    const onlyID = shouldDisplayReportTableView(report, expenses) ? undefined : expenses[0]?.transactionID;
    // The selector closes over onlyID, hence the dependency list: without it, the entry of a
    // former expense could still be looked up.
    const [onlyEntry] = useLodex(
        onlyID ? `${REPORT_ACTIONS}${reportID}` : undefined,
        {selector: (actions) => findTransactionMoneyRequestAction(actions, onlyID)},
        [onlyID],
    );
    const onlyThread = useOnlyExpenseThread(onlyID, onlyEntry, isLoading);
    // While the thread of an only expense is not there yet, this is undefined and the expense is
    // listed in the table like any other.
    const thread = isThread ? report : onlyThread;
    // A thread shows its expense in the details, so the table gets none and the expense does not
    // appear twice.
    const reportTable = useReportTable(report, thread ? NO_EXPENSES : expenses);
    const {sorted, table, selectedIDs, toggle} = reportTable;
    // A deleted one comes back into sight when the connection turns out to be lost
    const newExpenses = useNewTransactions(
        reportMetadata.hasOnceLoadedReportActions,
        expenses.filter((expense) => !isTransactionPendingDelete(expense)),
    );
    const isReceiptBeside = useWidePane(reportID, !!thread);
    const hasColumns = isLargeScreenWidth && !shouldUseNarrowLayout;
    // Offline there is no waiting, since no answer could end it and the skeleton would hide what
    // is already stored.
    const isWaiting = !isOffline && isLoading && shouldWaitForTransactions(report, expenses, reportMetadata);

    const header = {isWide: hasColumns || isReceiptBeside, shouldDisplayBackButton: shouldUseNarrowLayout || isOnSearch, onBackButtonPress};
    // A report with a thread gets its own fields and the expense's details, a bare thread only the
    // details. Without a thread, the fields are followed by the empty state or the table's header.
    // The button to add an expense needs both ownership and permission to add.
    const head = (
        <>
            {!isThread && <MoneyRequestViewReportFields report={report} isWide={hasColumns} isCombinedReport={!!thread} />}
            {!!thread && (
                <ChatBeginning report={thread} shouldDisableOpacity>
                    <ExpenseDetailsView report={thread} />
                </ChatBeginning>
            )}
            {!thread && expenses.length === 0 && (
                <EmptyStateComponent headerMedia="FolderOpen" title={translate('search.moneyRequestReport.emptyStateTitle')}>
                    {consult(() => isReportOwner(report) && canAddTransaction(report, isArchived)) && (
                        <AddExpenseButton reportID={reportID} backToReport={reportID} style={styles.mt4} />
                    )}
                </EmptyStateComponent>
            )}
            {sorted.length > 0 && <MoneyRequestReportTableHeader {...{reportTable, hasColumns}} />}
        </>
    );
    // The siblings keep the table's order and leave out expenses that are about to be deleted.
    const open = (transactionID: string) => {
        const siblingIDs = sorted.filter((expense) => !isTransactionPendingDelete(expense)).map((expense) => expense.transactionID);
        void openExpense(transactionID, {siblingIDs});
    };
    // Neighbours may lie outside the list: of three rows, the first asks for index -1 and the last
    // for 3. The optional chaining lets these find no expense instead of throwing.
    const isSelectedAt = (index: number) => selectedIDs.has(sorted[index]?.transactionID ?? '');
    // The index must be the position in sorted, because the neighbours' selection is looked up
    // there; the list below is therefore given that same array.
    const renderExpense = (expense: Transaction, index: number) => (
        <ReportExpenseRow
            expense={expense}
            table={hasColumns ? table : undefined}
            isSelected={isSelectedAt(index)}
            isPreviousSelected={isSelectedAt(index - 1)}
            isNextSelected={isSelectedAt(index + 1)}
            isNew={newExpenses.some(({transactionID}) => transactionID === expense.transactionID)}
            onToggle={toggle}
            onPress={open}
        />
    );
    // One expense needs no total, so a thread gets a plain gap. Otherwise the total counts as
    // pending when its own field is, or when at least one expense has a pending action.
    const renderDivider = (hasComments: boolean) =>
        thread ? (
            <View style={styles.mt2} />
        ) : (
            <MoneyRequestReportTotalSpend
                {...{report, hasComments}}
                isWide={hasColumns}
                isEmptyTransactions={expenses.length === 0}
                isLoadingReportActions={isLoading}
                hasPendingAction={!!report.pendingFields?.total || expenses.some(({pendingAction}) => !!pendingAction)}
            />
        );

    // The zero minWidth lets the conversation shrink beside the fixed receipt pane instead of
    // being held open by wide content. The context tells the details inside whether the receipt
    // already stands next to them.
    return (
        <View dataSet={{scrollsWhenLow: true}} style={styles.flex1}>
            {isThread ? (
                <MoneyRequestHeader {...header} report={report} backTo={backTo} />
            ) : (
                <MoneyReportHeader
                    {...header}
                    {...{report, isLoading, isOnSearch}}
                    selectionMenu={
                        selectedIDs.size > 0 && (
                            <SelectedExpensesMenu
                                {...{report, selectedIDs}}
                                leave={isOnSearch ? onBackButtonPress : undefined}
                                style={!header.isWide && styles.flex1}
                            />
                        )
                    }
                />
            )}
            <LoadingBar />
            <View style={[styles.flex1, styles.flexRow, {minHeight: LEAST_ROOM}]}>
                {isReceiptBeside && (
                    <View style={[styles.borderRight, {width: variables.receiptPaneRHPMaxWidth}]}>
                        <MoneyRequestReceiptView report={thread} fillSpace />
                    </View>
                )}
                <View style={[styles.flex1, {minWidth: 0}]}>
                    <IsReceiptBesideContext value={isReceiptBeside}>
                        {isWaiting ? (
                            <ReportActionsSkeletonView />
                        ) : (
                            <ReportActionsView
                                {...{report, reportMetadata, reportActionID}}
                                renderList={(list) => (
                                    <MoneyRequestReportActionsList
                                        {...list}
                                        {...{head, renderExpense, renderDivider}}
                                        expenses={sorted}
                                        actions={list.reportActions.filter(isActionVisibleOnMoneyRequestReport)}
                                    />
                                )}
                            />
                        )}
                    </IsReceiptBesideContext>
                    {footer}
                </View>
            </View>
        </View>
    );
}
