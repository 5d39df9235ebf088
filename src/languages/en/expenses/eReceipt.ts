/**
 * Labels an electronic receipt and its transaction date.
 */
export const eReceipt = {
    guaranteed: 'Guaranteed eReceipt',
    transactionDate: 'Transaction date',
};
