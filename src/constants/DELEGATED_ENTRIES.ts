import CONST from './CONST';

const {TYPE} = CONST.REPORT.ACTIONS;

/** The kinds of entries that name the delegate when somebody has written them in another's account. */
export const DELEGATED_ENTRIES: ReadonlySet<unknown> = new Set([
    TYPE.ADD_COMMENT,
    TYPE.IOU,
    TYPE.REIMBURSEMENT_QUEUED,
    TYPE.SUBMITTED,
    TYPE.FORWARDED,
    TYPE.APPROVED,
    TYPE.UNAPPROVED,
    TYPE.MODIFIED_EXPENSE,
    TYPE.TASK_EDITED,
    TYPE.TASK_COMPLETED,
    TYPE.TASK_REOPENED,
    TYPE.TASK_CANCELLED,
]);
