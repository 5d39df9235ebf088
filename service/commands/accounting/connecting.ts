/*
 * Connects workspaces to accounting software, played by a local trial service, and syncs, copies
 * and removes those connections. Credentials sent by command, approval on a trial page and a copy
 * from another workspace are three ways in, and they meet in connect, which writes the connection
 * and sets the fate of its syncs. Starting the first sync is left to the caller, after connect has
 * run. Removing or replacing a connection also stops its sync and the card reconciliation tied to
 * it. Opening the accounting page sends back the workspace state, the sync progress and the
 * reconciliation values.
 */
import {AUTHORIZATION_PAGES, READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import {adminOf, allow, refuse} from '../../access';
import {trialPage} from '../../answers';
import {loginOf} from '../../books';
import type {CallOf, Handlers} from '../../Command';
import {merged, setUpdate} from '../../store/records';
import {workspaceState} from '../../store/state';
import {forgetLeftBehind} from '../expenses/exporting/accounting';
import {forAll, oneOf} from '../workspaces/values';
import {
    forAdmins,
    pagesForAdmins,
    reportsOf,
    upgrade,
    namedWorkspace,
    workspaceOf,
    type Workspace,
    type WorkspaceWork,
} from '../workspaces/workspace';
import {keepEarlierImports} from './importing';
import {fateAsIn, setFate, startSync, stopSync, type Fate} from './syncing';

const {NAME, NAME_USER_FRIENDLY, CORPORATE} = CONST.POLICY.CONNECTIONS;
/**
 * These are key prefixes. The progress key ends in the policy ID, the two reconciliation keys in
 * the workspace account ID.
 */
const {
    POLICY_CONNECTION_SYNC_PROGRESS,
    TALLIVO_CARD_USE_CONTINUOUS_RECONCILIATION: RECONCILING,
    TALLIVO_CARD_CONTINUOUS_RECONCILIATION_CONNECTION: RECONCILED_WITH,
} = LODEXKEYS.DARUZUZION;

/**
 * Turns the flag off and clears the connection it was reconciled with, so that neither outlives
 * the connection.
 */
function stopReconciling({change, policy}: Workspace) {
    change.merge(`${RECONCILING}${policy.workspaceAccountID}`, false);
    change.merge(`${RECONCILED_WITH}${policy.workspaceAccountID}`, null);
}

/** A workspace has one connection at a time. New credentials for the one that it has keep its settings. */
function connect(workspace: Workspace, name: ConnectionName, fate: Fate) {
    const others = Object.keys(workspace.policy.connections ?? {}).filter((other) => other !== name);
    // Runs for a connection the workspace lacks, before the update below drops the others. New
    // credentials for the present one skip it.
    if (!workspace.policy.connections?.[name]) {
        keepEarlierImports(workspace);
        forgetLeftBehind(workspace, reportsOf(workspace));
    }
    // With A stored and B connecting, others is ['A'], so the update carries null for A and a
    // lastSync without error for B. Reconnecting B leaves others empty and resets just the error
    // fields.
    workspace.update({
        areConnectionsEnabled: true,
        connections: {...forAll(others, null), [name]: {lastSync: {isAuthenticationError: false, errorDate: null}}},
    });
    if (others.length > 0) {
        stopSync(workspace);
        stopReconciling(workspace);
    }
    if (CORPORATE.includes(name)) {
        upgrade(workspace);
    }
    // Set before returning, so the fate is in place when a caller goes on to startSync.
    setFate(workspace, fate);
    workspace.log('ADD_INTEGRATION', `connected to ${NAME_USER_FRIENDLY[name]}`, {connectionName: name});
}

/**
 * The keys are values of the last credential field: 'wrong' gives 'unauthorized', while a secret
 * not listed here gives 'working'.
 */
const FATE_OF_SECRET: Partial<Record<string, Fate>> = {wrong: 'unauthorized', unreliable: 'failingLater'};

/** The trial takes any credentials and keeps none; two secrets make it misbehave. The secret is named last. */
const byCredentials =
    <Name extends string>(name: ConnectionName, ...fields: Name[]): WorkspaceWork<Name> =>
    (workspace) => {
        // An empty field is refused before anything is written.
        const values = fields.map((field) => workspace.text(field) || refuse('A credential is missing'));
        // The Map holds just the listed entries, so a secret such as 'constructor' finds no
        // inherited property and falls back to 'working'.
        connect(workspace, name, new Map(Object.entries(FATE_OF_SECRET)).get(values.at(-1) ?? '') ?? 'working');
        startSync(workspace, name);
    };

/**
 * Accepts a known name that this workspace is connected to. Syncing and copying rely on this
 * check.
 */
function connectionNamed({policy, text}: Workspace<'connectionName'>): ConnectionName {
    const name = oneOf(text('connectionName'), NAME);
    return policy.connections?.[name] ? name : refuse('The workspace has no such connection');
}

/** Back to the client only when that is a page on this machine, so that no link can use the service to lead elsewhere. */
function leadBack(workspace: Workspace<'origin'>) {
    // An origin that can't be parsed gives null, which leads to the closing page instead of an
    // error.
    const client = URL.parse(workspace.text('origin'));
    const isLocal = client?.protocol === 'http:' && ['localhost', '127.0.0.1'].includes(client.hostname);
    return isLocal
        ? {redirect: `${client.origin}/${ROUTES.CONNECTION_COMPLETE}`}
        : trialPage(workspace, {title: 'Connected', text: 'You can close this window.'});
}

const authorize =
    (name: keyof typeof AUTHORIZATION_PAGES): WorkspaceWork<'choice' | 'origin'> =>
    (workspace) => {
        const title = NAME_USER_FRIENDLY[name];
        const choice = workspace.text('choice');
        if (name === NAME.XERO && !workspace.service.accounts.private(workspace.accountID)?.requiresTwoFactorAuth) {
            refuse('Xero requires two-factor authentication');
        }
        // A visit without one of the two choices gets the page. Its buttons send exactly these
        // values, which also serve as the fate passed to connect.
        if (choice !== 'working' && choice !== 'failingLater') {
            return trialPage(workspace, {
                title,
                text: `The local service plays ${title} here, with the books of a made-up company. Allow ${workspace.policy.name} to use them?`,
                buttons: [
                    {label: 'Allow', choice: 'working'},
                    {label: 'Allow, and let the second sync fail', choice: 'failingLater'},
                ],
            });
        }
        // The desktop program's first sync is started by its client, once that has seen the connection
        const isLeftToClient = name === NAME.QBD && !workspace.policy.connections?.[name];
        // isLeftToClient is worked out before this call, because connect adds the very entry it
        // tests for. Reconnecting the desktop program therefore does start a sync here.
        connect(workspace, name, choice);
        if (!isLeftToClient) {
            startSync(workspace, name);
        }
        return leadBack(workspace);
    };

export const authorizationPages = pagesForAdmins({
    [AUTHORIZATION_PAGES.quickbooksOnline]: authorize(NAME.QBO),
    [AUTHORIZATION_PAGES.quickbooksDesktop]: authorize(NAME.QBD),
    [AUTHORIZATION_PAGES.xero]: authorize(NAME.XERO),
});

function copyConnection(call: CallOf<'CopyExistingPolicyConnection'>) {
    const source = namedWorkspace(call);
    const target = workspaceOf(call, call.text('targetPolicyID'));
    const name = connectionNamed(source);
    const exporter = loginOf(call.service.world, call.accountID);
    const entry = source.policy.connections?.[name];
    // The copy takes over the source's fate, so a connection that misbehaves there does so here
    // too. Connecting comes first, and the source's settings are written over the new entry.
    connect(target, name, fateAsIn(call, source.policyID));
    // The source's exporter need not be an admin here
    target.update({
        exporter,
        connections: {[name]: merged(entry, name === NAME.NETSUITE ? {options: {config: {exporter}}} : {config: {export: {exporter}}})},
    });
    // Starts last, once the copied settings and the new exporter are written.
    startSync(target, name);
}

export const connectingHandlers: Handlers = {
    ...forAdmins({
        [WRITE_COMMANDS.CONNECT_POLICY_TO_NETSUITE]: byCredentials(
            NAME.NETSUITE,
            'netSuiteAccountID',
            'netSuiteTokenID',
            'netSuiteTokenSecret',
        ),
        [WRITE_COMMANDS.CONNECT_POLICY_TO_SAGE_INTACCT]: byCredentials(NAME.SAGE_INTACCT, 'companyID', 'userID', 'password'),
        [WRITE_COMMANDS.SYNC_POLICY_CONNECTION]: (workspace) => startSync(workspace, connectionNamed(workspace)),
        [WRITE_COMMANDS.REMOVE_POLICY_CONNECTION]: (workspace) => {
            const name = oneOf(workspace.text('connectionName'), NAME);
            // Another admin may have been faster
            if (!workspace.policy.connections?.[name]) {
                // Ends without a refusal, so a repeated removal changes nothing and adds no second
                // log entry.
                return;
            }
            workspace.update({connections: {[name]: null}});
            stopSync(workspace);
            stopReconciling(workspace);
            workspace.log('DELETE_INTEGRATION', `removed connection to ${NAME_USER_FRIENDLY[name]}`, {connectionName: name});
        },
    }),
    [WRITE_COMMANDS.COPY_EXISTING_POLICY_CONNECTION]: allow(
        adminOf<'policyID' | 'targetPolicyID'>(({text}) => [text('policyID'), text('targetPolicyID')]),
        copyConnection,
    ),
    [SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_POLICY_TO_QUICKBOOKS_DESKTOP]: allow(
        adminOf(),
        ({service: {accounts}, change, accountID, authToken}) => ({
            shortLivedAuthToken: accounts.addHandOverToken(change, {...accounts.tokenOf(authToken), accountID}),
        }),
    ),
    [READ_COMMANDS.OPEN_POLICY_ACCOUNTING_PAGE]: allow(adminOf(), (call) => {
        const {
            service: {world},
            accountID,
            policyID,
            policy,
        } = namedWorkspace(call);
        // Progress is read from the caller's own part of the vault, the reconciliation values from
        // the shared part.
        const progressKey = `${POLICY_CONNECTION_SYNC_PROGRESS}${policyID}`;
        const sharedKeys = [`${RECONCILING}${policy.workspaceAccountID}`, `${RECONCILED_WITH}${policy.workspaceAccountID}`];
        // A value that isn't stored is sent as null rather than left out, so the client doesn't
        // keep an outdated one.
        return {
            lodexData: [
                ...workspaceState(world, accountID, [policyID]),
                setUpdate(progressKey, world.vault.read(`${accountID}`, progressKey) ?? null),
                ...sharedKeys.map((key) => setUpdate(key, world.vault.read('shared', key) ?? null)),
            ],
        };
    }),
};
