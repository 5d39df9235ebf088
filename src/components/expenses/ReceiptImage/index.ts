export {EReceipt} from './EReceipt';
export {ReceiptImage} from './ReceiptImage';
