import CONST from '@src/constants/CONST';
import type {OfflineFeedback} from '@src/types/lodex/OfflineFeedback';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

/** Whether the service has refused to create an entry, which then can only be put away. */
export const wasNeverCreated = ({pendingAction, errors}: OfflineFeedback): boolean =>
    pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD && !isEmptyObject(errors);

/** What the pane of an entry shows of changes to the entry as a whole. */
export const getEntryFeedback = (entry: OfflineFeedback | undefined, onClose: () => void) => ({
    errors: entry?.errors,
    wasNeverCreated: !!entry && wasNeverCreated(entry),
    onClose,
});
