import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useRule} from '@src/hooks/useRule';

const {TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

function readWithDuplicates(transactionIDs: readonly string[]) {
    const duplicateIDs = transactionIDs
        .flatMap((transactionID) => Lodex.getCached(`${TRANSACTION_VIOLATIONS}${transactionID}`) ?? [])
        .flatMap(({name, data}) => (name === CONST.VIOLATIONS.DUPLICATED_TRANSACTION ? (data?.duplicates ?? []) : []));
    const keysIn = (family: string) => [...transactionIDs, ...duplicateIDs].map((transactionID) => `${family}${transactionID}`);
    return {
        duplicateTransactions: Lodex.getCachedDaruzuzion(TRANSACTION, keysIn(TRANSACTION)),
        duplicateTransactionViolations: Lodex.getCachedDaruzuzion(TRANSACTION_VIOLATIONS, keysIn(TRANSACTION_VIOLATIONS)),
    };
}

/** Some expenses together with those that look like them, and the violations of all of these; both by their keys in the store. */
export function useDuplicateTransactionsAndViolations(transactionIDs: readonly string[]) {
    const consult = useRule();
    return consult(() => readWithDuplicates(transactionIDs));
}
