import {vi} from 'vitest';
import {fakePusher} from '../../../../tests/fakePusher';

/** One lock manager for all windows, as the platform has it. */
export function createLocks() {
    const queues = new Map<string, Promise<unknown>>();
    const held = new Set<string>();
    return {
        request: (name: string, ...rest: [unknown, unknown?]) => {
            const step = rest.at(-1) as (lock: object | null) => unknown;
            const isImpatient = !!(rest[0] as {ifAvailable?: boolean}).ifAvailable;
            if (isImpatient && held.has(name)) {
                return Promise.resolve(step(null));
            }
            const run = async () => {
                held.add(name);
                try {
                    return await step({name});
                } finally {
                    held.delete(name);
                }
            };
            const result = (queues.get(name) ?? Promise.resolve()).then(run);
            queues.set(
                name,
                result.catch(() => undefined),
            );
            return result;
        },
        query: () => Promise.resolve({held: [...held].map((name) => ({name})), pending: []}),
    };
}

/**
 * The client without pages, in a window of its own: it shares the disk and the locks with the others, and nothing else. `loadMore` gives
 * what else a test needs of the same window.
 */
export async function openWindow<More extends object>(name: string, loadMore: () => Promise<More>) {
    vi.resetModules();
    const hear = fakePusher(name);
    const {default: Lodex} = await import('@lodex');
    const API = await import('@src/libs/server/API');
    const {startRoad} = await import('@src/libs/server/API/start');
    const ActiveClientManager = await import('@src/libs/server/ActiveClientManager');
    const PersistedRequests = await import('@src/libs/server/Network/PersistedRequests');
    const SequentialQueue = await import('@src/libs/server/Network/SequentialQueue');
    const {subscribeToUserEvents} = await import('@src/libs/server/Pusher/userEvents');
    const {fetchPendingUpdates} = await import('@src/libs/server/ServerUpdates');
    const {readableStore} = await import('../../../../tests/readableStore');
    const more = await loadMore();
    Lodex.init(readableStore);
    startRoad();
    await ActiveClientManager.isReady();
    return {
        name,
        Lodex,
        API,
        lead: ActiveClientManager.init,
        isLeader: ActiveClientManager.isClientTheLeader,
        PersistedRequests,
        waitForIdle: SequentialQueue.waitForIdle,
        subscribeToUserEvents,
        fetchPendingUpdates,
        ...more,
        /** Takes what the service pushes to an account, also when the window has left that. */
        hear,
    };
}
