import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';

/** The default workspace, for which travel is set up and booked. */
export function useActivePolicy() {
    const [policyID] = useLodex(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    return usePolicy(policyID);
}
