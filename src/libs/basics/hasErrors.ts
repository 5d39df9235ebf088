import type {OfflineFeedback} from '@src/types/lodex/OfflineFeedback';

type Marked = Pick<OfflineFeedback, 'errors' | 'errorFields'> | null | undefined;

const hasEntries = (errors: object | null | undefined) => Object.keys(errors ?? {}).length > 0;

/** Whether a record, or one of its fields, carries an error. */
export const hasErrors = (record: Marked): boolean =>
    hasEntries(record?.errors) || Object.values(record?.errorFields ?? {}).some(hasEntries);

/** Whether the service has refused to create a record, which then can only be put away, or created anew. */
export const wasNeverCreated = (record: {errors?: object | null; pendingAction?: OfflineFeedback['pendingAction']}): boolean =>
    record.pendingAction === 'add' && hasEntries(record.errors);

export const anyHasErrors = (records: Readonly<Record<string, Marked>> | null | undefined): boolean =>
    Object.values(records ?? {}).some(hasErrors);
