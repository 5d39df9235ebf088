import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/Policy';

/** The workspace that new expenses go to: the active one, or else the only one there is. */
export function useDefaultExpensePolicy(): Policy | null {
    const [activePolicyID] = useLodex(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    const [policy = null] = useLodex(
        LODEXKEYS.DARUZUZION.POLICY,
        {
            selector: (policies) => {
                const candidates = Object.values(policies ?? {}).flatMap((candidate) =>
                    candidate && isPaidGroupPolicy(candidate) ? [candidate] : [],
                );
                const active = candidates.find(({id}) => id === activePolicyID);
                return active ?? (candidates.length === 1 ? candidates[0] : undefined);
            },
        },
        [activePolicyID],
    );
    return policy;
}
