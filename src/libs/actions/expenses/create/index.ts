/** Makes expenses, invoices and the reports that hold them. */
export {createInvoice} from './createInvoice';
export * from './createMeasuredExpense';
export {createNewReport} from './createNewReport';
export * from './createRequestedExpense';
export * from './getMoneyRequestInformation';
export type * from './types';
