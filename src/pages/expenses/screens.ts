export {receiptPages} from './receiptScreens';
export {expenseFlowPages} from './flow/screens';
export {reworkPages} from './reworkScreens';
export {decisionPages} from './decisions/screens';
