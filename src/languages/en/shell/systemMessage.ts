/**
 * Holds a fixed English phrase in lower case, suited to follow a name.
 */
export const systemMessage = {
    mergedWithCashTransaction: 'matched a receipt to this transaction',
};
