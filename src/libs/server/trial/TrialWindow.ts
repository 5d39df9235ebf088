import {vi} from 'vitest';
import {fakePusher} from '../../../../tests/fakePusher';
import {Frame} from './Frame';

/**
 * The client without pages, in a window of its own: it shares the disk and the locks with the others, and nothing else. `loadMore` gives
 * what else a test needs of the same window.
 */
export function openWindow<More extends object>(name: string, loadMore: () => Promise<More>) {
    const frame = new Frame();
    const open = async () => {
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
        Lodex.init(readableStore);
        const more = await loadMore();
        startRoad();
        await ActiveClientManager.isReady();
        const parts = {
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
        return Object.assign(frame.hold(parts), {name, close: (isSudden: boolean) => frame.close(isSudden)});
    };
    return frame.run(open);
}
