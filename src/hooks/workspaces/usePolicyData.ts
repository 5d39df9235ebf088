/*
 * Joins a policy's own records with the derived expenses, which are keyed by report ID and cover
 * all workspaces. Reports are picked by those keys first, and the expenses are then narrowed to
 * the reports that were picked.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import type {PolicyData} from '@src/libs/expenses/TransactionViolationUtils';
import {usePolicy} from './usePolicy';

const {POLICY_CATEGORIES, POLICY_TAGS, REPORT} = LODEXKEYS.DARUZUZION;

/** A workspace with its categories and tags, and those of its reports that have expenses. */
export function usePolicyData(policyID: string | undefined): PolicyData {
    const policy = usePolicy(policyID);
    const [categories] = useLodex(policyID ? `${POLICY_CATEGORIES}${policyID}` : undefined);
    const [tags] = useLodex(policyID ? `${POLICY_TAGS}${policyID}` : undefined);
    const [expenses] = useLodex(LODEXKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS);
    const [reports] = useLodex(
        REPORT,
        {
            // Without a policy ID nothing matches; otherwise reports that have no `policyID` would
            // equal `undefined`.
            selector: (all) =>
                Object.keys(expenses ?? {}).flatMap((reportID) => {
                    const report = all?.[`${REPORT}${reportID}`];
                    return policyID && report?.policyID === policyID ? [report] : [];
                }),
        },
        [expenses, policyID],
    );
    // With expenses for reports 1 and 2, of which only 1 is in this workspace, both results hold
    // report 1 alone.
    const ownIDs = new Set(reports?.map(({reportID}) => reportID));
    return {
        policy,
        categories: categories ?? {},
        tags: tags ?? {},
        reports: reports ?? [],
        transactionsAndViolations: Object.fromEntries(Object.entries(expenses ?? {}).filter(([reportID]) => ownIDs.has(reportID))),
    };
}
