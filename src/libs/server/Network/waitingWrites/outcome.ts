import {partition} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import {getAll, rewrite} from '../PersistedRequests';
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

/** What the answer to a request makes of its lists. Without an answer it counts as refused. */
export function getOutcome(request: Request, answer?: Response): {accepted: LodexUpdate[]; followUp: LodexUpdate[]} {
    const isAccepted = answer?.jsonCode === CONST.JSON_CODE.SUCCESS;
    const own = isAccepted ? withoutNeedlessFallbacks(request.successData ?? [], answer.lodexData) : getRefusal(request, answer?.lodexData);
    return {
        // From now on it is so, unless the service says something else.
        accepted: isAccepted ? withoutReckoned(request.shown) : [],
        followUp: [...own, ...(request.finallyData ?? []), ...(answer?.corrections ?? [])],
    };
}

const getExpenseKeys = ({shown = []}: Request) => shown.flatMap(({key}) => (key.startsWith(LODEXKEYS.DARUZUZION.TRANSACTION) ? key : []));

/**
 * A change that waits behind a refused one of the same expense has reckoned with it: an amount that was changed after a refused move stands
 * in the total of the wrong report. Until it is answered the reports show the totals that the service has.
 */
export function forgetReckoned(refused: Request) {
    const keys = new Set(getExpenseKeys(refused));
    const isAffected = (other: Request) => other.writeID !== refused.writeID && getExpenseKeys(other).some((key) => keys.has(key));
    if (getAll().some(isAffected)) {
        void rewrite((other) => (isAffected(other) ? {...other, shown: withoutReckoned(other.shown)} : other));
    }
}
