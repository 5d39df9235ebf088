export {MoneyRequestReportTableHeader} from './MoneyRequestReportTableHeader';
export {MoneyRequestReportTotalSpend} from './MoneyRequestReportTotalSpend';
export {MoneyRequestViewReportFields} from './MoneyRequestViewReportFields';
export {ReportExpenseRow} from './ReportExpenseRow';
export {SelectedExpensesMenu} from './SelectedExpensesMenu';
export {useReportTable} from './useReportTable';
