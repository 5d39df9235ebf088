import CONST from '@src/constants/CONST';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {getCurrency, getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {getOriginalMessage, isReimbursementQueuedAction} from '@src/libs/reports/ReportActionsUtils';
import {getAmountForLimits} from '@src/libs/workspaces/PolicyUtils';
import type {BankAccountList} from '@src/types/lodex/payments/BankAccount';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {isExpenseReport, isInvoiceReport, isReportOwner, isSettled} from '../kinds';
import {getMoneyRequestSpendBreakdown} from './totals';
import {hasHeldExpenses, isReportInGroupPolicy} from '../predicates';
import {hasClosedAccount} from '../store';

/** What may be paid of a report, and what the payment waits for. */

/** False while the total on screen is a guess that only the service can make exact. */
export function hasUpdatedTotal(report: Report | null | undefined, policy: Policy | undefined): boolean {
    if (!report) {
        return true;
    }
    const transactions = getReportTransactions(report.reportID);
    const isNewInOtherCurrency =
        isExpenseReport(report) && !!report.pendingFields?.createChat && report.currency !== policy?.outputCurrency;
    const awaitsConversion =
        transactions.some(({pendingAction}) => !!pendingAction) &&
        (isNewInOtherCurrency || transactions.some((transaction) => getCurrency(transaction) !== report.currency));
    const lacksUnheldTotal = hasHeldExpenses(report.reportID, transactions) && report.unheldTotal === undefined;
    return !awaitsConversion && !lacksUnheldTotal && !report.pendingFields?.total;
}

/** The two amounts between which somebody chooses who approves or pays a report with held expenses. */
export function getNonHeldAndFullAmount(report: Report | null | undefined, shouldExcludeNonReimbursables = false) {
    const toShown = (total = 0, nonReimbursable = 0) => {
        const stored = total - (shouldExcludeNonReimbursables ? nonReimbursable : 0);
        return isInvoiceReport(report) ? Math.abs(stored) : toStoredAmount(stored, report);
    };
    const full = toShown(report?.total, report?.nonReimbursableTotal);
    const nonHeld = toShown(report?.unheldTotal, report?.unheldNonReimbursableTotal);
    return {
        nonHeldAmount: convertToDisplayString(nonHeld, report?.currency),
        fullAmount: convertToDisplayString(full, report?.currency),
        hasValidNonHeldAmount: nonHeld !== full && (nonHeld >= 0 || (isExpenseReport(report) && Math.abs(nonHeld) !== Math.abs(full))),
    };
}

/** Whether a report owes money to somebody who has closed their account, so that none can reach them. What an invoice brings belongs to its workspace. */
export const hasLostPayee = (report: Report): boolean =>
    !isInvoiceReport(report) && getMoneyRequestSpendBreakdown(report).reimbursableSpend > 0 && hasClosedAccount(report.ownerAccountID);

/** @public */
export function canBeAutoReimbursed(report: Report | undefined, policy: Policy | undefined): boolean {
    if (policy?.reimbursementChoice !== CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES || !isReportInGroupPolicy(report, policy)) {
        return false;
    }
    const {reimbursableSpend} = getMoneyRequestSpendBreakdown(report);
    const limit = policy.autoReimbursement?.limit ?? policy.autoReimbursementLimit ?? 0;
    return (
        reimbursableSpend > 0 &&
        getAmountForLimits(policy, report, getReportTransactions(report?.reportID)) <= limit &&
        CONST.DIRECT_REIMBURSEMENT_CURRENCIES.some((code) => code === report?.currency)
    );
}

/** What the user has to set up before a payment that waits can arrive. */
export function getIndicatedMissingPaymentMethod(
    walletTierName: string | undefined,
    reportID: string | undefined,
    reportAction: ReportAction | undefined,
    bankAccounts: BankAccountList | undefined,
): 'wallet' | 'bankAccount' | undefined {
    if (!isReportOwner(reportID) || isSettled(reportID) || !isReimbursementQueuedAction(reportAction)) {
        return undefined;
    }
    if (getOriginalMessage(reportAction)?.paymentType === CONST.IOU.PAYMENT_TYPE.TALLIVO) {
        return !walletTierName || walletTierName === CONST.WALLET.TIER_NAME.SILVER ? 'wallet' : undefined;
    }
    return Object.values(bankAccounts ?? {}).some((account) => account.accountData?.defaultCredit) ? undefined : 'bankAccount';
}
