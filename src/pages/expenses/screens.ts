export {receiptPages} from './receiptScreens';
