/*
 * Turns the totals stored on a report into figures for display, and puts a payment, a settled or
 * approved report, or a single expense into one translated line. The spend breakdown is the base
 * for the sum to approve, while the formatted amount feeds the lines about actions that are not
 * payments. Whether the user's invoice lacks a bank account decides here how a payment made
 * elsewhere is worded. Nothing is kept between calls: records come from the store, or from the set
 * of reports that a caller may hand over.
 */
import CONST from '@src/constants/CONST';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {Parser} from '@src/libs/text/Parser';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {
    getOriginalMessage,
    isMoneyRequestAction,
    isSentMoneyReportAction,
    isSplitBillAction,
    isTrackExpenseAction,
} from '@src/libs/reports/ReportActionsUtils';
import {getAmount, getCurrency, getDescription, getMerchantToShow, isUnreported} from '@src/libs/expenses/TransactionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isExpenseReport, isInvoiceReport, isInvoiceRoom, isMoneyRequestReport, isReportApproved, isReportOwner, isSettled} from '../kinds';
import {getReport, getReportOrDraftReport} from '../store';
import type {Reports} from '../store';
import {writeOutMentions} from '../wording/participants';

/** What a report comes to, and what its expenses and payments say. */

export interface SpendBreakdown {
    nonReimbursableSpend: number;
    reimbursableSpend: number;
    totalDisplaySpend: number;
}

/**
 * Takes a chat as well: its figures then come from the report that its iouReportID names. Missing
 * totals count as 0.
 */
export function getMoneyRequestSpendBreakdown(report: Report | null | undefined, reports?: Reports): SpendBreakdown {
    const isMoneyReport = isMoneyRequestReport(report) || isInvoiceReport(report);
    const moneyReport = isMoneyReport ? report : getReport(report?.iouReportID, reports);
    const total = moneyReport?.total ?? 0;
    const nonReimbursableTotal = moneyReport?.nonReimbursableTotal ?? 0;
    // Expense reports are converted by toStoredAmount, while other kinds just lose their sign. An
    // invoice with a total of -12000 and a non-reimbursable total of -2000 shows 12000 and 2000,
    // which leaves 10000 as reimbursable.
    const toShown = (amount: number) => (isExpenseReport(moneyReport) ? toStoredAmount(amount, moneyReport) : Math.abs(amount));
    const totalDisplaySpend = toShown(total);
    const nonReimbursableSpend = toShown(nonReimbursableTotal);
    // The difference is taken after both amounts have been converted, so the two parts add up to
    // the displayed total.
    return {nonReimbursableSpend, reimbursableSpend: totalDisplaySpend - nonReimbursableSpend, totalDisplaySpend};
}

/** The total that the user has seen: the service approves nothing else. One that it has yet to convert is not known here. */
export const getTotalToApprove = (report: Report): number | undefined =>
    report.pendingFields?.total ? undefined : getMoneyRequestSpendBreakdown(report).totalDisplaySpend;

/** An expense's amount as people read it, in its currency. */
export function getFormattedAmount(transaction: Transaction | undefined, reports?: Reports): string {
    // The transaction holds only the ID of its report, so the kind of report is looked up here,
    // among drafts too, for getAmount to take into account.
    const isFromExpenseReport = isExpenseReport(getReportOrDraftReport(transaction?.reportID, reports));
    return convertToDisplayString(getAmount(transaction, isFromExpenseReport, isUnreported(transaction)), getCurrency(transaction));
}

/**
 * Either account is enough. An ID that is 0 or empty counts as none.
 */
export const lacksInvoiceBankAccount = ({invoice, achAccount}: Policy) =>
    !invoice?.bankAccount?.transferBankAccountID && !achAccount?.bankAccountID;

