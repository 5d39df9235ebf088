import {NavigationRouteContext} from '@react-navigation/core';
import {use} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';

/** What the address of a page names. */
type RouteParams = Readonly<Partial<Record<string, string>>>;

/** The workspace with the given ID, or else the one that the address names; while it is being created, its draft. */
export function useWorkspace(givenPolicyID?: string) {
    const params = (use(NavigationRouteContext)?.params ?? {}) as RouteParams;
    const policyID = givenPolicyID ?? params.policyID ?? '';
    const [policy, {status}] = useLodex(policyID ? `${LODEXKEYS.DARUZUZION.POLICY}${policyID}` : undefined);
    const [draft] = useLodex(policyID ? `${LODEXKEYS.DARUZUZION.POLICY_DRAFTS}${policyID}` : undefined);
    return {params, policyID, policy: policy?.id ? policy : draft, isLoadingPolicy: !!policyID && status === 'loading'};
}
