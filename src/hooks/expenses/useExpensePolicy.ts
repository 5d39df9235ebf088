/*
 * Decides which policy applies to an expense and then loads that policy with its categories and
 * tags. A participant, if there is one, settles the choice; without one, the report that holds the
 * expense does.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {usePolicyForMovingExpenses} from '@src/hooks/workspaces/usePolicyForMovingExpenses';
import {isUnreported} from '@src/libs/expenses/TransactionUtils';
import {isSelfDM} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {POLICY_CATEGORIES, POLICY_CATEGORIES_DRAFT, POLICY_DRAFTS, POLICY_TAGS, REPORT} = LODEXKEYS.DARUZUZION;

/** The workspace whose categories, tags and rates an expense uses. One that is only tracked borrows those of the user's own. */
export function useExpensePolicy(expense: Transaction | undefined, report: Report | undefined) {
    // The participant marked as sender wins over the first in the list.
    const payer = expense?.participants?.find(({isSender}) => isSender) ?? expense?.participants?.[0];
    const [holder] = useLodex(`${REPORT}${payer ? payer.reportID : expense?.reportID}`);
    const {policyForMovingExpensesID, shouldSelectPolicy} = usePolicyForMovingExpenses();
    // With a payer, the expense is tracked only if the payer's report is the self DM; the
    // expense's own report is not consulted then.
    const isTracked = payer ? isSelfDM(holder) : isUnreported(expense) || isSelfDM(report);
    const ownPolicyID = payer ? (payer.policyID ?? holder?.policyID) : (holder ?? report)?.policyID;
    const policyID = isTracked ? policyForMovingExpensesID : ownPolicyID;
    const savedPolicy = usePolicy(policyID);
    const [draftPolicy] = useLodex(`${POLICY_DRAFTS}${policyID}`);
    // Until a saved policy is found, the categories come from the draft collection, matching the
    // fallback to the draft policy below.
    const [categories] = useLodex(`${savedPolicy ? POLICY_CATEGORIES : POLICY_CATEGORIES_DRAFT}${policyID}`);
    const [tags] = useLodex(`${POLICY_TAGS}${policyID}`);
    // A personal policy is turned into undefined here, though its categories and tags are still
    // returned.
    const policy = [savedPolicy ?? draftPolicy].find((one) => one?.type !== CONST.POLICY.TYPE.PERSONAL);
    return {policy, categories, tags, needsDefaultWorkspace: isTracked && shouldSelectPolicy};
}
