/*
 * Gathers what a step body needs from its route and stored data: the expense to show, the way back
 * and a single save function. The action and the expense type separate three cases: a new expense
 * held as a draft, a split edited in its own copy, and a saved expense edited directly. The same
 * flags govern both reading and writing, so a body can offer its writers to save without telling
 * the cases apart.
 */
import {useNavigation} from '@react-navigation/core';
import type {StepProps} from '@src/components/expenses/steps';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useExpensePolicy} from '@src/hooks/expenses/useExpensePolicy';
import {useIOUStepNotFoundCheck} from '@src/hooks/expenses/useIOUStepNotFoundCheck';
import {useLodex} from '@src/hooks/useLodex';
import {goToStepBefore} from '@src/libs/actions/expenses/flow';
import {setDraftSplitTransaction} from '@src/libs/actions/expenses/split';
import {completeDraft} from '@src/libs/expenses/flow';
import type {TransactionChanges} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReport, isExpenseReport, isInvoiceReport} from '@src/libs/reports/ReportUtils';
import {withPlacedTag} from '@src/libs/workspaces/TagOptionListUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {useRule} from '@src/hooks/useRule';

const {SPLIT, SPLIT_EXPENSE} = CONST.IOU.TYPE;

interface Destinations {
    toDraft: (transactionID: string) => void;
    /**
     * save fills threadID with the route's reportID.
     */
    toExpense: (transactionID: string, threadID: string) => void;
}

/** What a step works on, and where its changes go: into a draft, into the copy of a split, or to the service. */
export function useStep({route: {name, params}, report, reportDraft, transaction, isLoadingTransaction = false}: StepProps) {
    const {action, iouType, transactionID, reportID, reportActionID, backTo} = params;
    const isEditing = action === CONST.IOU.ACTION.EDIT;
    const isEditingSplit = isEditing && (iouType === SPLIT || iouType === SPLIT_EXPENSE);
    // Hooks must run on every render, so the key becomes undefined outside a split edit instead of
    // the call being skipped.
    const [splitDraft] = useLodex(isEditingSplit ? `${LODEXKEYS.DARUZUZION.SPLIT_TRANSACTION_DRAFT}${transactionID}` : undefined);
    // As long as there is no split copy, the transaction itself is shown.
    const stored = splitDraft ?? transaction;
    const workspace = useExpensePolicy(stored, report ?? reportDraft);
    const isRefused = useIOUStepNotFoundCheck(action, iouType, reportActionID, report, transaction);
    const navigation = useNavigation();
    const goBack = () => {
        // After a reload, or when it was opened by its address, a step has none under it.
        const isAlone = !backTo && navigation.getState()?.routes.length === 1;
        // The step before is worked out only for an unfinished expense that knows the report it
        // began from. An edit, or a step given a backTo, uses ordinary back navigation.
        if (isAlone && stored?.startReportID && !isEditing) {
            // Setting startReportID again looks redundant, but it carries the check above into the
            // type, where the spread alone would leave it optional.
            goToStepBefore(name, params, {...stored, startReportID: stored.startReportID});
        } else {
            Navigation.goBack(backTo);
        }
    };

    const consult = useRule();
    // What is filled in here is for showing. A split's save starts from splitDraft, not from this
    // result. The transaction's tag is consulted only for SPLIT, not for SPLIT_EXPENSE.
    const readDraft = (draft: Transaction) =>
        isEditingSplit
            ? withPlacedTag(draft, workspace.policy?.id, iouType === SPLIT ? transaction?.tag : undefined)
            : completeDraft(draft, workspace.policy);
    return {
        ...workspace,
        name,
        params,
        expense: stored && (!isEditing || isEditingSplit) ? consult(() => readDraft(stored)) : stored,
        isEditing,
        isEditingSplit,
        /** Its amounts are stored with the other sign. */
        isOnExpenseReport:
            isEditing &&
            !isEditingSplit &&
            consult(() => [isExpenseReport, isInvoiceReport].some((isKind) => isKind(getReport(stored?.reportID)))),
        isLoading: isLoadingTransaction,
        isRefused,
        goBack,
        /** Stores a change and leaves the step. */
        save: (changes: TransactionChanges, {toDraft, toExpense}: Destinations) => {
            // The split case must come first, because isEditing is true for it as well. With the
            // order reversed, a change to a split would go to toExpense instead of its copy.
            if (isEditingSplit) {
                setDraftSplitTransaction(transactionID, splitDraft, changes, workspace.policy);
            } else if (isEditing) {
                toExpense(transactionID, reportID);
            } else {
                toDraft(transactionID);
            }
            // Runs straight after the write is started, without waiting for any result.
            goBack();
        },
    };
}

/** A step's body is drawn only with an expense. */
export type Step = ReturnType<typeof useStep> & {expense: Transaction};

/**
 * The report travels beside the step for bodies that need it whole: the destination step fills
 * participants from it, and the company step sends the invoice with it.
 */
export type StepBodyProps = {step: Step} & Pick<StepProps, 'report' | 'isTab'>;
