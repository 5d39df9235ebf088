import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';

/** The account that stands for a workspace in the records of cards. */
export function useWorkspaceAccountIDOfPolicy(policyID: string | undefined): number {
    const [accountID] = useLodex(policyID ? `${LODEXKEYS.DARUZUZION.POLICY}${policyID}` : undefined, {
        selector: (policy) => policy?.workspaceAccountID,
    });
    return accountID ?? CONST.DEFAULT_NUMBER_ID;
}
