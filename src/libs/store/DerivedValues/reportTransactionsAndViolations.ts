/*
 * Files every expense that has a report ID under that report, with its violations beside it. A
 * change to an expense or to its violations leads to the same expense key, which is taken out of
 * its old place and filed again from the cache. `reportOf` carries the place of each expense from
 * one pass to the next.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ReportTransactionsAndViolations} from '@src/types/lodex/Derived';
import {followKeys} from './followKeys';
import type {ChangesByKey} from './followKeys';
import {changeDerivedValue} from './changeDerivedValue';

const {TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const KEY = LODEXKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS;

type Removals = Record<string, Record<'transactions' | 'violations', Record<string, null>>>;

/** Files some expenses anew; `reportOf` tells where each lay and is brought up to date. */
function fileTransactions(transactionKeys: Iterable<string>, reportOf: Map<string, string>) {
    const removed: Removals = {};
    const added: ReportTransactionsAndViolations = {};
    for (const key of transactionKeys) {
        const transactionID = key.slice(TRANSACTION.length);
        const violationsKey = `${TRANSACTION_VIOLATIONS}${transactionID}` as const;
        const previousID = reportOf.get(key);
        if (previousID && Lodex.getCached(KEY)?.[previousID]) {
            const entry = (removed[previousID] ??= {transactions: {}, violations: {}});
            // When expense t moves from report 10 to 11, both its keys are set to null under 10
            // and written anew under 11.
            entry.transactions[key] = null;
            entry.violations[violationsKey] = null;
        }
        reportOf.delete(key);
        const transaction = Lodex.getCached(`${TRANSACTION}${transactionID}`);
        // An expense that was deleted or has no report is only removed, and `reportOf` no longer
        // knows it.
        if (transaction?.reportID) {
            const violations = Lodex.getCached(violationsKey) ?? [];
            const entry = (added[transaction.reportID] ??= {transactions: {}, violations: {}});
            entry.transactions[key] = transaction;
            // An empty list is left out, so a key under `violations` means that there is at least
            // one.
            if (violations.length > 0) {
                entry.violations[violationsKey] = violations;
            }
            reportOf.set(key, transaction.reportID);
        }
    }
    // The old copy goes first, or fields that an expense has lost would stay.
    changeDerivedValue(KEY, removed);
    changeDerivedValue(KEY, added);
}

function listChangedKeys(changes: ChangesByKey): Set<string> {
    // Turns transactionViolations_t into transactions_t; the set then holds an expense once even
    // if both were written.
    const violated = Object.keys(changes[TRANSACTION_VIOLATIONS] ?? {}).map(
        (key) => `${TRANSACTION}${key.slice(TRANSACTION_VIOLATIONS.length)}`,
    );
    return new Set([...Object.keys(changes[TRANSACTION] ?? {}), ...violated]);
}

/** Keeps the expenses of each report together with what is wrong with them. */
export function startReportTransactionsAndViolations(): void {
    const reportOf = new Map<string, string>();
    followKeys([TRANSACTION, TRANSACTION_VIOLATIONS], (changes) => fileTransactions(listChangedKeys(changes), reportOf));
}
