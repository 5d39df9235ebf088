import {useEffect, useEffectEvent, useState} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {
    claimBusinessBankAccountForm,
    goToReimbursementAccountStep,
    openReimbursementAccountPage,
} from '@src/libs/actions/payments/businessBankAccount';

/** The record of a workspace's business account, once the service has been asked for it. It is asked again when the connection is back. */
export function useBusinessAccount(policyID: string, stepToOpen: string) {
    const [account] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
    const [phase, setPhase] = useState<'claiming' | 'asking' | 'ready'>('claiming');
    const load = () => openReimbursementAccountPage(stepToOpen, account?.subStep ?? '', account?.draftStep ?? '', policyID);
    const {isOffline} = useNetwork({onReconnect: load});

    const ask = useEffectEvent(() => {
        load();
        setPhase('asking');
    });
    useEffect(() => void claimBusinessBankAccountForm(policyID).then(() => ask()), [policyID]);
    // Only a restart in the middle leads straight back into a step
    useEffect(() => () => void goToReimbursementAccountStep(null), []);

    const isLoading = !!account?.isLoading && !isOffline;
    if (phase === 'asking' && !isLoading) {
        setPhase('ready');
    }
    return {
        account: phase === 'ready' && account?.achData?.policyID === policyID ? account : undefined,
        isLoading: phase !== 'ready' || isLoading,
        load,
    };
}
