export {receiptPages} from './receiptScreens';
export {expenseFlowPages} from './flow/screens';
