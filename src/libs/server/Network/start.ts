import {isReady} from '@src/libs/server/ActiveClientManager';
import CONST from '@src/constants/CONST';
import * as MainQueue from './MainQueue';
import {flush, registerServerUpdates} from './SequentialQueue';
import type {ServerUpdates} from './SequentialQueue';

/** Begins to send, once the window is registered: only one of them sends the writes. */
export async function startQueues(updates: ServerUpdates) {
    registerServerUpdates(updates);
    await isReady();
    flush();
    const timer = setInterval(MainQueue.process, CONST.NETWORK.PROCESS_REQUEST_DELAY_MS);
    if (typeof timer === 'object') {
        timer.unref();
    }
}
