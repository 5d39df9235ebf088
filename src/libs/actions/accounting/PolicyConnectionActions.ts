/*
 * Starts, copies and removes a workspace's accounting connections, and builds the address at which
 * a user allows one. The starting actions share `beginSync`, whose updates show a first stage at
 * once and turn into an error on refusal. Progress is stored under its own key for each policy,
 * while the error sits on the policy, so the updates touch both. `buildConnectURL` works
 * differently: it needs an answer first, and so waits for a token.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {AUTHORIZATION_PAGES, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {requestShortLivedAuthToken} from '@src/libs/actions/platform/Link';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {makeRequestWithSideEffects, write} from '@src/libs/server/API';
import {getCommandURL} from '@src/libs/server/Network/apiRoot';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import type {LodexData} from '@src/types/lodex/Request';
import {policyKeyOf, SETTING_ERROR} from './settings';

const {SYNC_STAGE_NAME: STAGES} = CONST.POLICY.CONNECTIONS;

/**
 * A further connection name needs an entry here, or `beginSync` has no stage to show for it.
 */
const FIRST_STAGES = {
    quickbooksOnline: STAGES.STARTING_IMPORT_QBO,
    quickbooksDesktop: STAGES.STARTING_IMPORT_QBD,
    xero: STAGES.STARTING_IMPORT_XERO,
    netsuite: STAGES.NETSUITE_SYNC_CONNECTION,
    intacct: STAGES.SAGE_INTACCT_SYNC_CHECK_CONNECTION,
};

const progressKeyOf = (policyID: string) => `${LODEXKEYS.DARUZUZION.POLICY_CONNECTION_SYNC_PROGRESS}${policyID}` as const;

/**
 * There is one error per policy, not per connection, so beginning a sync of one connection also
 * clears an error left by another.
 */
const setError = (policyID: string, isShown: boolean) =>
    mergeUpdate(policyKeyOf(policyID), {errorFields: {connections: isShown ? errorWithTranslationKey(SETTING_ERROR) : null}});

/** Shows a sync as begun. The service tells its further stages and how it has ended; a refused one never ran. */
export function beginSync(policyID: string, connectionName: ConnectionName): LodexData {
    const progress = {stageInProgress: FIRST_STAGES[connectionName], connectionName, timestamp: new Date().toISOString()};
    // A refusal sets the progress to null as a whole, so what an earlier sync had left there goes
    // too and does not come back.
    return {
        optimisticData: [mergeUpdate(progressKeyOf(policyID), progress), setError(policyID, false)],
        failureData: [setUpdate(progressKeyOf(policyID), null), setError(policyID, true)],
    };
}

export function startConnectionSync(policyID: string, connectionName: ConnectionName, forceDataRefresh = false) {
    void write(WRITE_COMMANDS.SYNC_POLICY_CONNECTION, {policyID, connectionName, forceDataRefresh}, beginSync(policyID, connectionName));
}

/**
 * `policyID` names the source in the request, but progress and errors show at the target, which is
 * the one that gets the connection.
 */
export function copyExistingPolicyConnection(sourcePolicyID: string, targetPolicyID: string, connectionName: ConnectionName) {
    void write(
        WRITE_COMMANDS.COPY_EXISTING_POLICY_CONNECTION,
        {policyID: sourcePolicyID, targetPolicyID, connectionName},
        beginSync(targetPolicyID, connectionName),
    );
}

export function removePolicyConnection(policyID: string, connectionName: ConnectionName) {
    const setConnection = (connection: object | null) => mergeUpdate(policyKeyOf(policyID), {connections: {[connectionName]: connection}});
    // The present connection is read while the lists are being built, before `write` runs, so that
    // a refusal can put it back. If there was none, null keeps it absent. The sync progress is not
    // restored.
    void write(
        WRITE_COMMANDS.REMOVE_POLICY_CONNECTION,
        {policyID, connectionName},
        {
            optimisticData: [setConnection(null), setUpdate(progressKeyOf(policyID), null), setError(policyID, false)],
            failureData: [setConnection(getPolicy(policyID)?.connections?.[connectionName] ?? null), setError(policyID, true)],
        },
    );
}

/**
 * Changes the local store alone; no request is sent.
 */
export function clearConnectionError(policyID: string) {
    void Lodex.merge(policyKeyOf(policyID), {errorFields: {connections: null}});
}

/**
 * For QuickBooks Desktop the token comes with the answer to its own connect command, so building
 * that address already sends a connect request for the policy. The others use the general token
 * request.
 */
async function requestPageToken(policyID: string, connectionName: keyof typeof AUTHORIZATION_PAGES) {
    if (connectionName !== CONST.POLICY.CONNECTIONS.NAME.QBD) {
        return requestShortLivedAuthToken();
    }
    return (await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_POLICY_TO_QUICKBOOKS_DESKTOP, {policyID}))
        ?.shortLivedAuthToken;
}

/** The address at which the user allows a connection in their browser, good for a few minutes; none when the service can't be asked. */
export async function buildConnectURL(policyID: string, connectionName: keyof typeof AUTHORIZATION_PAGES): Promise<string | undefined> {
    // A failed request turns into undefined instead of a rejection, so callers have to check for a
    // missing address.
    const authToken = await requestPageToken(policyID, connectionName).catch(() => undefined);
    const {origin} = window.location;
    const page = getCommandURL({command: AUTHORIZATION_PAGES[connectionName]});
    // `URLSearchParams` adds no leading question mark, so `page` must already end where parameters
    // can follow. The second argument of `URL` matters when the page's address is relative; an
    // absolute one ignores it.
    return authToken && new URL(`${page}${new URLSearchParams({policyID, authToken, origin})}`, origin).href;
}
