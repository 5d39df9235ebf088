/*
 * Gathers into one flat object what an expense shows. The exported function turns a missing
 * expense into undefined and hands the rest to readDetails, which looks up the report first,
 * because the sign of the amount and of the tax depends on its kind. The values themselves come
 * from the helpers of the neighbouring modules.
 */
import CONST from '@src/constants/CONST';
import {isExpenseReport, isInvoiceReport} from '@src/libs/reports/ReportUtils/kinds';
import {getReportOrDraftReport} from '@src/libs/reports/ReportUtils/store';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getAttendees, getMerchant} from './context';
import * as fields from './fields';
import {isManualDistanceRequest} from './kinds';
import {getPlainFields} from './plainFields';

/** A row of the search carries its report along. */
type TransactionWithReport = Transaction & {report?: Report};

function readDetails(
    transaction: TransactionWithReport,
    dateFormat: string,
    policy: Policy | null | undefined,
    allowNegative: boolean,
    keepStoredSign: boolean,
) {
    // The report that a search row carries only stands in when the lookup by ID finds none.
    const report = getReportOrDraftReport(transaction.reportID) ?? transaction.report;
    // Invoices follow the same sign handling as expense reports here.
    const isFromExpenseReport = isExpenseReport(report) || isInvoiceReport(report);
    const isOnNoReport = transaction.reportID === CONST.REPORT.UNREPORTED_REPORT_ID;
    // The order matters: merchant and attendees from the plain fields are replaced by the ones
    // further down. The original amount loses its sign whatever allowNegative says, so -1250
    // becomes 1250. The distance key exists only for manual distance requests, with a null
    // quantity read as undefined.
    return {
        ...getPlainFields(transaction),
        created: fields.getFormattedCreated(transaction, dateFormat),
        amount: fields.getAmount(transaction, isFromExpenseReport, isOnNoReport, allowNegative, keepStoredSign),
        attendees: getAttendees(transaction),
        taxAmount: fields.getTaxAmount(transaction, isFromExpenseReport),
        taxCode: fields.getTaxCode(transaction),
        currency: fields.getCurrency(transaction),
        merchant: getMerchant(transaction, policy),
        waypoints: fields.getWaypoints(transaction),
        customUnitRateID: fields.getRateID(transaction),
        mccGroup: fields.getMCCGroup(transaction),
        cardID: transaction.cardID ?? 0,
        cardName: transaction.cardName ?? '',
        originalAmount: Math.abs(transaction.originalAmount ?? 0),
        originalCurrency: transaction.originalCurrency ?? '',
        postedDate: fields.getFormattedPostedDate(transaction, dateFormat),
        transactionID: transaction.transactionID,
        ...(isManualDistanceRequest(transaction) && {distance: transaction.comment?.customUnit?.quantity ?? undefined}),
    };
}

/**
 * Derived from the object above, so a field added there appears here too.
 */
export type TransactionDetails = ReturnType<typeof readDetails>;

/** Every field of an expense as it shows. */
export function getTransactionDetails(
    transaction: TransactionWithReport | null | undefined,
    dateFormat: string = CONST.DATE.FNS_FORMAT_STRING,
    policy?: Policy | null,
    allowNegative = false,
    keepStoredSign = false,
): TransactionDetails | undefined {
    return transaction ? readDetails(transaction, dateFormat, policy, allowNegative, keepStoredSign) : undefined;
}
