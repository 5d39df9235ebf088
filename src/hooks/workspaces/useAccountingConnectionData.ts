/*
 * Works out from the policy, the network and a stored flag for each policy whether a request is
 * needed, and an effect sends it when that becomes true.
 */
import {useEffect} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {openPolicyAccountingPage} from '@src/libs/actions/workspaces/reads';
import {hasAccountingConnection} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** Fetches once what a workspace's accounting service offers. After a failure it tries again when the connection has come back. */
export function useAccountingConnectionData(policy: Policy | undefined) {
    const {isOffline} = useNetwork();
    // Without connections there is no ID, so no flag is read and nothing is requested.
    const policyID = policy && (policy.areConnectionsEnabled || hasAccountingConnection(policy)) ? policy.id : undefined;
    const [isFetched, {status}] = useLodex(
        policyID ? `${LODEXKEYS.DARUZUZION.POLICY_HAS_CONNECTIONS_DATA_BEEN_FETCHED}${policyID}` : undefined,
    );
    // While the flag itself is being read, its absence does not yet mean that nothing was fetched.
    const isReading = !!policyID && status === 'loading';
    const isConnectionDataFetchNeeded = !!policyID && !isReading && !isOffline && !isFetched;
    useEffect(() => {
        if (isConnectionDataFetchNeeded) {
            openPolicyAccountingPage(policyID);
        }
    }, [isConnectionDataFetchNeeded, policyID]);
    // A needed request counts as loading already, so there is no gap before the effect runs.
    return {isConnectionDataFetchNeeded, isLoadingConnectionData: isReading || isConnectionDataFetchNeeded};
}
