/*
 * Plays a workspace's sync with an accounting system as a series of timed stages, whose state
 * lives in service notes in the vault. `startSync` writes the note of the running sync and
 * announces the first stage to the admins. `startSyncRunner` hears that announcement and sets a
 * timer, whose step calls `advance`; this announces the next stage and so brings about the next
 * timer. After the last stage `finish` writes the result and, on success, imports and exports.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ConnectionName, PolicyConnectionSyncProgress, PolicyConnectionSyncStage} from '@src/types/lodex/workspaces/PolicyConnection';
import {adminsOf, loginOf, policyOf, settleWorkspace} from '../../books';
import type {Change} from '../../store/Change';
import {hasRoomFor} from '../../store/Vault';
import type {Call} from '../../Command';
import type {Service} from '../../Service';
import {exportLeftBehind} from '../expenses/exporting/accounting';
import {handAdminDutiesToOwner} from '../workspaces/membership';
import {reportsOf, workspaceOf, type Workspace} from '../workspaces/workspace';
import {importAll} from './importing';
import {newConnection} from './trialCompany';

const {POLICY, POLICY_CONNECTION_SYNC_PROGRESS: PROGRESS} = LODEXKEYS.DARUZUZION;
const HOUR = 60 * 60 * 1000;
const RUNNING = 'runningSync_';

/**
 * The stages are announced in this order, and a stored `stage` is an index into its list. The
 * tuple type rules out an empty list, so `startSync` can take the first entry unchecked.
 */
const STAGES: Record<ConnectionName, [PolicyConnectionSyncStage, ...PolicyConnectionSyncStage[]]> = {
    quickbooksOnline: [
        'startingImportQBO',
        'quickbooksOnlineImportAccounts',
        'quickbooksOnlineImportClasses',
        'quickbooksOnlineSyncApplyCategories',
    ],
    quickbooksDesktop: [
        'startingImportQBD',
        'quickbooksDesktopImportAccounts',
        'quickbooksDesktopImportVendors',
        'quickbooksDesktopImportSavePolicy',
    ],
    xero: ['startingImportXero', 'xeroSyncImportChartOfAccounts', 'xeroSyncImportTrackingCategories', 'xeroSyncImportBankAccounts'],
    netsuite: ['netSuiteSyncConnection', 'netSuiteSyncImportSubsidiaries', 'netSuiteSyncAccounts', 'netSuiteSyncCategories'],
    intacct: ['intacctCheckConnection', 'intacctImportTitle', 'intacctImportDimensions', 'intacctImportData'],
};

/** How the trial's system treats a connection: it works, turns the credentials away, or is out of order at the second sync. */
export type Fate = 'working' | 'unauthorized' | 'failingLater' | 'failingNext';

/**
 * What the vault keeps while a sync runs, one per workspace. `accountID` is whoever started it,
 * and the later steps run in that account's name.
 */
interface Sync {
    connectionName: ConnectionName;
    accountID: number;
    stage: number;
}

const fateKeyOf = (policyID: string) => `connectionFate_${policyID}`;
const fateOf = ({service}: Call, policyID: string) => (service.world.vault.read('service', fateKeyOf(policyID)) ?? 'working') as Fate;
/** Of a connection that is taken over from another workspace: its credentials are turned away here, too, but no second sync is due yet. */
export const fateAsIn = (call: Call, policyID: string): Fate => (fateOf(call, policyID) === 'unauthorized' ? 'unauthorized' : 'working');
export const setFate = ({change, policyID}: Workspace, fate: Fate) => change.note(fateKeyOf(policyID), fate);

/**
 * Besides telling the admins, this drives the sync: the runner's `onUpdate` listener looks for
 * these keys and sets the next timer.
 */
function announce(
    {service, change, policyID}: Workspace,
    stage: Pick<PolicyConnectionSyncProgress, 'connectionName' | 'stageInProgress'> | null,
) {
    const progress = stage && {...stage, timestamp: new Date().toISOString()};
    for (const admin of adminsOf(service.world, policyID)) {
        change.setOwn(admin, `${PROGRESS}${policyID}`, progress);
    }
}

export function startSync(workspace: Workspace, connectionName: ConnectionName) {
    workspace.change.note(`${RUNNING}${workspace.policyID}`, {connectionName, accountID: workspace.accountID, stage: 0} satisfies Sync);
    announce(workspace, {connectionName, stageInProgress: STAGES[connectionName][0]});
}

export function stopSync(workspace: Workspace) {
    workspace.change.note(`${RUNNING}${workspace.policyID}`, null);
    announce(workspace, null);
}

