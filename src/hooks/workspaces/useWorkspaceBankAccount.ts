import {useEffect} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {openWorkspaceView} from '@src/libs/actions/workspaces/reads';
import {reimbursementAccountErrorSelector} from '@src/libs/store/selectors/workspaces';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** Whether a workspace has a business bank account that can pay. Asks when the page opens, and whenever the connection comes back. */
export function useWorkspaceBankAccount(policy: Policy | undefined) {
    const {isOffline} = useNetwork();
    const [account] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
    // The service tells only admins
    const policyID = policy?.role === CONST.POLICY.ROLE.ADMIN ? policy.id : undefined;
    useEffect(() => {
        if (policyID && !isOffline) {
            openWorkspaceView(policyID);
        }
    }, [policyID, isOffline]);
    // There is one such record for all workspaces
    const own = policyID && account?.achData?.policyID === policyID ? account : undefined;
    const state = policy?.achAccount?.state ?? own?.achData?.state;
    return {hasOpenBankAccount: state === CONST.BANK_ACCOUNT.STATE.OPEN, bankAccountErrors: reimbursementAccountErrorSelector(own)};
}
