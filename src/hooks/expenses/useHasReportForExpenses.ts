import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLodex} from '@src/hooks/useLodex';
import {useRule} from '@src/hooks/useRule';
import {usePolicyForMovingExpenses} from '@src/hooks/workspaces/usePolicyForMovingExpenses';
import {canAddTransaction, getOutstandingReportsForUser} from '@src/libs/reports/ReportUtils';

/** Whether the user has a report, or a workspace for a new one, that expenses could be put on. */
export function useHasReportForExpenses() {
    const consult = useRule();
    const {accountID} = useCurrentUserPersonalDetails();
    const {policyForMovingExpensesID, shouldSelectPolicy} = usePolicyForMovingExpenses();
    const [outstanding] = useLodex(LODEXKEYS.DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID);
    return (
        !!policyForMovingExpensesID ||
        shouldSelectPolicy ||
        consult(() => getOutstandingReportsForUser(undefined, accountID, outstanding).some((report) => canAddTransaction(report)))
    );
}
