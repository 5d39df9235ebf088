import CONST from '@src/constants/CONST';
import type {Middleware} from '../pipeline';

/** A write whose record exists already has succeeded before; only the answer was lost. What it changed is fetched with the next update. */
export const acceptDuplicates: Middleware = async (response, _request, isFromSequentialQueue) => {
    try {
        return await response;
    } catch (error) {
        if (isFromSequentialQueue && error instanceof Error && error.message === CONST.ERROR.DUPLICATE_RECORD) {
            return {jsonCode: CONST.JSON_CODE.SUCCESS, isRepeated: true};
        }
        throw error;
    }
};
