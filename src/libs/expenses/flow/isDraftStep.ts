import CONST from '@src/constants/CONST';

/** Whether a step screen works on a draft. Only an edit works on the saved expense, unless it edits one part of a split. */
export function isDraftStep(action: string | undefined, iouType?: string): boolean {
    return action !== CONST.IOU.ACTION.EDIT || iouType === CONST.IOU.TYPE.SPLIT_EXPENSE;
}
