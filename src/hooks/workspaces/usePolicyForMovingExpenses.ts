import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {choosePolicyForMovingExpenses} from '@src/libs/workspaces/choosePolicyForMovingExpenses';

/** The workspace that expenses are moved to, or that the user must choose one. Days of travel fit only where per diem is set up. */
export function usePolicyForMovingExpenses(isPerDiem = false) {
    const {email = ''} = useCurrentUserPersonalDetails();
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const [activePolicyID] = useLodex(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    return choosePolicyForMovingExpenses(policies, activePolicyID, email, isPerDiem);
}
