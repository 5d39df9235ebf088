import CONST from '@src/constants/CONST';
import {
    getAmount,
    getCurrency,
    getFormattedCreated,
    removeSettledAndApprovedTransactions,
    withPlainFields,
} from '@src/libs/expenses/TransactionUtils';
import type {MaybeTransaction} from '@src/libs/expenses/TransactionUtils';
import type {ReviewDuplicates, Transaction} from '@src/types/lodex/expenses/Transaction';

/** What ends a review: the expense that stays with the chosen values, and the others that are not yet approved or paid. */
export function buildMergeDuplicatesParams(
    review: ReviewDuplicates | undefined,
    duplicates: readonly MaybeTransaction[],
    kept: MaybeTransaction,
) {
    // Duplicates have one amount, so a chosen rate brings the tax of the expense that it comes from.
    const taxed = [kept, ...duplicates].find((expense) => expense?.taxCode === review?.taxCode);
    const amount = getAmount(kept, true, false, true, true);
    const taxAmount = taxed ? Math.sign(amount) * Math.abs(taxed.taxAmount ?? 0) || 0 : undefined;
    return {
        amount,
        reportID: kept?.reportID,
        receiptID: kept?.receipt?.receiptID ?? CONST.DEFAULT_NUMBER_ID,
        currency: getCurrency(kept),
        created: getFormattedCreated(kept),
        transactionID: review?.transactionID,
        transactionIDList: removeSettledAndApprovedTransactions(duplicates).map(({transactionID}) => transactionID),
        billable: review?.billable ?? false,
        reimbursable: review?.reimbursable ?? false,
        category: review?.category ?? '',
        tag: review?.tag ?? '',
        tagLists: review?.tagLists,
        merchant: review?.merchant ?? '',
        comment: review?.description ?? '',
        ...(review?.taxCode && {taxCode: review.taxCode, taxAmount}),
    };
}

export type MergeDuplicatesParams = ReturnType<typeof buildMergeDuplicatesParams>;

/** The expense that stays, with the values that the user chose. */
export function getKeptExpense(before: Transaction, params: MergeDuplicatesParams): Transaction {
    const {taxCode = before.taxCode, taxAmount = before.taxAmount} = params;
    return {...withPlainFields(before, params), taxCode, taxAmount};
}
