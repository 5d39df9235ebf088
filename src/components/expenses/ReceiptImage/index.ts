export {EReceipt} from './EReceipt';
export {ReceiptImage} from './ReceiptImage';
export type {ReceiptImageProps} from './ReceiptImage';
