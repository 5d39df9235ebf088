/** The cards that stand for money in a chat. */
export {ExpensePreviewCard} from './ExpensePreviewCard';
export {ExpenseReportPreviewCard} from './ExpenseReportPreviewCard';
export {SlipLine} from './Slip';
