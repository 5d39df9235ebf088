import {getSettingMarks} from '@src/libs/basics/getSettingMarks';
import type {OfflineFeedback} from '@src/types/lodex/OfflineFeedback';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

/** What the row of an entry shows of changes to the entry and to any of its fields. */
export function getRowMarks(entry: OfflineFeedback) {
    const fields = getSettingMarks(entry, ...Object.keys({...entry.pendingFields, ...entry.errorFields}));
    return {pendingAction: entry.pendingAction ?? fields.pendingAction, errors: isEmptyObject(entry.errors) ? fields.errors : entry.errors};
}
