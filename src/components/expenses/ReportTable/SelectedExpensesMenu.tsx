/*
 * Offers a dropdown of actions for the selected expenses of one report: hold, unhold, export, move
 * and delete. The selection is matched with the report's transactions and their report actions,
 * and the rights found for these pairs decide which options appear. An option that needs a right
 * is offered only if the whole selection has it. Hold and move hand over to another page, while
 * unhold and delete act here and then empty the shared selection.
 */
import {use} from 'react';
import {icons} from '@src/assets/icons';
import {ButtonWithDropdownMenu} from '@src/components/controls/ButtonWithDropdownMenu';
import {useDownloadExpenses} from '@src/components/expenses/useDownloadExpenses';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {useSearchContext} from '@src/components/search/SearchContext';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useDeleteTransactions} from '@src/hooks/expenses/useDeleteTransactions';
import {useDuplicateTransactionsAndViolations} from '@src/hooks/expenses/useDuplicateTransactionsAndViolations';
import {useReportContext} from '@src/hooks/expenses/useReportContext';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {unholdRequest} from '@src/libs/actions/expenses/hold';
import {isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {
    canAddOrDeleteTransactions,
    canDeleteMoneyRequestReport,
    canHoldUnholdReportAction,
    getReportActionByID,
    isExpenseReport,
    isReportOwner,
} from '@src/libs/reports/ReportUtils';
import type {StyleProp} from '@src/styles';
import type {Report} from '@src/types/lodex/reports/Report';

interface SelectedExpensesMenuProps {
    report: Report;
    /**
     * Only read here; a selection is emptied through the search context, not by changing this set.
     */
    selectedIDs: ReadonlySet<string>;
    /** Takes the user away from a report that goes with its last expenses, where nothing else does. */
    leave?: () => void;
    style?: StyleProp;
}

/** What can be done with all the selected expenses of a report at once. */
export function SelectedExpensesMenu({report, selectedIDs, leave, style}: SelectedExpensesMenuProps) {
    const {reportID} = report;
    const {translate} = useLocalize();
    const consult = useRule();
    const {ask} = useConfirmModal();
    const {setSelectedTransactionIDs} = useSearchContext();
    const {isDelegateAccessRestricted} = use(DelegateNoAccessContext);
    const {transactions, reportActions, policy, isArchived} = useReportContext(report);
    const {downloadCSV} = useDownloadExpenses(reportID);
    // The actions and the counts in the texts work from this list, which is in the order of the
    // set.
    const transactionIDs = [...selectedIDs];
    const count = transactionIDs.length;
    const {deleteTransactions} = useDeleteTransactions({report, reportActions, policy});
    // The duplicates of the selected expenses and their violations are gathered ahead, as the
    // deletion has to be given them.
    const {duplicateTransactions, duplicateTransactionViolations} = useDuplicateTransactionsAndViolations(transactionIDs);

    // Finds an expense's report action by its transaction ID without a search through the list for
    // each. Where two actions link to the same expense, the later one in the list stands.
    const entries = new Map(reportActions.map((action) => [getLinkedTransactionID(action), action]));
    // Selected IDs that are not among the report's transactions drop out here, and an expense
    // without an action stays with an undefined entry.
    const selected = transactions
        .filter(({transactionID}) => selectedIDs.has(transactionID))
        .map((expense) => ({expense, entry: entries.get(expense.transactionID)}));
    // One result for each selected expense. The action that put an expense on hold is looked up in
    // the thread of its entry, by the ID that the expense's comment keeps.
    const holdRights = consult(() =>
        selected.map(({expense, entry}) =>
            canHoldUnholdReportAction(
                report,
                entry,
                getReportActionByID(entry?.childReportID, expense.comment?.hold ?? undefined),
                expense,
                policy,
            ),
        ),
    );
    // Both moving and deleting take expenses out of the report, so both depend on this.
    const mayLeave = consult(() => canAddOrDeleteTransactions(report, isArchived));

    // Each expense is released by its own request; the selection is emptied once all of them have
    // been started.
    const unhold = () => {
        transactionIDs.forEach((transactionID) => unholdRequest(transactionID));
        setSelectedTransactionIDs([]);
    };
    // Nothing happens unless the user confirms. The count in the question and the IDs that are
    // deleted come from the same render, so they agree.
    const remove = async () => {
        if (
            await ask({
                title: translate('iou.deleteExpense', {count}),
                prompt: translate('iou.deleteConfirmation', {count}),
                confirmText: translate('common.delete'),
                danger: true,
            })
        ) {
            // Tells whether the report will be left without expenses. Those already waiting for
            // deletion count as gone: of three expenses with one pending deletion, selecting the
            // other two is enough.
            if (transactions.every((expense) => selectedIDs.has(expense.transactionID) || isTransactionPendingDelete(expense))) {
                leave?.();
            }
            // Comes after leave, so the user is taken off the page before its last expenses go.
            deleteTransactions(transactionIDs, duplicateTransactions, duplicateTransactionViolations);
            setSelectedTransactionIDs([]);
        }
    };
    // A refused offer is a falsy value in this list and is dropped when the options are built.
    // Holding and unholding ask every expense, so a single one that cannot be held takes the hold
    // option away. Export has no condition.
    const offers = [
        !isDelegateAccessRestricted &&
            holdRights.every(({canHoldRequest}) => canHoldRequest) && {
                text: translate('iou.hold'),
                icon: icons.stopwatch,
                // The selection is kept here, unlike with unhold: the route carries only the
                // report and the way back, not the selected IDs.
                onSelected: () =>
                    Navigation.navigate(
                        ROUTES.SEARCH_MONEY_REQUEST_REPORT_HOLD_TRANSACTIONS.getRoute(reportID, Navigation.getActiveRoute()),
                    ),
            },
        !isDelegateAccessRestricted &&
            holdRights.every(({canUnholdRequest}) => canUnholdRequest) && {
                text: translate('iou.unhold'),
                icon: icons.stopwatch,
                onSelected: unhold,
            },
        {text: translate('export.basicExport'), icon: icons.table, onSelected: () => downloadCSV(transactionIDs)},
        mayLeave &&
            consult(() => isReportOwner(report)) &&
            isExpenseReport(report) && {
                text: translate('iou.moveExpenses', {count}),
                icon: icons.transfer,
                // As with hold, the selected IDs are not in the route, so the selection must
                // outlive this step.
                onSelected: () =>
                    Navigation.navigate(
                        ROUTES.MONEY_REQUEST_EDIT_REPORT.getRoute(
                            CONST.IOU.ACTION.EDIT,
                            CONST.IOU.TYPE.SUBMIT,
                            reportID,
                            Navigation.getActiveRoute(),
                        ),
                    ),
            },
        mayLeave &&
            consult(() =>
                selected.every(({expense, entry}) => !!entry && canDeleteMoneyRequestReport(report, [expense], [entry], policy)),
            ) && {
                text: translate('common.delete'),
                icon: icons.trashcan,
                // The option expects no result, so the promise is dropped on purpose.
                onSelected: () => void remove(),
            },
    ];
    // The text of an option is also its value, so no two options may read alike. Each waits for
    // the menu to close before it runs, which keeps a dialog or a new page from meeting the open
    // menu.
    return (
        <ButtonWithDropdownMenu
            success
            style={style}
            shouldAlwaysShowDropdownMenu
            customText={translate('workspace.common.selected', {count})}
            options={offers.flatMap((offer) => (offer ? [{...offer, value: offer.text, shouldCallAfterModalHide: true}] : []))}
        />
    );
}