function finish(workspace: Workspace, name: ConnectionName) {
    const fate = fateOf(workspace, workspace.policyID);
    const now = new Date().toISOString();
    const write = (connection: object) => workspace.update({connections: {[name]: connection}});
    if (fate === 'unauthorized' || fate === 'failingNext') {
        const errorMessage = fate === 'unauthorized' ? 'The credentials were turned away' : 'The trial system is down for maintenance';
        write({lastSync: {isSuccessful: false, isAuthenticationError: fate === 'unauthorized', errorDate: now, errorMessage}});
        // An outage passes after one failure: `failingLater` becomes `failingNext` at the first
        // success, the second sync fails, and the third works. Refused credentials stay refused
        // until another fate is set.
        setFate(workspace, fate === 'unauthorized' ? fate : 'working');
        return;
    }
    // Failed attempts leave an entry without `successfulDate`, so the suggested settings come with
    // the first success, not with the first try. Later syncs don't write them again.
    if (!workspace.policy.connections?.[name]?.lastSync?.successfulDate) {
        const exporter = loginOf(workspace.service.world, workspace.accountID);
        write(newConnection(name, exporter));
        workspace.update({exporter});
        // Whoever has started the sync may be no admin any more
        handAdminDutiesToOwner(workspace);
    }
    // The nulls matter to the daily syncs, which look at `errorDate` before `successfulDate`.
    const lastSync = {isSuccessful: true, successfulDate: now, isAuthenticationError: null, errorDate: null, errorMessage: null};
    write({lastSync, ...(name === 'netsuite' && {lastSyncDate: now})});
    setFate(workspace, fate === 'failingLater' ? 'failingNext' : fate);
    importAll(workspace, name);
    exportLeftBehind(workspace, reportsOf(workspace));
    settleWorkspace(workspace, workspace.policyID);
}

/**
 * Xero has four stages, so three timers take a sync from stage 0 to 3; the fourth finds no entry
 * 4, finishes and drops the note. With refused credentials the first timer already finishes.
 */
function advance(workspace: Workspace, sync: Sync) {
    const {connectionName} = sync;
    const next = fateOf(workspace, workspace.policyID) === 'unauthorized' ? undefined : STAGES[connectionName][sync.stage + 1];
    if (!next) {
        finish(workspace, connectionName);
    }
    workspace.change.note(`${RUNNING}${workspace.policyID}`, next ? {...sync, stage: sync.stage + 1} : null);
    announce(workspace, {connectionName, stageInProgress: next ?? CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME.JOB_DONE});
}

/** Moves running syncs from stage to stage, also after a restart, and starts the daily ones. Gives a function that ends this. */
export function startSyncRunner(service: Service, stageTime: number): () => void {
    const {world} = service;
    const timers = new Map<string, NodeJS.Timeout>();
    const syncOf = (policyID: string) => world.vault.read('service', `${RUNNING}${policyID}`) as Sync | undefined;

    /** Says whether the disk had room for it. */
    function inWorkspace(policyID: string, accountID: number, work: (workspace: Workspace) => void): boolean {
        const withoutForm = {
            authToken: '',
            fields: new Map(),
            text: () => '',
            json: () => undefined,
            list: () => [],
            file: () => undefined,
        };
        try {
            return hasRoomFor(() =>
                world.change((change: Change) => work(workspaceOf({...withoutForm, service, change, accountID}, policyID))),
            );
        } catch (error) {
            service.say(`A sync of ${policyID} has failed: ${String(error)}`);
            // True means no retry here: `schedule` repeats a step only when the disk had no room.
            return true;
        }
    }

    function schedule(policyID: string) {
        const step = () => {
            // This goes first, since both the update from `advance` and the retry below call
            // `schedule`, which sets no timer while the map still has one for this workspace.
            timers.delete(policyID);
            const sync = syncOf(policyID);
            if (sync && policyOf(world, policyID) && !inWorkspace(policyID, sync.accountID, (workspace) => advance(workspace, sync))) {
                schedule(policyID);
            }
        };
        if (syncOf(policyID) && !timers.has(policyID)) {
            timers.set(policyID, setTimeout(step, stageTime));
        }
    }

    function startDailySyncs() {
        for (const [key] of world.vault.entries('shared', POLICY)) {
            const {id = '', connections = {}, ownerAccountID = 0} = policyOf(world, key.slice(POLICY.length)) ?? {};
            for (const name of Object.values(CONST.POLICY.CONNECTIONS.NAME)) {
                const {config, lastSync} = connections[name] ?? {};
                // A failed attempt counts as well, so a broken connection is tried again after a
                // day and not every hour.
                const age = Date.now() - Date.parse(lastSync?.errorDate ?? lastSync?.successfulDate ?? '');
                // A workspace runs one sync at a time, so a second connection that is due waits
                // for a later hourly round.
                if (config?.autoSync?.enabled && age > 24 * HOUR && !syncOf(id)) {
                    inWorkspace(id, ownerAccountID, (workspace) => startSync(workspace, name));
                }
            }
        }
    }

    // The listener has to be there before the daily syncs start, as their first timers come from
    // it. Syncs noted before a restart cause no update, so they are scheduled separately below.
    world.onUpdate((_accountID, {data}) =>
        data.filter(({key}) => key.startsWith(PROGRESS)).forEach(({key}) => schedule(key.slice(PROGRESS.length))),
    );
    world.vault.entries('service', RUNNING).forEach(([key]) => schedule(key.slice(RUNNING.length)));
    startDailySyncs();
    const hourly = setInterval(startDailySyncs, HOUR);
    // The notes of running syncs stay, so the next runner goes on at the stored stage.
    return () => {
        clearInterval(hourly);
        timers.forEach((timer) => clearTimeout(timer));
    };
}
