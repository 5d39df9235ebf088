/*
 * Keeps the draft of a duplicate review and leads the user to its pages. keepDuplicate gathers the
 * kept expense, its duplicates and a thread, and getReviewNavigationRoute compares them, starts a
 * new draft and picks the first page. The choices are then merged into that draft by
 * saveReviewDuplicatesChoice, which reads the report from it, so the draft has to be set first.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {compareDuplicateTransactionFields, getDuplicateIDs} from '@src/libs/expenses/duplicates';
import type {MaybeTransaction} from '@src/libs/expenses/TransactionUtils';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {ReviewDuplicates} from '@src/types/lodex/expenses/Transaction';
import {createTransactionThreadReport} from '@src/libs/actions/reports/ReportChatActions';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReport} from '@src/libs/reports/ReportUtils';
import {describeTagLists} from '@src/libs/workspaces/PolicyUtils';

/** The page on which each field is chosen. */
export const DUPLICATE_REVIEW_ROUTES = {
    merchant: ROUTES.TRANSACTION_DUPLICATE_REVIEW_MERCHANT_PAGE,
    category: ROUTES.TRANSACTION_DUPLICATE_REVIEW_CATEGORY_PAGE,
    tag: ROUTES.TRANSACTION_DUPLICATE_REVIEW_TAG_PAGE,
    description: ROUTES.TRANSACTION_DUPLICATE_REVIEW_DESCRIPTION_PAGE,
    taxCode: ROUTES.TRANSACTION_DUPLICATE_REVIEW_TAX_CODE_PAGE,
    billable: ROUTES.TRANSACTION_DUPLICATE_REVIEW_BILLABLE_PAGE,
    reimbursable: ROUTES.TRANSACTION_DUPLICATE_REVIEW_REIMBURSABLE_PAGE,
};

/**
 * Drops the whole draft, including the choices made so far.
 */
export function clearReviewDuplicatesDraft() {
    void Lodex.set(LODEXKEYS.REVIEW_DUPLICATES, null);
}

/**
 * Merges into the draft, so choices made on earlier pages stay.
 */
export function saveReviewDuplicatesChoice(choice: Partial<ReviewDuplicates>) {
    const reportID = Lodex.getCached(LODEXKEYS.REVIEW_DUPLICATES)?.reportID;
    // Tag lists are described anew only when the choice names a tag, even an empty one. Otherwise
    // this is false, and spreading false adds nothing.
    const tagLists = 'tag' in choice && {tagLists: describeTagLists(getReport(reportID)?.policyID)};
    void Lodex.merge(LODEXKEYS.REVIEW_DUPLICATES, {...choice, ...tagLists});
}

/** Begins a review in which one expense stays, in place of any earlier review, and gives the address of its first page. */
export function getReviewNavigationRoute(
    backTo: string | undefined,
    threadReportID: string,
    kept: MaybeTransaction,
    duplicates: readonly MaybeTransaction[],
    policyCategories?: PolicyCategories,
) {
    // keep holds the values that need no question, and change has a key for each field on which
    // the user must decide.
    const {keep, change} = compareDuplicateTransactionFields(kept, duplicates, kept?.reportID, kept?.transactionID, policyCategories);
    // The user is not asked where the workspace leaves no choice, and the expense that stays then keeps what it has.
    const unasked = {...(!change.category && {category: kept?.category}), ...(!change.tag && {tag: kept?.tag})};
    // Set and not merged, or choices from an earlier review would linger. keep is spread after
    // unasked, so a value that the comparison settled wins over the kept expense's own category or
    // tag.
    void Lodex.set(LODEXKEYS.REVIEW_DUPLICATES, {
        ...unasked,
        ...keep,
        duplicates: duplicates.flatMap((duplicate) => duplicate?.transactionID || []),
        transactionID: kept?.transactionID ?? '',
        reportID: kept?.reportID,
        tagLists: describeTagLists(getReport(kept?.reportID)?.policyID),
    });
    // The page order comes from the constant and not from the order of keys in change. If change
    // has none of those fields, the review goes straight to confirmation.
    const firstField = CONST.REVIEW_DUPLICATES_ORDER.find((field) => field in change);
    return (firstField ? DUPLICATE_REVIEW_ROUTES[firstField] : ROUTES.TRANSACTION_DUPLICATE_CONFIRMATION_PAGE).getRoute(
        threadReportID,
        backTo,
    );
}

/** Opens the pages on which an expense is given the values to keep from its duplicates. */
export function keepDuplicate(transactionID: string, knownThreadID?: string) {
    const kept = getTransaction(transactionID);
    const report = getReport(kept?.reportID);
    const entry = findExpenseEntry(kept);
    // A thread is created only when the caller knows none and the entry has none, since each step
    // runs only if the one before gave nothing.
    const threadID = knownThreadID ?? entry?.childReportID ?? createTransactionThreadReport(report, entry)?.reportID;
    if (!threadID) {
        return;
    }
    // The duplicates are read from the kept expense's own violations. Those that are not found on
    // this device are left out of the comparison.
    const duplicates = getDuplicateIDs(Lodex.getCached(`${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transactionID}`)).flatMap(
        (otherID) => getTransaction(otherID) ?? [],
    );
    const categories = Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY_CATEGORIES}${report?.policyID}`);
    Navigation.navigate(getReviewNavigationRoute(Navigation.getActiveRoute(), threadID, kept, duplicates, categories));
}
