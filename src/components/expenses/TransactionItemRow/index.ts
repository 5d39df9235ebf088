export {
    AmountCell,
    CategoryCell,
    ChatBubbleCell,
    DateCell,
    MerchantOrDescriptionCell,
    TagCell,
    TextWithIconCell,
    TotalCell,
    TypeCell,
    UserInfoCell,
    UserInfoCellsWithArrow,
} from './cells';
export {getFixedWidths, getResultColumns} from './columns';
export type {ResultColumn, ResultTable} from './columns';
export {ReceiptCell} from './ReceiptCell';
export {ResultTableHeader} from './ResultTableHeader';
export {TransactionItemRow} from './TransactionItemRow';
export {TransactionItemRowRBR} from './TransactionItemRowRBR';
export type {ExpenseItem} from './types';
