import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLodex} from '@src/hooks/useLodex';
import {isPaidGroupPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils/roles';

/** Whether the user looks after any paid workspace. */
export function useIsPaidPolicyAdmin(): boolean {
    const {email = ''} = useCurrentUserPersonalDetails();
    const [isAdmin = false] = useLodex(
        LODEXKEYS.DARUZUZION.POLICY,
        {selector: (policies) => Object.values(policies ?? {}).some((policy) => isPaidGroupPolicy(policy) && isPolicyAdmin(policy, email))},
        [email],
    );
    return isAdmin;
}
