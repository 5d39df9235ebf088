import {isEqual, omit, pick, sortBy, sumBy} from 'es-toolkit';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {rand64} from '@src/libs/basics/NumberUtils';
import {getChildTransactions} from '@src/libs/expenses/getChildTransactions';
import {splitShareAmount} from '@src/libs/expenses/splits/splitShareAmount';
import {
    buildOptimisticTransaction,
    getAmount,
    getCurrency,
    getStoredMerchant,
    getTransaction,
    getTransactionDetails,
    isExpenseSplit,
} from '@src/libs/expenses/TransactionUtils';
import type {Transactions} from '@src/libs/expenses/TransactionUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReport} from '@src/libs/reports/ReportUtils';
import type {Reports} from '@src/libs/reports/ReportUtils';
import {getTagListNames} from '@src/libs/workspaces/PolicyUtils';
import type {SplitExpense, Transaction} from '@src/types/lodex/expenses/Transaction';

/** The draft in which one expense is cut into parts. Its amounts are as people read them, whatever report the expense is on. */

const NO_ID = String(CONST.DEFAULT_NUMBER_ID);

const getDraftKey = (transactionID: string) => `${LODEXKEYS.DARUZUZION.SPLIT_TRANSACTION_DRAFT}${transactionID}` as const;
const getDetails = (transaction: Transaction | undefined) => getTransactionDetails(transaction, undefined, undefined, true);
const sumOf = (parts: SplitExpense[]) => sumBy(parts, ({amount}) => amount);

export function initSplitExpenseItemData(
    transaction: Transaction | undefined,
    {amount, transactionID, reportID}: Partial<Pick<SplitExpense, 'amount' | 'transactionID' | 'reportID'>> = {},
): SplitExpense {
    const details = getDetails(transaction);
    const report = getReport(transaction?.reportID);
    return {
        transactionID: transactionID ?? transaction?.transactionID ?? NO_ID,
        amount: amount ?? details?.amount ?? 0,
        description: details?.comment,
        category: details?.category,
        tags: transaction?.tag ? [transaction.tag] : [],
        tagLists: getTagListNames(report?.policyID),
        created: details?.created || DateUtils.extractDate(DateUtils.getStartOfToday()),
        merchant: getStoredMerchant(transaction),
        statusNum: report?.statusNum ?? 0,
        reportID: reportID ?? transaction?.reportID ?? NO_ID,
        reimbursable: details?.reimbursable,
    };
}

/**
 * What a split begins with, as text: another one means that somebody has changed the expense, or a part, since. The store may order
 * the parts otherwise after a restart.
 */
export const describeSplitSource = (expenses: readonly Transaction[]) =>
    JSON.stringify(
        sortBy(expenses, ['transactionID']).map((expense) => [omit(initSplitExpenseItemData(expense), ['tagLists']), getCurrency(expense)]),
    );

function halve(transaction: Transaction): SplitExpense[] {
    const total = getDetails(transaction)?.amount ?? 0;
    return [false, true].map((takesRest) =>
        initSplitExpenseItemData(transaction, {
            amount: splitShareAmount(1, total, getCurrency(transaction), takesRest),
            transactionID: rand64(),
        }),
    );
}

/** Opens the split screen: with two halves of an expense, or with all parts of the split that it came from. */
export function initSplitExpense(
    transactions: Transactions | undefined,
    reports: Reports | undefined,
    transaction: Transaction | undefined,
) {
    if (!transaction) {
        return;
    }
    const {transactionID, reportID = NO_ID, participants} = transaction;
    const source = getTransaction(transaction.comment?.originalTransactionID, transactions);
    const sourceID = isExpenseSplit(transaction, source) ? transaction.comment?.originalTransactionID : undefined;
    const original = (sourceID && source) || transaction;
    const present = sourceID ? getChildTransactions(transactions, reports, sourceID) : [transaction];
    const parts = sourceID ? present.map((part) => initSplitExpenseItemData(part)) : halve(transaction);
    const originalTransactionID = sourceID ?? transactionID;
    const draft = buildOptimisticTransaction({
        originalTransactionID,
        transactionParams: {
            splitExpenses: parts,
            splitExpensesTotal: sumOf(parts),
            // A part may have been deleted since, and editing the split must not bring its amount back.
            amount: sumOf(parts),
            currency: getCurrency(transaction),
            merchant: sourceID ? getStoredMerchant(transaction) : getDetails(transaction)?.merchant,
            participants,
            attendees: getDetails(original)?.attendees,
            reimbursable: original.reimbursable,
            reportID,
        },
    });
    // One that the service has refused goes on as it was typed, unless what it splits has changed since.
    const draftKey = getDraftKey(originalTransactionID);
    if (Lodex.getCached(draftKey)?.comment?.splitFrom !== describeSplitSource(present)) {
        void Lodex.set(draftKey, draft);
    }
    Navigation.navigate(
        ROUTES.SPLIT_EXPENSE.getRoute(reportID, originalTransactionID, sourceID && transactionID, Navigation.getActiveRoute()),
    );
}

