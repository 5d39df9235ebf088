import {isReady} from '@src/libs/server/ActiveClientManager';
import CONST from '@src/constants/CONST';
import * as MainQueue from './MainQueue';
import {flush} from './SequentialQueue';

/**
 * Begins to send. A window first waits until it is registered, since only one of them sends the writes; a process without pages has
 * none to register and sends its log lines at once.
 */
export async function startQueues({isWindow = true} = {}) {
    if (isWindow) {
        await isReady();
        flush();
    }
    const timer = setInterval(MainQueue.process, CONST.NETWORK.PROCESS_REQUEST_DELAY_MS);
    if (typeof timer === 'object') {
        timer.unref();
    }
}
