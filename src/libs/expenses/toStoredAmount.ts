import {isExpenseReport, isInvoiceReport} from '@src/libs/reports/ReportUtils/kinds';
import type {Report} from '@src/types/lodex/reports/Report';

/** An amount as people see it, with the sign that it is stored with on a report: expense reports and invoices hold it negative. */
export function toStoredAmount(amount: number, report: Report | undefined): number {
    return isExpenseReport(report) || isInvoiceReport(report) ? 0 - amount : amount;
}
