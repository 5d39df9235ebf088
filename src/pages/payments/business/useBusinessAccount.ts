import {useEffect, useEffectEvent, useState} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {
    claimBusinessBankAccountForm,
    goToReimbursementAccountStep,
    openReimbursementAccountPage,
    restoreReimbursementAccount,
    returnBusinessBankAccountDraft,
} from '@src/libs/actions/payments/businessBankAccount';
import {waitForWrites} from '@src/libs/server/Network/SequentialQueue';
import type {ReimbursementAccount} from '@src/types/lodex/payments/BankAccount';

/** The record of a workspace's business account, once the service has been asked for it. It is asked again when the connection is back. */
export function useBusinessAccount(policyID: string, stepToOpen: string) {
    const [account] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
    const [claimedID] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT_WORKSPACE_ID);
    const [otherDrafts] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS);
    const [lastOwn, setLastOwn] = useState<ReimbursementAccount>();
    const [phase, setPhase] = useState<'claiming' | 'asking' | 'ready'>('claiming');
    const [attempt, setAttempt] = useState(0);
    const load = () => openReimbursementAccountPage(stepToOpen, account?.subStep ?? '', account?.draftStep ?? '', policyID);
    const {isOffline} = useNetwork({onReconnect: load});

    const ask = useEffectEvent(() => {
        load();
        setPhase('asking');
    });
    useEffect(() => {
        // An answer that is still to come for another workspace would pass for this one's
        void waitForWrites()
            .then(() => claimBusinessBankAccountForm(policyID))
            .then(() => ask());
    }, [policyID, attempt]);
    // Only a restart in the middle leads straight back into a step
    useEffect(() => () => void goToReimbursementAccountStep(null), []);

    const isLoading = !!account?.isLoading && !isOffline;
    if (phase === 'asking' && !isLoading) {
        setPhase('ready');
    }
    const shownID = account?.achData?.policyID;
    const own = phase === 'ready' && shownID === policyID ? account : undefined;
    if (own && own !== lastOwn) {
        setLastOwn(own);
    }

    // There is one record for all workspaces, and answers for another one may still come
    const isClaimed = claimedID === policyID;
    const overwritten = isClaimed && !!shownID && shownID !== policyID ? lastOwn : undefined;
    useEffect(() => {
        if (overwritten) {
            void restoreReimbursementAccount(overwritten);
        }
    }, [overwritten]);
    const isDraftBack = isClaimed && !!otherDrafts?.[policyID];
    useEffect(() => {
        if (isDraftBack) {
            void returnBusinessBankAccountDraft(policyID);
        }
    }, [isDraftBack, policyID]);
    // Another window may have opened another workspace's set-up since
    const tryAgain = () => {
        setPhase('claiming');
        setAttempt(attempt + 1);
    };
    return {account: own ?? overwritten, isLoading: phase !== 'ready' || isLoading, tryAgain};
}
