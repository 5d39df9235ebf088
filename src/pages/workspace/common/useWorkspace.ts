import {useRoute} from '@react-navigation/core';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** What the address of a workspace's page may name. */
interface WorkspaceParams {
    policyID?: string;
    accountID?: string;
    categoryName?: string;
    tagName?: string;
    orderWeight?: string;
    customFieldType?: string;
    backTo?: string;
}

/** The workspace that the address names; while it is being created, its draft. */
export function useWorkspace() {
    const {params = {}} = useRoute() as {params?: WorkspaceParams};
    const {policyID = ''} = params;
    const [policy, {status}] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`, {allowDynamicKey: true});
    const [draft] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_DRAFTS}${policyID}`, {allowDynamicKey: true});
    return {params, policyID, policy: policy?.id ? policy : draft, isLoadingPolicy: status === 'loading'};
}
