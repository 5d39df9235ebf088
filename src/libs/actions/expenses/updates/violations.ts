/*
 * Works out which workspace rules an expense breaks, and builds the store updates that go with a
 * changed list of violations. recheckViolations takes the cached list, drops what the change
 * settles and leaves the verdict to getViolationsLodexData. Nothing here writes to the store:
 * setViolations returns updates, and removeTransactionFromDuplicateTransactionViolation adds them
 * to lists that the caller passes in. Each optimistic update comes with a failure update that
 * holds the earlier list.
 */
import Lodex, {setUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import {getAllTransactionViolations, getTransaction, removeSettledAndApprovedTransactions} from '@src/libs/expenses/TransactionUtils';
import type {AllTransactionViolations, Transactions} from '@src/libs/expenses/TransactionUtils';
import {getViolationsLodexData} from '@src/libs/expenses/TransactionViolationUtils';
import {getReport, isExpenseReport, isOpenReport} from '@src/libs/reports/ReportUtils';
import {getPolicy, hasDependentTags, isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {LodexData} from '@src/types/lodex/Request';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolation, TransactionViolations, ViolationName} from '@src/types/lodex/expenses/TransactionViolation';

const {POLICY_CATEGORIES, POLICY_TAGS, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

/** What a screen has at hand of the expense's workspace; the rest is looked up. */
export interface WorkspaceRules {
    policy?: Policy;
    policyTagList?: PolicyTagLists;
    policyCategories?: PolicyCategories;
}

const getKey = (transactionID: string) => `${TRANSACTION_VIOLATIONS}${transactionID}` as const;
const isDuplicateFlag = ({name}: TransactionViolation) => name === CONST.VIOLATIONS.DUPLICATED_TRANSACTION;

/**
 * Filters into a new array, so the cached list stays as it was. An expense without a cached list
 * gives an empty array.
 */
export function getViolationsWithout(transactionID: string, ...names: ViolationName[]): TransactionViolations {
    return (Lodex.getCached(getKey(transactionID)) ?? []).filter(({name}) => !names.includes(name));
}

export function setViolations(transactionID: string, violations: TransactionViolations | null): LodexData {
    const key = getKey(transactionID);
    // The cache is read at the time of the call, so this must run before the optimistic value is
    // applied; afterwards the failure update would hold the new list. An expense that had no list
    // goes back to null.
    return {optimisticData: [setUpdate(key, violations)], failureData: [setUpdate(key, Lodex.getCached(key) ?? null)]};
}

/** The rules that an expense breaks as it will be, as far as the client can tell. `ended` are those that the change puts an end to. */
export function recheckViolations(
    expense: Transaction,
    given: WorkspaceRules = {},
    ended: ViolationName[] = [],
): TransactionViolations | undefined {
    const report = getReport(expense.reportID);
    // A workspace handed in counts only if the report belongs to it: when a screen passes A and
    // the report is in B, B is looked up.
    const policy = given.policy?.id === report?.policyID ? given.policy : getPolicy(report?.policyID);
    // undefined says that there was nothing to check against, which is not the same as an empty
    // list.
    if (!policy || !isExpenseReport(report) || !isPaidGroupPolicy(policy)) {
        return undefined;
    }
    const tags = given.policyTagList ?? Lodex.getCached(`${POLICY_TAGS}${policy.id}`);
    const categories = given.policyCategories ?? Lodex.getCached(`${POLICY_CATEGORIES}${policy.id}`);
    // What was rejected waits on drafts only: to put it onto a submitted report is to hand it in again
    const answered = isOpenReport(report) ? [] : [CONST.VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE];
    const known = getViolationsWithout(expense.transactionID, ...ended, ...answered);
    return getViolationsLodexData(expense, known, policy, tags, categories, hasDependentTags(policy, tags)).value;
}

function getDuplicatesOf(
    transactionID: string,
    transactions: Transactions | undefined,
    violations: AllTransactionViolations,
): Transaction[] {
    const flags = (violations[getKey(transactionID)] ?? []).filter(isDuplicateFlag);
    if (flags.length > 1) {
        Log.warn('Multiple duplicate violations found for transaction. Only one expected.', {transactionID});
    }
    // A Set of undefined is empty, so an expense without a flag has no duplicates. Repeats and the
    // expense itself fall out: for expense 8, the list 7, 8, 7 comes to 7.
    const duplicateIDs = [...new Set(flags[0]?.data?.duplicates)].filter((duplicateID) => duplicateID !== transactionID);
    return removeSettledAndApprovedTransactions(
        duplicateIDs.map((duplicateID) => {
            const duplicate = getTransaction(duplicateID, transactions);
            if (!duplicate?.transactionID) {
                Log.warn('Transaction does not exist or is invalid. Found in transaction.', {duplicateID, transactionID});
            }
            return duplicate?.transactionID ? duplicate : undefined;
        }),
    );
}

/** Adds to the lists that the expenses which looked like this one no longer name it. */
export function removeTransactionFromDuplicateTransactionViolation(
    lists: LodexData,
    transactionID: string,
    transactions?: Transactions,
    violations: AllTransactionViolations = getAllTransactionViolations(),
) {
    for (const {transactionID: duplicateID} of getDuplicatesOf(transactionID, transactions, violations)) {
        const key = getKey(duplicateID);
        const old = violations[key] ?? [];
        const [flag, ...further] = old.filter(isDuplicateFlag);
        if (further.length > 0) {
            Log.warn('There are  duplicate transaction violations for transactionID. This should not happen.', {
                flags: [flag, ...further],
                duplicateID,
            });
        } else if (flag?.data?.duplicates?.includes(transactionID)) {
            const duplicates = flag.data.duplicates.filter((otherID) => otherID !== transactionID);
            // The flag survives only while it still names somebody. With expense 1 removed, the
            // duplicates 1, 2 become 2; a flag that named just 1 goes, and if no other violation
            // is left the key is set to null instead of an empty array.
            const left = [
                ...old.filter((other) => other !== flag),
                ...(duplicates.length > 0 ? [{...flag, data: {...flag.data, duplicates}}] : []),
            ];
            // Assigns new arrays instead of pushing, so the caller's arrays stay unchanged while
            // its `lists` object gets the longer ones.
            lists.optimisticData = [...(lists.optimisticData ?? []), setUpdate(key, left.length > 0 ? left : null)];
            lists.failureData = [...(lists.failureData ?? []), setUpdate(key, old)];
        }
    }
}
