import CONST from '@src/constants/CONST';
import {withdrawDone} from '@src/libs/platform/announce';
import {addMiddleware} from '@src/libs/server/Network/pipeline';

/** Confirms nothing aloud that the service has refused meanwhile, also to a window for which another one sends. */
export function followRefusals() {
    const otherWindows = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('refusals');
    otherWindows?.addEventListener('message', withdrawDone);
    addMiddleware(async (response, _request, isFromSequentialQueue) => {
        const answer = await response;
        if (isFromSequentialQueue && answer && answer.jsonCode !== CONST.JSON_CODE.SUCCESS) {
            withdrawDone();
            otherWindows?.postMessage(answer.jsonCode);
        }
        return answer;
    });
}
