/*
 * Hands all policies and the active policy's ID to `getDefaultExpensePolicy` within a selector.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getDefaultExpensePolicy} from '@src/libs/workspaces/getDefaultExpensePolicy';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

export function useDefaultExpensePolicy(): Policy | null {
    const [activePolicyID] = useLodex(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    // The selector uses the active ID, so it is listed as a dependency. No value becomes null.
    const [policy = null] = useLodex(
        LODEXKEYS.DARUZUZION.POLICY,
        {selector: (policies) => getDefaultExpensePolicy(policies, activePolicyID)},
        [activePolicyID],
    );
    return policy;
}
