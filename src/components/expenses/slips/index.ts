/** The cards that stand for money in a chat. */
export {ExpensePreviewCard} from './ExpensePreviewCard';
export {ExpenseReportPreviewCard} from './ExpenseReportPreviewCard';
export {Slip, SlipLine, Tear} from './Slip';
