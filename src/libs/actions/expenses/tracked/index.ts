/** Expenses that the user notes for themselves, and what becomes of them. */
export {convertBulkTrackedExpensesToIOU} from './convertBulkTrackedExpensesToIOU';
export {getDeleteTrackExpenseInformation, getTrackExpenseActionableWhisper} from './getDeleteTrackExpenseInformation';
export {trackExpense} from './trackExpense';
export type {TrackExpenseParams} from './trackExpense';
