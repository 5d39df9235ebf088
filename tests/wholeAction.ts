import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reconnectApp} from '@src/libs/actions/platform/App';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {getAll} from '@src/libs/server/Network/PersistedRequests';
import {expectSturdy} from './expectSturdy';
import {getService, loginOf, switchPerson, untilAnswered, untilShown} from './signedInClient';
import {changedPaths, leavesOf, putStoreBack, readFreshStart, readStore} from './storeLeaves';
import type {Leaves, Records} from './storeLeaves';

export interface WholeAction {
    name: string;
    /** Who acts: a name of the seed ("zofia") or a login. Ilse unless it is said. */
    as?: string;
    /** Brings about what the action needs. It begins as the row's person and may `switchPerson`; its writes are waited for. */
    prepare?: () => unknown;
    /** Calls the action. It runs twice from the same store: once to be refused, once offline and then accepted. */
    run: () => unknown;
    /** Asserts what the user sees. It is called offline, and again once the service has accepted. */
    shows?: () => unknown;
    /** Asserts what only the service's answer brings. */
    accepted?: () => unknown;
    /** Puts the error away as a user would. Without it the errors, and new records that carry one, are left out of the comparison. */
    dismiss?: () => unknown;
    /** A refusal puts the old values back and shows no error. */
    isSilent?: boolean;
    /** Paths such as `report_1/lastReadTime` that are not compared, by a part of them or by a pattern: what only this device keeps. */
    ignore?: ReadonlyArray<string | RegExp>;
}

const ERROR = /\/(errors|errorFields)\/.*/;
const PENDING = /\/(pendingAction$|pendingFields\/)/;
/** Drafts, forms, and what a page knows of its loading. */
const OF_THIS_DEVICE = /^[^/]*(draft|form(?![a-z])|metadata|isLoading|hasLoaded|snapshot_|Pages_)|\/isLoading\w*$/i;
/** What the client adds to an entry that it draws before the service has it. */
const OF_AN_EARLY_ENTRY = /^reportActions_[^/]+\/[^/]+\/(isOptimisticAction|shouldShow|automatic|avatar|person\/.*)$/;

const readLeaves = async () => leavesOf(await readStore());

function differences(paths: readonly string[], shown: Leaves, wanted: Leaves, {ignore = []}: WholeAction): string[] {
    const isIgnored = (path: string) =>
        [OF_THIS_DEVICE, ...ignore].some((part) => (typeof part === 'string' ? path.includes(part) : part.test(path)));
    return [...new Set(paths)]
        .filter((path) => shown.get(path) !== wanted.get(path) && !isIgnored(path))
        .map((path) => `${path} is ${JSON.stringify(shown.get(path))}, not ${JSON.stringify(wanted.get(path))}`);
}

async function becomePerson({as = 'ilse'}: WholeAction) {
    if (Lodex.getCached(LODEXKEYS.SESSION)?.email !== loginOf(as)) {
        await switchPerson(as);
    }
}

async function prepare(action: WholeAction) {
    await setIsOffline(false);
    await becomePerson(action);
    await action.prepare?.();
    await untilAnswered();
    await becomePerson(action);
    // No realtime connection brings what others have done meanwhile.
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    await untilAnswered();
}

async function expectRefused(action: WholeAction, records: Records) {
    const before = leavesOf(records);
    const stopRefusing = getService().faults.fail({jsonCode: 403, message: '403 Refused by the test'});
    try {
        await action.run();
        await untilAnswered();
    } finally {
        stopRefusing();
    }
    const refused = await readLeaves();
    const errors = changedPaths(before, refused).filter((path) => ERROR.test(path) && refused.has(path));
    expect(errors.length > 0, `Refused: ${action.isSilent ? `no error shows, but ${errors.join()}` : 'an error shows'}`).toBe(
        !action.isSilent,
    );

    await action.dismiss?.();
    await untilShown();
    const after = await readLeaves();
    const oldPaths = [...before.keys()];
    const newRecords = errors.map((path) => path.replace(ERROR, '/')).filter((record) => !oldPaths.some((old) => old.startsWith(record)));
    const goesWithError = (path: string) => ERROR.test(path) || newRecords.some((record) => path.startsWith(record));
    const changed = changedPaths(before, after).filter((path) => !!action.dismiss || !goesWithError(path));
    expect(differences(changed, after, before, action), 'Refused: the store is as before').toEqual([]);
}

