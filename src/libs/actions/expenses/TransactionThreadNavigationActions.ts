import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** The expenses through which the previous and next buttons of an expense step. */
export const setActiveTransactionIDs = (transactionIDs: string[]) =>
    Lodex.set(LODEXKEYS.TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS, transactionIDs);

export const clearActiveTransactionIDs = () => Lodex.set(LODEXKEYS.TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS, null);
