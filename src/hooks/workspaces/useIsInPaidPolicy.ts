/*
 * Reduces all policies to one boolean in the selector.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils/roles';

/** Whether the user belongs to any paid workspace. */
export function useIsInPaidPolicy(): boolean {
    // Counts as false as long as the store gives no value.
    const [isMember = false] = useLodex(LODEXKEYS.DARUZUZION.POLICY, {
        selector: (policies) => Object.values(policies ?? {}).some((policy) => isPaidGroupPolicy(policy)),
    });
    return isMember;
}
