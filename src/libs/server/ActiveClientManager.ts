import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import {getClientParts} from '@src/libs/server/clientParts';

/**
 * One window of the client leads: it sends the writes and applies what the service pushes. The window that registered last is the leader.
 * Each window holds a lock of its own for as long as it lives; the others wait for the leader's, and so learn at once when it is gone,
 * however it went.
 */

const MAX_CLIENTS = 19;

const clientID = Str.guid();
let activeClients: readonly string[] = [];
const watchedClients = new Set<string>();
let wasLeaderAtUnload = false;
let resolveReady = () => {};
const ready = new Promise<void>((resolve) => {
    resolveReady = resolve;
});

function lockOf(client: string) {
    return `client:${client}`;
}

function change(edit: (clients: readonly string[]) => readonly string[]): Promise<void> {
    return Lodex.modify(LODEXKEYS.ACTIVE_CLIENTS, (stored) => [...edit(stored ?? [])].slice(-MAX_CLIENTS));
}

export function setActiveClients(clients: readonly string[]): Promise<void> {
    return Lodex.set(LODEXKEYS.ACTIVE_CLIENTS, [...clients]);
}

function getLocks(): LockManager | undefined {
    return globalThis.navigator?.locks;
}

/** Resolves when this window holds its own lock; it gives it up only by ending. */
function holdOwnLock(): Promise<void> {
    const locks = getLocks();
    if (!locks) {
        return Promise.resolve();
    }
    return new Promise((resolve) => {
        void locks.request(lockOf(clientID), {ifAvailable: true}, (lock) => {
            resolve();
            // Without a lock this window holds it already.
            return lock ? new Promise<void>(() => {}) : undefined;
        });
    });
}

function watchLeader() {
    const leader = activeClients.at(-1);
    const locks = getLocks();
    if (!leader || !locks || leader === clientID || watchedClients.has(leader)) {
        return;
    }
    watchedClients.add(leader);
    locks
        .request(lockOf(leader), async () => {
            Log.info('[ActiveClientManager] The leader is gone', false, {leader});
            watchedClients.delete(leader);
            await change((clients) => clients.filter((client) => client !== leader));
        })
        .catch((error: unknown) => Log.hmmm('[ActiveClientManager] The leader could not be watched', {error}));
}

Lodex.connectWithoutView({
    key: LODEXKEYS.ACTIVE_CLIENTS,
    callback: (clients) => {
        if (!clients) {
            return;
        }
        activeClients = clients.slice(-MAX_CLIENTS);
        if (clients.length > MAX_CLIENTS) {
            void setActiveClients(activeClients);
        }
        if (activeClients.includes(clientID)) {
            watchLeader();
        }
    },
});

/** Takes this window off the list. Until it has gone it goes on as the leader that it was. */
export function cleanUpClientId(): Promise<void> {
    wasLeaderAtUnload = isClientTheLeader();
    return change((clients) => clients.filter((client) => client !== clientID));
}

function leave() {
    if (!getClientParts().isHandingOver()) {
        void cleanUpClientId();
    }
}

/** Registers this window, or moves it to the end of the list, which makes it the leader. */
export async function init() {
    window.removeEventListener('pagehide', leave);
    window.addEventListener('pagehide', leave);
    await holdOwnLock();
    await change((clients) => [...clients.filter((client) => client !== clientID), clientID]);
    resolveReady();
}

/** Resolves once this window is registered. */
export function isReady(): Promise<void> {
    return ready;
}

export function isClientTheLeader(): boolean {
    return wasLeaderAtUnload || activeClients.at(-1) === clientID;
}

/** Whether other windows may be open, as far as is known at once. One that has crashed may still count. */
export function hasOtherWindows(): boolean {
    return activeClients.length > 1;
}

/** Whether no other window of the client is open. */
export async function isOnlyWindow(): Promise<boolean> {
    const {held = []} = (await getLocks()?.query()) ?? {};
    return held.every(({name}) => !name?.startsWith(lockOf('')) || name === lockOf(clientID));
}
