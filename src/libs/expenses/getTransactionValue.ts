/*
 * Gives an expense's amount as its report shows it, and the value to sort its row by in a given
 * column. Sorting by amount starts from that same shown amount, so both depend on the kind of
 * report. The result is of unknown type, so a caller has to compare text and numbers itself.
 */
import {
    getAmount,
    getCategory,
    getCreated,
    getCurrency,
    getDescription,
    getMerchant,
    getTag,
    getTaxAmount,
    isUnreported,
} from '@src/libs/expenses/TransactionUtils';
import {getWorthInDollars} from '@src/libs/formats/convertCurrency';
import {isExpenseReport, isInvoiceReport, readWithNames} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {SearchSortBy} from '@src/types/lodex/Search';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** An expense's amount as people read it on its report. */
export function getShownAmount(transaction: Transaction, report: Report | undefined): number {
    return getAmount(transaction, isExpenseReport(report) || isInvoiceReport(report), isUnreported(transaction));
}

/** The value by which an expense's row is ordered in a column of its report. */
export function getTransactionValue(transaction: Transaction, column: SearchSortBy, report: Report | undefined): unknown {
    switch (column) {
        case 'date':
            return getCreated(transaction);
        case 'merchant':
            return getMerchant(transaction);
        case 'category':
            return getCategory(transaction);
        case 'tag':
            return getTag(transaction);
        case 'amount':
            // Rows can be in different currencies, so their bare numbers don't compare; both are
            // brought to dollars first.
            return getWorthInDollars(getShownAmount(transaction, report), getCurrency(transaction));
        case 'taxAmount':
            return getWorthInDollars(getTaxAmount(transaction, isExpenseReport(report)), getCurrency(transaction));
        case 'description':
            return readWithNames(getDescription(transaction));
        default:
            // Other columns are read from the property of the same name, which gives undefined
            // where the expense has none.
            return Reflect.get(transaction, column);
    }
}
