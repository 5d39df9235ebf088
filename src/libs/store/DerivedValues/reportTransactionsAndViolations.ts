import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ReportTransactionsAndViolations} from '@src/types/lodex/Derived';
import {followKeys} from './followKeys';
import type {ChangesByKey} from './followKeys';
import {setDerivedValue} from './setDerivedValue';

const {TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const KEY = LODEXKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS;

/** The same entries with some of them filed anew; `reportOf` tells where each lay and is brought up to date. */
function fileTransactions(
    current: ReportTransactionsAndViolations,
    transactionKeys: Iterable<string>,
    reportOf: Map<string, string>,
): ReportTransactionsAndViolations {
    const filed = {...current};
    /** Entries that this call has made, and may therefore write into. */
    const fresh = new Set<string>();
    const open = (reportID: string) => {
        if (!fresh.has(reportID)) {
            fresh.add(reportID);
            filed[reportID] = {transactions: {...filed[reportID]?.transactions}, violations: {...filed[reportID]?.violations}};
        }
        return filed[reportID] ?? {transactions: {}, violations: {}};
    };
    for (const key of transactionKeys) {
        const violationsKey = `${TRANSACTION_VIOLATIONS}${key.slice(TRANSACTION.length)}` as const;
        const transaction = Lodex.getCached(TRANSACTION)?.[key];
        const previousID = reportOf.get(key);
        if (previousID && filed[previousID]) {
            const entry = open(previousID);
            delete entry.transactions[key];
            delete entry.violations[violationsKey];
        }
        reportOf.delete(key);
        if (transaction?.reportID) {
            const violations = Lodex.getCached(violationsKey) ?? [];
            const entry = open(transaction.reportID);
            entry.transactions[key] = transaction;
            if (violations.length > 0) {
                entry.violations[violationsKey] = violations;
            }
            reportOf.set(key, transaction.reportID);
        }
    }
    return filed;
}

function listChangedKeys(changes: ChangesByKey): Set<string> {
    const violated = Object.keys(changes[TRANSACTION_VIOLATIONS] ?? {}).map(
        (key) => `${TRANSACTION}${key.slice(TRANSACTION_VIOLATIONS.length)}`,
    );
    return new Set([...Object.keys(changes[TRANSACTION] ?? {}), ...violated]);
}

/** Keeps the expenses of each report together with what is wrong with them. */
export function startReportTransactionsAndViolations(): void {
    const reportOf = new Map<string, string>();
    let isComplete = false;
    followKeys([TRANSACTION, TRANSACTION_VIOLATIONS], (changes) => {
        const keys = isComplete ? listChangedKeys(changes) : Object.keys(Lodex.getCached(TRANSACTION) ?? {});
        const current = isComplete ? (Lodex.getCached(KEY) ?? {}) : {};
        isComplete = true;
        setDerivedValue(KEY, fileTransactions(current, keys, reportOf));
    });
}
