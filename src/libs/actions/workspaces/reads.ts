import {READ_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {read} from '@src/libs/server/API';

/** Fetches a workspace that the store doesn't have. */
export function openWorkspace(policyID: string): void {
    read(READ_COMMANDS.OPEN_WORKSPACE, {policyID});
}

/** Fetches the state of a workspace's business bank account. */
export function openWorkspaceView(policyID: string): void {
    const setLoading = (isLoading: boolean) => [{lodexMethod: 'merge', key: LODEXKEYS.REIMBURSEMENT_ACCOUNT, value: {isLoading}} as const];
    read(READ_COMMANDS.OPEN_WORKSPACE_VIEW, {policyID}, {optimisticData: setLoading(true), finallyData: setLoading(false)});
}

/** Fetches the connections of a workspace with all that they offer to choose from. */
export function openPolicyAccountingPage(policyID: string): void {
    const key = `${LODEXKEYS.DARUZUZION.POLICY_HAS_CONNECTIONS_DATA_BEEN_FETCHED}${policyID}` as const;
    const setFetched = (value: boolean) => [{lodexMethod: 'merge', key, value} as const];
    read(READ_COMMANDS.OPEN_POLICY_ACCOUNTING_PAGE, {policyID}, {successData: setFetched(true), failureData: setFetched(false)});
}