/** Whether the user sent an invoice, and has no bank account for its money to go to. */
export function hasMissingInvoiceBankAccount(reportID: string | undefined): boolean {
    const report = getReport(reportID);
    // The chat has to be an invoice room as well; an invoice whose chat is not found gives false.
    if (!isInvoiceReport(report) || !isReportOwner(report) || !isInvoiceRoom(getReport(report?.chatReportID))) {
        return false;
    }
    const policy = getPolicy(report?.policyID);
    // A workspace that is not found gives false, so nobody is told of a missing account on the
    // strength of absent data.
    return !!policy && lacksInvoiceBankAccount(policy);
}

/** What a money action says in one line. */
export function getIOUReportActionDisplayMessage(
    reportAction: ReportAction | undefined,
    transaction?: Transaction,
    report?: Report,
): string {
    if (!isMoneyRequestAction(reportAction)) {
        return '';
    }
    const message = getOriginalMessage(reportAction);
    // The state of the report comes from the one that the action names. The report parameter
    // serves only to find the workspace whose account number is shown.
    const moneyReport = getReportOrDraftReport(message?.IOUReportID);
    if (message?.type === CONST.IOU.REPORT_ACTION_TYPE.PAY) {
        // Digits recorded with the payment win over the workspace's present account. Without them
        // an account number such as 000123456789 gives 6789, and with neither the text gets an
        // empty string.
        const last4Digits = message.last4Digits ?? getPolicy(report?.policyID)?.achAccount?.accountNumber?.slice(-4) ?? '';
        const parameters = {amount: '', payer: '', last4Digits};
        const {ELSEWHERE, TALLIVO, VBBA} = CONST.IOU.PAYMENT_TYPE;
        if (message.paymentType === ELSEWHERE) {
            // This text alone makes no sentence without an amount.
            return hasMissingInvoiceBankAccount(moneyReport?.reportID)
                ? translateLocal('iou.payerSettledWithMissingBankAccount', {
                      amount: convertToDisplayString(message.amount, message.currency),
                  })
                : translateLocal('iou.paidElsewhere', parameters);
        }
        // A payment without a type ends up here too, so below this point the type is one of these
        // two.
        if (message.paymentType !== TALLIVO && message.paymentType !== VBBA) {
            return translateLocal('iou.payerPaidAmount', parameters);
        }
        // Comes before the look at automaticAction, so an invoice that was paid automatically
        // still gets the invoice wording.
        if (isInvoiceReport(moneyReport)) {
            return translateLocal(message.payAsBusiness ? 'iou.settleInvoiceBusiness' : 'iou.settleInvoicePersonal', parameters);
        }
        if (!message.automaticAction) {
            // What somebody sends from their wallet comes from no bank account
            return translateLocal(isSentMoneyReportAction(reportAction) ? 'iou.paidWithTallivo' : 'iou.businessBankAccount', parameters);
        }
        return translateLocal(
            message.paymentType === TALLIVO ? 'iou.automaticallyPaidWithTallivo' : 'iou.automaticallyPaidWithBusinessBankAccount',
            parameters,
        );
    }

    const formattedAmount = getFormattedAmount(transaction);
    // Settled is tested before approved, so a report that is both reads as settled. Either state
    // hides whether the expense was split, tracked or added.
    if (isSettled(moneyReport)) {
        return translateLocal('iou.payerSettled', {amount: formattedAmount});
    }
    if (isReportApproved(moneyReport)) {
        return translateLocal('iou.approvedAmount', {amount: formattedAmount});
    }
    // Mentions are written out while the description still has its markup, and only then is it
    // reduced to plain text.
    const parameters = {formattedAmount, comment: Parser.htmlToText(writeOutMentions(getDescription(transaction)))};
    if (isSplitBillAction(reportAction)) {
        return translateLocal('iou.didSplitAmount', parameters);
    }
    if (isTrackExpenseAction(reportAction)) {
        return translateLocal('iou.trackedAmount', parameters);
    }
    // Only an added expense falls back to its merchant, and an empty comment counts as none.
    return translateLocal('iou.addedAmount', {...parameters, comment: parameters.comment || getMerchantToShow(transaction)});
}
