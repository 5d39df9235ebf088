/*
 * Builds the actions a menu can offer for a single expense, and opens the review of its
 * duplicates. Holding and rejecting may first pass through a lesson: the chosen action is put into
 * state, the modal is returned beside the entries for the caller to render, and confirming it runs
 * the stored action. Deleting asks first, then takes the user to another route through the
 * caller's `leave`. Which entries are shown is left to the caller, as all of them are built
 * whenever there is a transaction.
 */
import Lodex from '@lodex';
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useDeleteTransactions} from '@src/hooks/expenses/useDeleteTransactions';
import {useDuplicateTransactionsAndViolations} from '@src/hooks/expenses/useDuplicateTransactionsAndViolations';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {markAsCash} from '@src/libs/actions/expenses/duplicates';
import {changeMoneyRequestHoldStatus, markRejectViolationAsResolved, unholdRequest} from '@src/libs/actions/expenses/hold';
import {startMergeTransactionDraft} from '@src/libs/actions/expenses/mergeTransaction';
import {prepareExpenseThread} from '@src/libs/actions/expenses/openExpense';
import {deleteTrackExpense, getNavigationUrlOnMoneyRequestDelete} from '@src/libs/actions/expenses/remove';
import {initSplitExpense} from '@src/libs/actions/expenses/split';
import {saveNameValuePair} from '@src/libs/actions/people/saveNameValuePair';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    getAllReports,
    getParentReport,
    isIOUReport,
    isReportOwner,
    isSelfDM,
    rejectMoneyRequestReason,
} from '@src/libs/reports/ReportUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {HoldEducationalModal} from './HoldEducationalModal';
import type {MenuEntries} from './MoreMenu';

/**
 * Submitters and approvers have separate lessons, so having dismissed one doesn't hide the other.
 * The same key is read to decide on the lesson and written when it ends.
 */
const LESSON_KEYS = {
    submitter: LODEXKEYS.NVP_DISMISSED_HOLD_USE_EXPLANATION,
    approver: LODEXKEYS.NVP_DISMISSED_REJECT_USE_EXPLANATION,
} as const;

interface Expense {
    transaction: Transaction | undefined;
    /** The report on which it stands, or the user's own chat. */
    report: Report | undefined;
    /**
     * The report action of the expense. Its `childReportID` serves as the thread's ID, and
     * deleting can't go on without it.
     */
    entry: ReportAction | undefined;
    policy: Policy | undefined;
}

