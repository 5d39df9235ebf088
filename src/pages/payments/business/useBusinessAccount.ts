import {useEffect, useEffectEvent, useState} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {
    claimBusinessBankAccountForm,
    goToReimbursementAccountStep,
    openReimbursementAccountPage,
} from '@src/libs/actions/payments/businessBankAccount';

/** The record of a workspace's business account, once it is that workspace's. Asked for on opening, and when the connection is back. */
export function useBusinessAccount(policyID: string, stepToOpen: string) {
    const [account] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
    const [isClaimed, setIsClaimed] = useState(false);
    const {isOffline} = useNetwork();

    const load = () => openReimbursementAccountPage(stepToOpen, account?.subStep ?? '', account?.draftStep ?? '', policyID);
    const open = useEffectEvent(() => {
        if (!isOffline) {
            load();
        }
        setIsClaimed(true);
    });
    useEffect(() => void claimBusinessBankAccountForm(policyID).then(() => open()), [policyID, isOffline]);
    // Only a restart in the middle leads straight back into a step
    useEffect(() => () => void goToReimbursementAccountStep(null), []);

    return {
        account: isClaimed && account?.achData?.policyID === policyID ? account : undefined,
        isLoading: !isClaimed || (!!account?.isLoading && !isOffline),
        load,
    };
}
