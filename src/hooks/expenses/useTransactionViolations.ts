/*
 * Reads an expense, its raw violations, its report and the report's workspace, lets
 * getTransactionViolations choose among the violations, and merges the prohibited ones in what is
 * left.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getTransactionViolations, mergeProhibitedViolations} from '@src/libs/expenses/TransactionUtils';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';
import {useRule} from '@src/hooks/useRule';

const {POLICY, REPORT, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

/** The violations of an expense that the user sees. */
export function useTransactionViolations(transactionID: string | undefined, shouldShowCardMatchOnSettled = true): TransactionViolations {
    // An empty ID would leave the bare collection prefix as the key, which stands for all
    // expenses; with undefined the key names a single record.
    const [transaction] = useLodex(`${TRANSACTION}${transactionID || undefined}`);
    const [violations] = useLodex(`${TRANSACTION_VIOLATIONS}${transactionID || undefined}`);
    // Depends on the expense above, as the workspace below depends on this report.
    const [report] = useLodex(`${REPORT}${transaction?.reportID || undefined}`);
    const [policy] = useLodex(`${POLICY}${report?.policyID || undefined}`);
    const consult = useRule();
    return mergeProhibitedViolations(
        consult(() => getTransactionViolations(transaction, violations, report, policy, shouldShowCardMatchOnSettled)),
    );
}