/** What can be done with one expense, by the name of the action. `leave` takes the user away from it before it is deleted. */
export function useExpenseEntries({transaction, report, entry, policy}: Expense, leave: (route: string | undefined) => void) {
    const {translate} = useLocalize();
    const consult = useRule();
    const {ask} = useConfirmModal();
    const guarded = useUnlessRestricted();
    const {deleteTransactions} = useDeleteTransactions({report, reportActions: entry ? [entry] : [], policy});
    const {duplicateTransactions, duplicateTransactionViolations} = useDuplicateTransactionsAndViolations(
        transaction ? [transaction.transactionID] : [],
    );
    const reader = consult(() => isReportOwner(report)) ? 'submitter' : 'approver';
    const [knowsLesson] = useLodex(LESSON_KEYS[reader]);
    // The action sits in an object because a bare function given to a React state setter would be
    // called at once as an updater, and the hold or rejection would happen before the lesson was
    // read.
    const [afterLesson, setAfterLesson] = useState<{run: () => void}>();
    // This return has to stay below all the hooks, since React needs them to run in the same order
    // on each render, with or without a transaction.
    if (!transaction) {
        return {entries: {}, lesson: undefined};
    }
    const {transactionID} = transaction;
    const threadID = entry?.childReportID;

    // The lessons speak of submitting, approving and rejecting. Nobody does that with what people owe each other
    const needsNoLesson = knowsLesson || isIOUReport(report);
    // Picks between running the action and storing it for after the lesson. The restriction guard
    // wraps both outcomes, so the lesson stands behind it as well.
    const explained = (run: () => void) => guarded(needsNoLesson ? run : () => setAfterLesson({run}));
    // Serves closing and confirming alike. On a mere close the stored action is dropped without
    // running, yet the lesson counts as known from then on.
    const endLesson = () => {
        saveNameValuePair(LESSON_KEYS[reader], true, false);
        setAfterLesson(undefined);
    };
    // Nothing is touched until the user confirms; any other answer ends it here. The entry is
    // checked after that, since both ways of deleting below are built on it.
    const remove = async () => {
        const texts = {title: translate('iou.deleteExpense', {count: 1}), prompt: translate('iou.deleteConfirmation', {count: 1})};
        if (!(await ask({...texts, confirmText: translate('common.delete'), danger: true}))) {
            return;
        }
        if (!entry) {
            throw new Error('Missing data!');
        }
        // An expense in the user's own chat goes by a separate action. That call is the argument
        // of `leave`, so it runs first and its result is the route to go to.
        if (isSelfDM(report)) {
            leave(
                deleteTrackExpense({
                    chatReportID: report?.reportID,
                    chatReport: report,
                    transactionID,
                    reportAction: entry,
                }),
            );
            return;
        }
        // The route is worked out from the entry and the parent report while the expense still
        // exists, and the user is moved before the deletion starts, so the open screen isn't left
        // showing something that is going away.
        leave(getNavigationUrlOnMoneyRequestDelete(transactionID, entry, report, getParentReport(report)));
        deleteTransactions([transactionID], duplicateTransactions, duplicateTransactionViolations);
    };
    // The draft is started before the page that works on it opens. The active route goes along as
    // the way back.
    const merge = () => {
        startMergeTransactionDraft(transactionID);
        Navigation.navigate(ROUTES.MERGE_TRANSACTION_LIST_PAGE.getRoute(transactionID, Navigation.getActiveRoute()));
    };
    const entries: MenuEntries = {
        hold: {text: translate('iou.hold'), icon: icons.stopwatch, onSelected: explained(() => changeMoneyRequestHoldStatus(entry))},
        removeHold: {
            text: translate('iou.unhold'),
            icon: icons.stopwatch,
            onSelected: guarded(() => unholdRequest(transactionID, threadID)),
        },
        reject: {
            text: translate('common.reject'),
            icon: icons['thumbs-down'],
            onSelected: explained(() => rejectMoneyRequestReason(entry)),
        },
        split: {
            text: translate('iou.split'),
            icon: icons.split,
            // The transactions and reports are read when the entry is chosen and not during
            // render, so this hook needs no subscription to all of them.
            onSelected: () => initSplitExpense(Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION), getAllReports(), transaction),
        },
        merge: {text: translate('common.merge'), icon: icons['arrows-inward'], onSelected: merge},
        markAsCash: {text: translate('iou.markAsCash'), onSelected: () => void markAsCash(transactionID, threadID)},
        markAsResolved: {
            text: translate('iou.reject.markAsResolved'),
            onSelected: () => markRejectViolationAsResolved(transactionID, threadID),
        },
        delete: {text: translate('common.delete'), icon: icons.trashcan, onSelected: () => void remove()},
    };
    const lesson = afterLesson && (
        <HoldEducationalModal
            reader={reader}
            onClose={endLesson}
            onConfirm={() => {
                // Ending the lesson clears the state, but `afterLesson` here is still the value of
                // this render, so the stored action can run right after.
                endLesson();
                afterLesson.run();
            }}
        />
    );
    return {entries, lesson};
}

/**
 * Waits for the expense's thread to be prepared, because the review page is addressed by the
 * thread's ID and not by the transaction's. Without a transaction ID, or when no thread ID comes
 * back, it does nothing.
 */
export async function reviewDuplicates(transactionID: string | undefined) {
    const threadID = transactionID && (await prepareExpenseThread(transactionID));
    if (threadID) {
        Navigation.navigate(ROUTES.TRANSACTION_DUPLICATE_REVIEW_PAGE.getRoute(threadID, Navigation.getReportRHPActiveRoute()));
    }
}
