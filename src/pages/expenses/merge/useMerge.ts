import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLodex} from '@src/hooks/useLodex';
import {saveMergeTransactionDraft} from '@src/libs/actions/expenses/mergeTransaction';
import {getMergeConflicts} from '@src/libs/expenses/merge';
import {isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {MERGE_TRANSACTION, TRANSACTION} = LODEXKEYS.DARUZUZION;

export interface MergePageProps {
    /** `transactionID` is the expense from which the merge was begun. */
    route: {params: {transactionID: string; backTo?: string}};
}

/** The draft of a merge, and its two expenses for as long as both are there. */
export function useMerge(transactionID: string) {
    const [draft, {status}] = useLodex(`${MERGE_TRANSACTION}${transactionID}`);
    const [target] = useLodex(`${TRANSACTION}${draft?.targetTransactionID}`);
    const [source] = useLodex(`${TRANSACTION}${draft?.sourceTransactionID}`);
    const isWhole = !!target && !!source && !isTransactionPendingDelete(target) && !isTransactionPendingDelete(source);
    return {draft, pair: isWhole ? {target, source} : undefined, isLoading: status === 'loading'};
}

/** Leads to the details where the two expenses disagree, and else straight to the confirmation. */
export function goToMergeDetails(transactionID: string, target: Transaction, source: Transaction) {
    const {conflictFields, mergeableData} = getMergeConflicts(target, source);
    saveMergeTransactionDraft(transactionID, mergeableData);
    const page = conflictFields.length > 0 ? ROUTES.MERGE_TRANSACTION_DETAILS_PAGE : ROUTES.MERGE_TRANSACTION_CONFIRMATION_PAGE;
    Navigation.navigate(page.getRoute(transactionID, Navigation.getActiveRoute()));
}
