import {omit} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {withBooking} from '@src/libs/expenses/receipts/withBooking';
import {
    getAmount,
    getCurrency,
    getFormattedCreated,
    getTransaction,
    hasEReceipt,
    hasReceiptSource,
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

/** The expense that stays, with the values that the user chose. Without a receipt of its own it takes over that of another one. */
export function getKeptExpense(before: Transaction, params: MergeDuplicatesParams): Transaction {
    const {taxCode = before.taxCode, taxAmount = before.taxAmount, transactionIDList} = params;
    const sent = transactionIDList.map((transactionID) => getTransaction(transactionID)?.receipt).find((receipt) => receipt?.receiptID);
    const isMissing = !hasReceiptSource(before) && !hasEReceipt(before);
    return {
        ...withPlainFields(before, params),
        taxCode,
        taxAmount,
        ...(isMissing && sent && {receipt: withBooking(omit(sent, ['reservationList']), before.receipt), filename: sent.filename}),
    };
}
