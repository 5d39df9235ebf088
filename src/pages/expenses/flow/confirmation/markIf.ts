import type {Ref} from 'react';
import CONST from '@src/constants/CONST';

/** What a row of the confirmation gets whose value keeps the expense from being made. */
export const markIf = (isFaulty: boolean, ref: Ref<HTMLDivElement>) =>
    isFaulty && {brickRoadIndicator: CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR, ref};
