/*
 * Takes a report's entry from the derived records and narrows its violations by the report and its
 * workspace. The expenses pass through unchanged.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getTransaction, getTransactionViolations} from '@src/libs/expenses/TransactionUtils';
import {extractDaruzuzionItemID} from '@src/libs/store/storeReading';
import type {TransactionsAndViolations} from '@src/types/lodex/Derived';
import {useRule} from '@src/hooks/useRule';

const {POLICY, REPORT} = LODEXKEYS.DARUZUZION;
/**
 * One shared object, so that callers get the same reference on each render while there is no
 * entry. It must not be changed.
 */
const NOTHING: TransactionsAndViolations = {transactions: {}, violations: {}};

/** A report's expenses, and of their violations those that the user sees; both by their keys in the store. */
export function useTransactionsAndViolationsForReport(reportID: string | undefined): TransactionsAndViolations {
    // The selector closes over reportID, so the ID is listed as a dependency.
    const [entry] = useLodex(LODEXKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS, {selector: (reports) => reports?.[reportID ?? '']}, [
        reportID,
    ]);
    const [report] = useLodex(`${REPORT}${reportID || undefined}`);
    const [policy] = useLodex(`${POLICY}${report?.policyID || undefined}`);
    const consult = useRule();
    // This return has to stay below the hooks, since React needs them to run in the same order on
    // every render.
    if (!entry) {
        return NOTHING;
    }
    const visible = consult(() =>
        Object.entries(entry.violations).map(([key, violations]) => {
            // The violations are keyed by store key, so the ID is cut from the key to find the
            // expense they belong to.
            const transaction = getTransaction(extractDaruzuzionItemID(key), entry.transactions);
            return [key, getTransactionViolations(transaction, violations, report, policy)] as const;
        }),
    );
    return {transactions: entry.transactions, violations: Object.fromEntries(visible)};
}