async function expectShownOfflineAndSentOnce(action: WholeAction, before: Leaves) {
    const {journal} = getService();
    await setIsOffline(true);
    await action.run();
    await untilShown();
    expect(changedPaths(before, await readLeaves()), 'Offline: something shows at once').not.toEqual([]);
    await action.shows?.();
    const waiting = getAll().map(({command}) => command);
    expect(waiting, 'Offline: a write waits').not.toEqual([]);
    getAll().forEach((request) => expectSturdy(getService(), request, Lodex.getCached(LODEXKEYS.SESSION)?.authToken));

    const earlier = new Set(journal.entries);
    await setIsOffline(false);
    await untilAnswered();
    const sent = journal.entries.filter((entry) => !earlier.has(entry) && waiting.includes(entry.command));
    expect(
        sent.map(({command, jsonCode, isHandled}) => `${command}: ${isHandled ? jsonCode : 'no handler'}`),
        'Online again: each write leaves once and is accepted',
    ).toEqual(waiting.map((command) => `${command}: 200`));
}

async function expectAccepted(action: WholeAction, before: Leaves, freshBefore: Leaves) {
    const records = await readStore();
    const shown = leavesOf(records);
    const changed = changedPaths(before, shown);
    const isLeftOver = (path: string) => !!shown.get(path) && (PENDING.test(path) || ERROR.test(path) || path.endsWith('/isLoading'));
    const fresh = leavesOf(await readFreshStart(records.keys()));
    expect(
        changed.filter((path) => isLeftOver(path) && !fresh.has(path)),
        'Accepted: no mark or error is left',
    ).toEqual([]);
    // An empty text or a switch that is off says the same as nothing.
    const isSaid = (path: string) =>
        [shown, fresh].some((leaves) => leaves.has(path) && leaves.get(path) !== '' && leaves.get(path) !== false);
    const paths = [...changed, ...changedPaths(freshBefore, fresh)].filter((path) => isSaid(path) && !OF_AN_EARLY_ENTRY.test(path));
    expect(differences(paths, shown, fresh, action), 'Accepted: the store equals what the next start gives').toEqual([]);
    await action.shows?.();
    await action.accepted?.();
}

/** One action, checked as `testWholeActions` does. */
export async function expectWholeAction(action: WholeAction) {
    await prepare(action);
    const records = await readStore();
    const before = leavesOf(records);
    const freshBefore = leavesOf(await readFreshStart(records.keys()));
    await expectRefused(action, records);
    await putStoreBack(records);
    await expectShownOfflineAndSentOnce(action, before);
    await expectAccepted(action, before, freshBefore);
}

/**
 * Makes one test of each row. Refused, the store is as before, with an error. Offline, the action shows at once and leaves later, once.
 * Accepted, no mark is left and the store equals what a fresh "OpenApp" gives. Rows run in order, and what one has changed stays.
 *
 *     // @vitest-environment node
 *     beforeAll(async () => (await startSignedInClient()).stop);
 *     testWholeActions([
 *         {
 *             name: 'renaming a workspace',
 *             run: () => updateGeneralSettings(HARBOR, 'Pine', 'USD'),
 *             shows: () => expect(getPolicy(HARBOR)?.name).toBe('Pine'),
 *             dismiss: () => dismissError(`policy_${HARBOR}`, {fields: ['name']}),
 *         },
 *         {name: 'leaving it', as: 'zofia', run: () => leaveWorkspace(HARBOR)},
 *     ]);
 */
export function testWholeActions(actions: readonly WholeAction[]) {
    for (const action of actions) {
        test(`${action.name} is whole`, () => expectWholeAction(action));
    }
}
