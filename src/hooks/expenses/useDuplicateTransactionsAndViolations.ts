import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import type {AllTransactionViolations} from '@src/libs/expenses/TransactionUtils';

const {TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

function withDuplicates(transactionIDs: readonly string[], violations: AllTransactionViolations | undefined): string[] {
    const duplicateIDs = transactionIDs
        .flatMap((transactionID) => violations?.[`${TRANSACTION_VIOLATIONS}${transactionID}`] ?? [])
        .flatMap(({name, data}) => (name === CONST.VIOLATIONS.DUPLICATED_TRANSACTION ? (data?.duplicates ?? []) : []));
    return [...transactionIDs, ...duplicateIDs];
}

function pick<Member>(
    members: Record<string, Member | undefined> | undefined,
    prefix: string,
    transactionIDs: readonly string[],
): Record<string, Member> {
    return Object.fromEntries(
        transactionIDs.flatMap((transactionID) => {
            const member = members?.[`${prefix}${transactionID}`];
            return member ? [[`${prefix}${transactionID}`, member]] : [];
        }),
    );
}

/** Some expenses together with those that look like them, and the violations of all of these; both by their keys in the store. */
export function useDuplicateTransactionsAndViolations(transactionIDs: readonly string[]) {
    const [duplicateTransactionViolations = {}] = useLodex(
        TRANSACTION_VIOLATIONS,
        {selector: (all) => pick(all, TRANSACTION_VIOLATIONS, withDuplicates(transactionIDs, all))},
        [transactionIDs.join()],
    );
    const allIDs = withDuplicates(transactionIDs, duplicateTransactionViolations);
    const [duplicateTransactions = {}] = useLodex(TRANSACTION, {selector: (all) => pick(all, TRANSACTION, allIDs)}, [allIDs.join()]);
    return {duplicateTransactions, duplicateTransactionViolations};
}
