/*
 * Goes through the cached policies in a rule, so the caller is redrawn when the boolean changes,
 * not with every policy.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useRule} from '@src/hooks/useRule';
import {isPaidGroupPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils/roles';

/** Whether the user looks after any paid workspace. */
export function useIsPaidPolicyAdmin(): boolean {
    const {email = ''} = useCurrentUserPersonalDetails();
    const consult = useRule();
    // One and the same policy must be both paid and administered by the user.
    return consult(() =>
        Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY) ?? {}).some(
            (policy) => isPaidGroupPolicy(policy) && isPolicyAdmin(policy, email),
        ),
    );
}
