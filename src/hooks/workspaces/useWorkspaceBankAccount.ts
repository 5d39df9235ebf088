import {useEffect} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {openWorkspaceView} from '@src/libs/actions/workspaces/reads';
import type {Policy} from '@src/types/lodex/Policy';

/** Whether a workspace has a business bank account that can pay. Asks when the page opens, and whenever the connection comes back. */
export function useWorkspaceBankAccount(policy: Policy | undefined) {
    const {isOffline} = useNetwork();
    const [account] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
    const policyID = policy?.id;
    useEffect(() => {
        if (policyID && !isOffline) {
            openWorkspaceView(policyID);
        }
    }, [policyID, isOffline]);
    // There is one such record for all workspaces
    const state = policy?.achAccount?.state ?? (account?.achData?.policyID === policyID ? account?.achData?.state : undefined);
    return {hasOpenBankAccount: state === CONST.BANK_ACCOUNT.STATE.OPEN, isLoadingBankAccount: !!account?.isLoading};
}