/** Opens one part for editing, in a working copy of its own. */
export function initDraftSplitExpenseDataForEdit(draft: Transaction | undefined, partTransactionID: string | undefined, reportID: string) {
    const originalTransactionID = draft?.comment?.originalTransactionID;
    const part = draft?.comment?.splitExpenses?.find(({transactionID}) => transactionID === partTransactionID);
    if (!draft || !originalTransactionID || !part) {
        return;
    }
    const {amount, description, tags, tagLists, merchant, created, category} = part;
    const {currency, participants} = draft;
    const workingCopy = buildOptimisticTransaction({
        existingTransactionID: CONST.IOU.OPTIMISTIC_TRANSACTION_ID,
        originalTransactionID,
        transactionParams: {
            amount,
            currency,
            comment: description,
            tag: tags?.[0],
            merchant,
            participants,
            attendees: draft.comment?.attendees,
            reportID,
            created,
            category,
        },
    });
    void Lodex.set(getDraftKey(CONST.IOU.OPTIMISTIC_TRANSACTION_ID), {...workingCopy, tagLists});
    Navigation.navigate(
        ROUTES.SPLIT_EXPENSE_EDIT.getRoute(reportID, originalTransactionID, part.transactionID, Navigation.getActiveRoute()),
    );
}

function changeParts(draft: Transaction | undefined, change: (parts: SplitExpense[]) => SplitExpense[]) {
    const {originalTransactionID, splitExpenses: parts} = draft?.comment ?? {};
    if (originalTransactionID && parts?.length) {
        const splitExpenses = change(parts);
        void Lodex.merge(getDraftKey(originalTransactionID), {
            comment: {splitExpenses, splitExpensesTotal: sumOf(splitExpenses), areSplitExpensesChanged: true},
        });
    }
}

/** Whether parts that somebody has planned would be lost with the draft. */
export const hasChangedParts = (originalTransactionID: string) =>
    !!Lodex.getCached(getDraftKey(originalTransactionID))?.comment?.areSplitExpensesChanged;

function changePart(draft: Transaction | undefined, partTransactionID: string | undefined, fields: Partial<SplitExpense>) {
    changeParts(draft, (parts) => parts.map((part) => (part.transactionID === partTransactionID ? {...part, ...fields} : part)));
}

/** The last part takes what can't be shared evenly. */
export function evenlyDistributeSplitExpenseAmounts(draft: Transaction | undefined) {
    const total = getAmount(draft, false, false, true, true);
    changeParts(draft, (parts) =>
        parts.map((part, position) => ({
            ...part,
            amount: splitShareAmount(parts.length - 1, total, getCurrency(draft), position === parts.length - 1),
        })),
    );
}

const readEditable = (part: SplitExpense) => pick(part, ['description', 'category', 'created', 'tags']);

/** Whether a part's working copy says something else than the part. */
export const hasChangedWorkingCopy = (part: SplitExpense) =>
    !isEqual(readEditable(part), readEditable(initSplitExpenseItemData(Lodex.getCached(getDraftKey(CONST.IOU.OPTIMISTIC_TRANSACTION_ID)))));

/** Copies what was edited in the working copy back into its part. */
export function updateSplitExpenseField(
    workingCopy: Transaction | undefined,
    draft: Transaction | undefined,
    partTransactionID: string | undefined,
) {
    if (workingCopy) {
        changePart(draft, partTransactionID, {...readEditable(initSplitExpenseItemData(workingCopy)), tagLists: workingCopy.tagLists});
    }
}

export function updateSplitExpenseAmountField(draft: Transaction | undefined, partTransactionID: string, amount: number) {
    changePart(draft, partTransactionID, {amount});
}

/** Adds a part of no amount that is like the expense otherwise. */
export function addSplitExpenseField(transaction: Transaction | undefined, draft: Transaction | undefined) {
    const part = initSplitExpenseItemData(transaction, {amount: 0, transactionID: rand64(), reportID: draft?.reportID});
    changeParts(draft, (parts) => [...parts, part]);
}

export function removeSplitExpenseField(draft: Transaction | undefined, partTransactionID: string) {
    changeParts(draft, (parts) => parts.filter(({transactionID}) => transactionID !== partTransactionID));
}
