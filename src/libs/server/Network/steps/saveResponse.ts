import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import CONST from '@src/constants/CONST';
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@src/constants/commands';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import {withoutNeedlessErrors, withoutNeedlessFallbacks} from '../waitingWrites/fallbacks';
import {getFailureData, handOnOldValues} from '../waitingWrites/handOnOldValues';
import {withoutRemoved} from '../waitingWrites/marks';
import {getCurrentAccountID} from '../NetworkStore';
import {applyReply, gatherNews, rereadMarkedRecords} from '../waitingWrites/pendingChanges';
import {getLatest} from '../PersistedRequests';
import type {Middleware} from '../pipeline';
import {renewOldValues} from '../waitingWrites/renewOldValues';

/** Applies the numbered changes of a reply, together with the lists of its request, when their turn has come. */
export type ApplyNumberedReply = (request: Request, response: Response, ownUpdates: readonly LodexUpdate[]) => Promise<void>;

function spareRemoved(update: LodexUpdate, {lodexData = []}: Response): LodexUpdate {
    const isMerge = ({lodexMethod, key}: LodexUpdate) => lodexMethod === LODEX_METHOD.MERGE && key === update.key;
    if (!isMerge(update)) {
        return update;
    }
    return {
        ...update,
        value: lodexData.filter(isMerge).reduce<unknown>((change, {value}) => withoutRemoved(change, value), update.value),
    };
}

/** Writes a reply's changes and the outcome of its request to the store. */
export function createSaveResponse(applyNumberedReply: ApplyNumberedReply): Middleware {
    const save = async (
        response: Promise<Response | undefined>,
        request: Request,
        isFromSequentialQueue: boolean,
        news: ReadonlyArray<readonly LodexUpdate[]>,
    ) => {
        const accountID = getCurrentAccountID();
        const answer = await response;
        await rereadMarkedRecords(request);
        const isOfAnotherAccount = accountID !== undefined && getCurrentAccountID() !== accountID;
        if (!answer || isOfAnotherAccount || request.command === SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_LODEX_MESSAGES) {
            return answer;
        }
        if (isFromSequentialQueue && answer.jsonCode === CONST.JSON_CODE.UPDATE_REQUIRED) {
            // Not refused: the queue keeps the write for the next version.
            return answer;
        }
        const isSuccess = answer.jsonCode === CONST.JSON_CODE.SUCCESS;
        const latest = getLatest(request);
        const ownUpdates = [
            isSuccess
                ? withoutNeedlessFallbacks(request.successData ?? [], answer.lodexData).map((update) => spareRemoved(update, answer))
                : withoutNeedlessErrors(getFailureData(latest), answer.lodexData),
            request.finallyData,
            answer.corrections,
        ].flatMap((list) => list ?? []);
        if (answer.lastUpdateID || answer.isRepeated) {
            await applyNumberedReply(request, answer, ownUpdates);
        } else {
            await applyReply(answer.lodexData ?? [], news, ownUpdates, request.writeID);
        }
        if (!isSuccess) {
            await handOnOldValues(latest);
        }
        renewOldValues(answer.corrections, request.writeID);
        return answer;
    };
    return (response, request, isFromSequentialQueue) => {
        const [news, endNews] = gatherNews();
        return save(response, request, isFromSequentialQueue, news).finally(endNews);
    };
}
