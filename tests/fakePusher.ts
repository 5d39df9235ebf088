import {vi} from 'vitest';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';

type Listener = (data: unknown) => void;

/** Gives the next client with modules of its own a connection on which only the test speaks: by the function that comes back. */
export function fakePusher(socketID: string) {
    const listeners = new Map<string, Listener>();
    vi.doMock('@src/libs/server/Pusher', () => ({
        getPusherSocketID: () => socketID,
        isStarted: () => true,
        joinRefusedChannels: () => {},
        reconnect: () => {},
        unsubscribe: () => {},
        subscribe: (channel: string, event: string, onEvent: Listener) => {
            listeners.set(`${channel} ${event}`, onEvent);
            return Promise.resolve();
        },
    }));
    return (record: unknown, accountID: number) =>
        listeners.get(`${CONST.PUSHER.PRIVATE_USER_CHANNEL_PREFIX}${accountID}${CONFIG.PUSHER.SUFFIX} multipleEvents`)?.(record);
}
