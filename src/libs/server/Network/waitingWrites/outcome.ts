import {partition} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import {withoutNeedlessErrors, withoutNeedlessFallbacks} from './fallbacks';
import {isDraft, withoutReckoned} from './marks';
import {returnTexts} from './returnTexts';

/** What a refusal puts into the store; what the write has shown goes by itself. */
function getRefusal(request: Request, replied: readonly LodexUpdate[] = []): LodexUpdate[] {
    // A draft that the write itself has changed is no text that comes back.
    const changed = new Set(request.shown?.map(({key}) => key));
    const [drafts, others] = partition(request.failureData ?? [], ({key}) => isDraft(key) && !changed.has(key));
    return withoutNeedlessErrors([...others, ...returnTexts(drafts, request)], replied);
}

/** What the answer to a request makes of its lists, when it takes the records under the keys in `gone` away. Without an answer it counts as refused. */
export function getOutcome(
    request: Request,
    answer?: Response,
    gone: readonly string[] = [],
): {accepted: LodexUpdate[]; followUp: LodexUpdate[]} {
    const isAccepted = answer?.jsonCode === CONST.JSON_CODE.SUCCESS;
    const own = isAccepted
        ? withoutNeedlessFallbacks(request.successData ?? [], answer.lodexData, gone)
        : getRefusal(request, answer?.lodexData);
    return {
        // From now on it is so, unless the service says something else.
        accepted: isAccepted ? withoutReckoned(request.shown) : [],
        followUp: [...own, ...(request.finallyData ?? []), ...(answer?.corrections ?? [])],
    };
}
