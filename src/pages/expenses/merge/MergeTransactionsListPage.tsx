/*
 * Lists the expenses that can be merged with the starting one and stores the user's pick in the
 * merge draft. A press on a row only saves provisional roles, with the starting expense as target;
 * the final roles are settled on Continue, which then leads to the receipt choice, the details or
 * the confirmation. The selected row is read back from the draft, so it is still marked when the
 * user returns from a later page. The draft is stored under the starting expense's ID throughout,
 * whichever role that expense ends up with.
 */
import {View} from '@src/components/controls/View';
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import {SelectionList} from '@src/components/lists/SelectionList';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {saveMergeTransactionDraft} from '@src/libs/actions/expenses/mergeTransaction';
import {openReport} from '@src/libs/actions/reports/ReportChatActions';
import {getMoneyRequestActionsReportID} from '@src/libs/expenses/findExpenseEntry';
import {getEligibleMergeExpenses, pickMergeTargetAndSource, shouldChooseMergeReceipt} from '@src/libs/expenses/merge';
import {isUnreported} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReportName, getReportOrDraftReport} from '@src/libs/reports/ReportUtils';
import type {MergeTransaction} from '@src/types/lodex/expenses/MergeTransaction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {MergeExpensesSkeleton} from './MergeExpensesSkeleton';
import {goToMergeDetails, useMerge} from './useMerge';
import type {MergePageProps} from './useMerge';
import {ExpenseListItem, toExpenseRow} from '../ExpenseListItem';

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;

/**
 * Settles the roles, saves them and picks the next page. It saves before it navigates, because the
 * pages that follow read the two expenses from the draft.
 */
function continueWith(starting: Transaction, selected: Transaction) {
    const {transactionID} = starting;
    // Asks for the selected expense's report when it is not known locally. An unreported expense
    // is left out, as it has no report to open.
    if (!isUnreported(selected) && !getReportOrDraftReport(selected.reportID)) {
        openReport(selected.reportID);
    }
    // The roles may be swapped here. If the user began from A and selected B, B can come back as
    // the target, so both IDs are saved again over the provisional ones, while the draft's key
    // stays A.
    const {targetTransaction: target, sourceTransaction: source} = pickMergeTargetAndSource(starting, selected);
    const roles = {targetTransactionID: target.transactionID, sourceTransactionID: source.transactionID};
    // The receipt is left out of this save because the user picks it on the receipt page, which
    // continues to the details by itself.
    if (shouldChooseMergeReceipt([target, source])) {
        saveMergeTransactionDraft(transactionID, roles);
        Navigation.navigate(ROUTES.MERGE_TRANSACTION_RECEIPT_PAGE.getRoute(transactionID, Navigation.getActiveRoute()));
        return;
    }
    // The target's receipt wins if it has an ID, and otherwise the source's is taken. With a
    // receipt ID only on the source, the source's receipt is saved; with no receipt on either,
    // null is saved.
    saveMergeTransactionDraft(transactionID, {...roles, receipt: (target.receipt?.receiptID ? target.receipt : source.receipt) ?? null});
    goToMergeDetails(transactionID, target, source);
}

/**
 * Kept apart from the page so that its hooks and helpers can count on a starting expense and a
 * draft that are both there.
 */
function MergeTransactionsListContent({starting, draft}: {starting: Transaction; draft: MergeTransaction}) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const [transactions] = useLodex(TRANSACTION);
    const [report] = useLodex(`${REPORT}${consult(() => getMoneyRequestActionsReportID(starting))}`);
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const {transactionID} = starting;
    const eligible = consult(() => getEligibleMergeExpenses(starting, transactions));
    // The two may have changed roles on a later page.
    const selected = eligible.find((expense) => [draft.sourceTransactionID, draft.targetTransactionID].includes(expense.transactionID));

    // The skeleton appears only while the app is loading and online. Offline nothing more can
    // arrive, so an empty list is then shown as the final answer instead of a placeholder that
    // would stay.
    if (eligible.length === 0) {
        return isLoadingApp && !isOffline ? (
            <MergeExpensesSkeleton fixedNumItems={3} />
        ) : (
            <EmptyStateComponent headerMedia="FolderOpen" title={translate('transactionMerge.listPage.noEligibleExpenseFound')}>
                <RenderHTML html={translateHTML('transactionMerge.listPage.noEligibleExpenseFoundSubtitle')} />
            </EmptyStateComponent>
        );
    }
    return (
        <>
            <View style={[styles.ph5, styles.pb3]}>
                <RenderHTML
                    html={translateHTML('transactionMerge.listPage.selectTransactionToMerge', {
                        reportName: consult(() => getReportName(report)),
                    })}
                />
            </View>
            <SelectionList
                data={consult(() => eligible.map((expense) => toExpenseRow(expense, expense === selected)))}
                ListItem={ExpenseListItem}
                initiallyFocusedItemKey={selected?.transactionID}
                shouldUpdateFocusedIndex
                onSelectRow={({transaction}) =>
                    saveMergeTransactionDraft(transactionID, {
                        targetTransactionID: transactionID,
                        sourceTransactionID: transaction.transactionID,
                    })
                }
                confirmButtonConfig={{
                    showButton: true,
                    text: translate('common.continue'),
                    isDisabled: !selected,
                    // The button is already disabled without a selection; the check here also
                    // narrows the type for `continueWith`.
                    onConfirm: () => selected && continueWith(starting, selected),
                }}
            />
        </>
    );
}

/** The expenses that can become one with the one from which the user began. */
export default function MergeTransactionsListPage({route}: MergePageProps) {
    const {transactionID, backTo} = route.params;
    const {translate} = useLocalize();
    const {draft, isLoading} = useMerge(transactionID);
    // Read separately because `useMerge` gives a pair only when both expenses are there, and on
    // this page the second may not have been picked yet.
    const [starting] = useLodex(`${TRANSACTION}${transactionID}`);
    return (
        <ExpensePane
            testID="MergeTransactionsListPage"
            title={translate('transactionMerge.listPage.header')}
            onBack={() => Navigation.goBack(backTo)}
            isLoading={isLoading}
            isMissing={!draft || !starting}
        >
            {!!draft && !!starting && <MergeTransactionsListContent starting={starting} draft={draft} />}
        </ExpensePane>
    );
}
