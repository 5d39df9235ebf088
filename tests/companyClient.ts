/*
 * Starts a complete extra client inside the running test process and signs it in to a service that
 * is already up. The modules are imported afresh, then store, API and connection are started, and
 * only then does the person sign in and load the app. After that, updates from the service's world
 * are handed straight to the fake connection, while `isOffline` decides whether they get through.
 * The returned object lets a test wait, go offline and compare the client with a fresh start.
 */
import {IDBFactory} from 'fake-indexeddb';
import {vi} from 'vitest';
import {mergeChanges} from '@lodex/merge';
import {joinIntoBatch, valueOf} from '@lodex/updateBatch';
import type {RunningService} from '../service';
import {TestClient} from '../service/TestClient';
import {fakePusher} from './fakePusher';
import {followAnswers} from './followAnswers';
import {WITHOUT_SCREENS} from './withoutScreens';

/**
 * Opens the client of one more person in this process, with modules, a store and a connection of its own. The page and its `fetch` are
 * those of `startTestService`. `loadMore` gives what else a test needs of the same client.
 */
export async function openClientOf<More extends object>(service: RunningService, login: string, loadMore: () => Promise<More>) {
    // Must come before the imports below: they would otherwise return the instances, and the
    // state, of a client opened earlier.
    vi.resetModules();
    vi.stubGlobal('indexedDB', new IDBFactory());
    // `vi.doMock` affects only later imports, so this stands before them. The login doubles as
    // socket ID, which the check of `exceptSocketID` below relies on.
    const tell = fakePusher(login);
    const {default: Lodex} = await import('@lodex');
    const {default: Navigation} = await import('@src/libs/Navigation/Navigation');
    const {addMiddleware} = await import('@src/libs/server/Network/pipeline');
    const {isReady} = await import('@src/libs/server/ActiveClientManager');
    const {IntlStore} = await import('@src/languages/IntlStore');
    const {openApp} = await import('@src/libs/actions/platform/App');
    const {setIsOffline} = await import('@src/libs/server/Network/networkState');
    const {startAPI} = await import('@src/libs/server/API/start');
    const {startReportChat} = await import('@src/libs/actions/reports/ReportChatActions/start');
    const {startSession} = await import('@src/libs/actions/people/startSession');
    const {subscribeToUserEvents} = await import('@src/libs/server/Pusher/userEvents');
    const {waitForIdle} = await import('@src/libs/server/Network/SequentialQueue');
    const {fetchPendingUpdates} = await import('@src/libs/server/ServerUpdates');
    const {dismissRefusedRecords} = await import('./dismissRefusedRecords');
    const {readableStore} = await import('./readableStore');
    // Runs while this client's modules are still the current ones, so what it imports dynamically
    // shares their state.
    const more = await loadMore();
    vi.spyOn(Navigation, 'navigate').mockReturnValue();
    vi.spyOn(Navigation, 'setNavigationActionToMicrotaskQueue').mockReturnValue();

    Lodex.init(readableStore);
    startReportChat();
    startAPI({...startSession(), ...WITHOUT_SCREENS});
    // Added before `openApp`, so that `untilIdle` can wait for its request too.
    const unanswered = followAnswers(addMiddleware);
    await isReady();
    const {authToken} = await TestClient.signIn(service, login);
    const accountID = service.service.accounts.find(login) ?? 0;
    await Lodex.set('session', {authToken, accountID, email: login});
    await IntlStore.load('en');
    subscribeToUserEvents();
    await openApp();

    let isOffline = false;
    // Passes on what others cause, not what this client's own socket sent. An update 8 names 7 as
    // its predecessor. Updates that arrive offline are dropped here, not kept.
    service.world.onUpdate((receiverID, {lastUpdateID, data}, exceptSocketID) => {
        if (receiverID === accountID && exceptSocketID !== login && !isOffline) {
            const updates = [{eventType: 'lodexApiUpdate', data}];
            tell({lastUpdateID, previousUpdateID: lastUpdateID - 1, updates}, accountID);
        }
    });
    const untilIdle = async () => {
        do {
            await new Promise(setImmediate);
            await waitForIdle();
            // Waits only for requests known at this moment; the loop catches those added
            // meanwhile.
            await Promise.all(unanswered);
            await new Promise(setImmediate);
        } while (unanswered.size > 0);
    };
    // A missing ID becomes NaN, which compares as false, so the client counts as not up to date. A
    // closed account has nothing more to wait for.
    const knowsAll = () =>
        service.world.isClosed(accountID) ||
        Number(Lodex.getCached('LodexUpdatesLastUpdateIDAppliedToClient')) >= service.world.vault.lastUpdateID(accountID);
    /** Also until the client has taken in what others have changed: what it then asks for and does would else rightly be refused. */
    const untilAnswered = async () => {
        do {
            // Offline, no updates are passed on, so waiting for them could go on forever.
            await untilIdle();
        } while (!isOffline && !knowsAll());
    };
    return {
        /** As the person is known now. */
        get login() {
            return Lodex.getCached('session')?.email ?? login;
        },
        accountID,
        Lodex,
        untilAnswered,
        dismissRefusedRecords,
        ...more,
        goOffline: () => {
            isOffline = true;
            return setIsOffline(true);
        },
        comeBack: async () => {
            // Opens the way for new updates first, lets the queue finish, then fetches what was
            // dropped while offline.
            isOffline = false;
            await setIsOffline(false);
            await untilIdle();
            await fetchPendingUpdates();
        },
        /** What the person would get on a new device. */
        readFreshStart: async () => {
            const {lodexData} = await new TestClient(service).send('OpenApp', {authToken});
            const {familySets, keys} = joinIntoBatch(lodexData, () => {});
            const updated = [...keys].map(([key, update]): [string, unknown] => [
                key,
                update.isSet ? valueOf(update) : mergeChanges(update.changes).result,
            ]);
            // Later entries win: an update of a single key replaces the member of the same name
            // from a family set.
            return new Map([...familySets.flatMap(([, members]) => Object.entries(members)), ...updated]);
        },
    };
}
