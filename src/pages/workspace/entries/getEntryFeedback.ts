import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import type {OfflineFeedback} from '@src/types/lodex/OfflineFeedback';

/** What the pane of an entry shows of changes to the entry as a whole. */
export const getEntryFeedback = (entry: OfflineFeedback | undefined, onClose: () => void) => ({
    errors: entry?.errors,
    wasNeverCreated: !!entry && wasNeverCreated(entry),
    onClose,
});
