export {MoneyReportHeader} from './MoneyReportHeader';
export {MoneyRequestHeader} from './MoneyRequestHeader';
