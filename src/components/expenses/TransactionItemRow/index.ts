export {AmountCell, DateCell, MerchantOrDescriptionCell, UserInfoCell, UserInfoCellsWithArrow} from './cells';
export {getFixedWidths, getResultColumns} from './columns';
export type {ResultTable} from './columns';
export {ResultTableHeader} from './ResultTableHeader';
export {TransactionItemRow, useExpenseItem} from './TransactionItemRow';
export {toRowLabel, useExpenseLabel} from './useExpenseLabel';
export type {RowLabel} from './useExpenseLabel';
export {useShownDay} from './useShownDay';
