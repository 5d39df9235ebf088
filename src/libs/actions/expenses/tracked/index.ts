/** Expenses that the user notes for themselves, and what becomes of them. */
export {convertBulkTrackedExpensesToIOU} from './convertBulkTrackedExpensesToIOU';
export {getTrackExpenseActionableWhisper} from './getDeleteTrackExpenseInformation';
export {trackExpense} from './trackExpense';
