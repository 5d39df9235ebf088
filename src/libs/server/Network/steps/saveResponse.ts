import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {hasOtherWindows} from '@src/libs/server/ActiveClientManager';
import {gatherNews, noteAccount} from '@src/libs/server/ServerUpdates/applyNews';
import {takeAnswer} from '@src/libs/server/ServerUpdates';
import type {Middleware} from '../pipeline';

/** Hands an answer on to the store, with the outcome of its request. */
export const saveResponse: Middleware = async (response, request, isFromSequentialQueue) => {
    const [since, endNews] = gatherNews();
    const isForAnother = noteAccount(request);
    // The account itself was the first update
    const askedAt = Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT) ?? 1;
    const hadOtherWindows = hasOtherWindows();
    try {
        const answer = await response;
        // An older version is not refused: the queue keeps the write for the next one.
        const isKept = isFromSequentialQueue && answer?.jsonCode === CONST.JSON_CODE.UPDATE_REQUIRED;
        if (answer && !isKept && request.command !== SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_LODEX_MESSAGES) {
            await takeAnswer(request, answer, {since, askedAt, hadOtherWindows, isForAnother});
        }
        return answer;
    } finally {
        endNews();
    }
};
