export {ExpenseDetailsView} from './ExpenseDetailsView';
export {IsReceiptBesideContext} from './IsReceiptBesideContext';
