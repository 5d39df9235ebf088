import CONST from '@src/constants/CONST';
import {withdrawDone} from '@src/libs/platform/announce';
import {addMiddleware} from '@src/libs/server/Network/pipeline';

/** Confirms nothing aloud that the service has refused meanwhile. */
export function followRefusals() {
    addMiddleware(async (response, _request, isFromSequentialQueue) => {
        const answer = await response;
        if (isFromSequentialQueue && answer && answer.jsonCode !== CONST.JSON_CODE.SUCCESS) {
            withdrawDone();
        }
        return answer;
    });
}
