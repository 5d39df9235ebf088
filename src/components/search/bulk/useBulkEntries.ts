/*
 * Works out which steps the current selection allows and what each of them does. The selection
 * comes from the search context; submitting, approving and paying use only the reports and
 * transactions that leaveDoubtfulReports lets through, while holding, moving and deleting look at
 * every selected expense. A chosen step goes through the online check first, then through its own
 * guards, and then calls the search action. Most steps end by clearing the selection, but holding
 * and moving lead to another page and leave it in place.
 */
import {icons} from '@src/assets/icons';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useHasReportForExpenses} from '@src/hooks/expenses/useHasReportForExpenses';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {turnOffMobileSelectionMode} from '@src/libs/actions/interface/MobileSelectionMode';
import * as Search from '@src/libs/actions/search';
import {isUnreported} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {canTakeStep, leaveDoubtfulReports} from '@src/libs/search/selection';
import type {SelectedTransaction} from '@src/libs/search/selection';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {useSearchContext} from '../SearchContext';
import {useExportEntry} from './useExportEntry';
import type {BulkEntry} from './useExportEntry';
import {useStepGuards} from './useStepGuards';

const {APPROVE, PAY, SUBMIT} = CONST.SEARCH.ACTION_TYPES;

/** The entries of the selection's menu. Each is there when it suits everything that is selected. */
export function useBulkEntries(queryJSON: SearchQueryJSON) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {ask, tell} = useConfirmModal();
    const {mayTake, showDEWModal} = useStepGuards();
    const guarded = useUnlessRestricted();
    const {selectedTransactions, selectedReports, areAllMatchingItemsSelected, currentSearchKey, clearSelectedTransactions} =
        useSearchContext();
    const {hash} = queryJSON;
    const [transactionIDs, expenses] = [Object.keys(selectedTransactions), Object.values(selectedTransactions)];
    const count = transactionIDs.length;
    // Like every(), this holds for an empty selection too; BulkActionsMenu disables its button in
    // that case.
    const all = (holds: (expense: SelectedTransaction) => boolean) => expenses.every(holds);
    const [methods] = useLodex(LODEXKEYS.NVP_LAST_PAYMENT_METHOD);
    // The hook has to stand on the left of ||. On the right it would be skipped whenever an
    // expense has a report, and React needs the same hooks at every render.
    const hasReport = useHasReportForExpenses() || expenses.some((expense) => !isUnreported(expense));

    const finish = () => {
        clearSelectedTransactions();
        turnOffMobileSelectionMode();
    };
    /** Only the service knows what comes of these steps. */
    const whenOnline = (step: () => unknown) => {
        if (isOffline) {
            tell({title: translate('common.youAppearToBeOffline'), prompt: translate('common.offlinePrompt')});
        } else {
            // The result is neither awaited nor passed on, so asynchronous steps such as move and
            // remove have to see to their own ending.
            step();
        }
    };
    // Puts the online check around a step, so the steps passed in need not test for it themselves.
    const entry = (text: string, icon: BulkEntry['icon'], step: () => unknown): BulkEntry => ({
        text,
        icon,
        shouldCallAfterModalHide: true,
        onSelected: () => whenOnline(step),
    });
    // Ends the selection right after the step is called, without waiting for a promise. A step
    // that can be refused or fail later should call finish itself, as remove does.
    const andFinish = (step: () => unknown) => () => {
        step();
        finish();
    };
    const free = leaveDoubtfulReports(selectedReports, selectedTransactions);
    // One report whose policy has such a workflow is enough to stop the step for the whole
    // selection: with three reports and one of that kind, none is sent. The modal is shown instead
    // and the selection stays.
    const unlessExternal = (step: () => void) =>
        free.reports.some((report) => Search.hasDynamicExternalWorkflow(report.policy)) ? showDEWModal() : andFinish(step)();

    // The export gets entry and finish from here, so its steps pass the same online check and end
    // the selection in the same way.
    const exportEntry = useExportEntry(queryJSON, entry, finish);

    // Each && is a gate: a refusal by mayTake or a falsy result of the payment action stops the
    // chain, and the selection stays. The online check is made here because the ways to pay call
    // this directly and not through entry.
    const confirmPayment = (paymentType?: PaymentMethodType, payAsBusiness?: boolean, bankAccountID?: number) =>
        whenOnline(
            () =>
                mayTake(PAY) &&
                Search.confirmPayment(hash, free.reports, paymentType, {payAsBusiness, bankAccountID}, currentSearchKey) &&
                finish(),
        );
    const {shouldEnableBulkPayOption, areAlike} = Search.getPayOption(free.reports, free.transactions, methods);
    // The preview data is awaited before the page opens. The selection is not cleared, unlike
    // after deleting.
    const move = async () => {
        await Search.setOptimisticDataForTransactionThreadPreview(hash, transactionIDs);
        Navigation.navigate(ROUTES.MOVE_TRANSACTIONS_SEARCH_RHP);
    };
    // Nothing is deleted and the selection stays unless the user confirms.
    const remove = async () => {
        const question = {title: translate('iou.deleteExpense', {count}), prompt: translate('iou.deleteConfirmation', {count})};
        if (await ask({...question, confirmText: translate('common.delete'), danger: true})) {
            Search.deleteMoneyRequestOnSearch(hash, transactionIDs);
            finish();
        }
    };
    // The two arrays run in parallel: policies[i] belongs to reports[i]. Both are passed to the
    // submit action, so neither may be filtered or sorted alone.
    const [reports, policies] = [free.reports.map(({report}) => report), free.reports.map((report) => report.policy)];

    /** The ways to pay are those of the first report; where the reports are not alike, each is paid as the last time. */
    const getEntries = (waysToPay: PopoverMenuItem[]): BulkEntry[] => {
        // The order here is the order in the menu, and a step that does not apply is a falsy value
        // that is filtered out below. Holding needs canHold on every expense, so one that lacks it
        // removes the entry. Moving also needs a single owner: owners 7, 7 and 9 rule it out.
        const steps = [
            canTakeStep(SUBMIT, free.reports, free.transactions) &&
                entry(translate('common.submit'), icons.send, () =>
                    unlessExternal(() => Search.submitMoneyRequestOnSearch(hash, reports, policies, currentSearchKey)),
                ),
            canTakeStep(APPROVE, free.reports, free.transactions) &&
                entry(
                    translate('search.menu.approve'),
                    icons['thumbs-up'],
                    () => mayTake(APPROVE) && unlessExternal(() => Search.approveMoneyRequestOnSearch(hash, reports, currentSearchKey)),
                ),
            shouldEnableBulkPayOption &&
                (areAlike
                    ? {text: translate('iou.pay'), icon: icons.pay, subMenuItems: waysToPay}
                    : entry(translate('iou.pay'), icons.pay, () => confirmPayment())),
            exportEntry,
            all(({canHold}) => canHold) &&
                entry(
                    translate('iou.hold'),
                    icons.stopwatch,
                    guarded(() => Navigation.navigate(ROUTES.TRANSACTION_HOLD_REASON_RHP)),
                ),
            all(({canUnhold}) => canUnhold) &&
                entry(
                    translate('iou.unhold'),
                    icons.stopwatch,
                    guarded(andFinish(() => Search.unholdMoneyRequestOnSearch(hash, transactionIDs))),
                ),
            hasReport &&
                all(({canChangeReport, ownerAccountID}) => canChangeReport && ownerAccountID === expenses[0]?.ownerAccountID) &&
                entry(translate('iou.moveExpenses', {count}), icons.transfer, move),
            all(({canDelete}) => canDelete) && entry(translate('common.delete'), icons.trashcan, remove),
        ];
        // What has not been fetched can't be decided on.
        const offered = areAllMatchingItemsSelected ? [exportEntry] : steps.filter((step) => !!step);
        // Clearing the selection is offered in every case, and without the online check, as it
        // only calls finish.
        return [...offered, {text: translate('search.clearSelection'), icon: icons.close, onSelected: finish}];
    };
    return {getEntries, confirmPayment, reports};
}
