/** Bills that the user has paid and shares with others. */
export {completeSplitBill} from './completeSplitBill';
export {splitBill, splitBillAndOpenReport, startSplitBill} from './splitBill';
