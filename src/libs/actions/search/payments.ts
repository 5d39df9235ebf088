import Lodex from '@lodex';
import {READ_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {getPayingBusiness} from '@src/libs/actions/expenses/pay';
import {canMoveReportTo, changeReportWorkspace} from '@src/libs/actions/reports/changeReportWorkspace';
import Navigation from '@src/libs/Navigation/Navigation';
import {isPaidFromAccounts, resolvePaymentSelection} from '@src/libs/payments/getPaymentOptions';
import {getMissingForPayment} from '@src/libs/payments/getMissingForPayment';
import {canPayFrom} from '@src/libs/payments/PaymentUtils';
import {
    canIOUBePaid,
    getReport,
    hasLostPayee,
    isBusinessInvoiceRoom,
    isExpenseReport,
    isInvoiceReport,
    isIOUReport,
    paysForWorkspace,
} from '@src/libs/reports/ReportUtils';
import type {SearchKey} from '@src/libs/search/SearchUIUtils';
import {canTakeStep} from '@src/libs/search/selection';
import type {SelectedReport, SelectedTransactions} from '@src/libs/search/selection';
import {waitForWrites} from '@src/libs/server/API';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LastPaymentMethod} from '@src/types/lodex/payments/Wallet';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {payMoneyRequestOnSearch} from './bulk';
import type {PaymentData} from './bulk';

const {EXPENSE, INVOICE, IOU} = CONST.REPORT.TYPE;

/** The kinds of reports for which a way to pay is remembered. */
export const getReportType = (report: Report) => (isInvoiceReport(report) && INVOICE) || (isIOUReport(report) && IOU) || EXPENSE;

const paysFromAccount = (policy: Policy | undefined) =>
    policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES;

function getLastEntry(policyID: string | undefined, methods: LastPaymentMethod | undefined, reportType: ReturnType<typeof getReportType>) {
    const remembered = methods?.[policyID ?? CONST.POLICY.ID_FAKE];
    return typeof remembered === 'string' ? {name: remembered} : remembered?.[reportType];
}

/** A payment type, or the ID of the workspace that paid. That one report was marked as paid says nothing where an account pays. */
export function getLastPolicyPaymentMethod(...where: Parameters<typeof getLastEntry>): string | undefined {
    const [policyID, , reportType] = where;
    const name = getLastEntry(...where)?.name;
    return reportType === EXPENSE && name === CONST.IOU.PAYMENT_TYPE.ELSEWHERE && paysFromAccount(getPolicy(policyID)) ? undefined : name;
}

export const toPaymentType = (method: string | undefined) => Object.values(CONST.IOU.PAYMENT_TYPE).find((type) => type === method);

/** What an invoice's payment says of its payer: as picked, else as the last time. */
export const getInvoicePayer = (
    {policyID, chatReportID}: Pick<Report, 'policyID' | 'chatReportID'>,
    methods: LastPaymentMethod | undefined,
    picked: Partial<PaymentData> = {},
) => ({
    payAsBusiness: picked.payAsBusiness ?? isBusinessInvoiceRoom(chatReportID),
    bankAccountID: picked.bankAccountID ?? getLastEntry(policyID, methods, INVOICE)?.bankAccountID,
});

/** Whether an invoice's payer has an account for it: the named one, in whose place no other pays, or that of the business that it went to. */
export function hasInvoiceAccount({chatReportID}: Pick<Report, 'chatReportID'>, {bankAccountID}: Pick<PaymentData, 'bankAccountID'>) {
    if (bankAccountID) {
        return canPayFrom(bankAccountID, Lodex.getCached(LODEXKEYS.BANK_ACCOUNT_LIST));
    }
    const receiver = getReport(chatReportID)?.invoiceReceiver;
    const business = receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS ? getPolicy(receiver.policyID) : undefined;
    return !!business?.achAccount?.bankAccountID;
}

/** Reports are paid together when each has its usual way, or when one choice fits them all. */
export function getPayOption(
    reports: readonly SelectedReport[],
    transactions: SelectedTransactions,
    methods: LastPaymentMethod | undefined,
) {
    const haveAllMethod = reports.every(({policyID, report}) => getLastPolicyPaymentMethod(policyID, methods, getReportType(report)));
    const areAlike = new Set(reports.map(({policyID, report}) => `${policyID} ${getReportType(report)}`)).size === 1;
    return {
        shouldEnableBulkPayOption: canTakeStep(CONST.SEARCH.ACTION_TYPES.PAY, reports, transactions) && (haveAllMethod || areAlike),
        isFirstTimePayment: !haveAllMethod,
        areAlike,
    };
}

/** Whether a report that the user may pay can only be marked as paid elsewhere, whatever way is remembered. */
export const isOnlyPaidElsewhere = (report: Report, policy: Policy | undefined) =>
    hasLostPayee(report) ||
    (isExpenseReport(report)
        ? !paysFromAccount(policy) || !canIOUBePaid(report, undefined, policy, [])
        : !isPaidFromAccounts(report, report.currency));

/** How one report would be paid: as picked, else as the last time. Nothing when that takes more than a press. */
function planPayment(
    {report, reportID, total, policyID, policy}: SelectedReport,
    picked?: PaymentMethodType,
    pickedPayer?: Partial<PaymentData>,
) {
    const methods = Lodex.getCached(LODEXKEYS.NVP_LAST_PAYMENT_METHOD);
    const method = picked ?? getLastPolicyPaymentMethod(policyID, methods, getReportType(report));
    const payingPolicy = method && !toPaymentType(method) ? Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY}${method}`) : undefined;
    const paymentType = payingPolicy ? resolvePaymentSelection(payingPolicy.id, [payingPolicy]).paymentType : toPaymentType(method);
    const moveTo = isIOUReport(report) ? payingPolicy : undefined;
    const missing = getMissingForPayment({
        // A debt that a workspace takes over becomes its expense report.
        ...(moveTo ? {iouReport: {...report, type: EXPENSE}, policy: moveTo} : {iouReport: report, policy}),
        paymentType,
        wallet: Lodex.getCached(LODEXKEYS.USER_WALLET),
        bankAccountList: Lodex.getCached(LODEXKEYS.BANK_ACCOUNT_LIST),
        fundList: Lodex.getCached(LODEXKEYS.FUND_LIST),
    });
    const payer = isInvoiceReport(report) ? getInvoicePayer(report, methods, pickedPayer) : undefined;
    const isForPerson = getReport(report.chatReportID)?.invoiceReceiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL;
    const bankAccountID = paymentType === CONST.IOU.PAYMENT_TYPE.ELSEWHERE ? undefined : payer?.bankAccountID;
    const paymentPolicyID = payer?.payAsBusiness && isForPerson ? getPayingBusiness(policyID, bankAccountID)?.id : undefined;
    // One that is yet to be begun begins on the page of the invoice
    const lacksBusiness = payer?.payAsBusiness && isForPerson && !paymentPolicyID;
    const isBarred =
        paymentType !== CONST.IOU.PAYMENT_TYPE.ELSEWHERE &&
        (isOnlyPaidElsewhere(report, policy) || (!!payer && !hasInvoiceAccount(report, payer)));
    if (
        !paymentType ||
        missing ||
        isBarred ||
        lacksBusiness ||
        (moveTo && !(paysForWorkspace(moveTo) && canMoveReportTo(report, moveTo)))
    ) {
        return undefined;
    }
    const payment: PaymentData = {reportID, amount: total, currency: report.currency, paymentType, ...payer, paymentPolicyID};
    return {payment, report, moveTo};
}

/** Pays all of the reports, or none: the first one that can't be paid at once is opened. Says whether the payment is on its way. */
export function confirmPayment(
    hash: number,
    reports: readonly SelectedReport[],
    picked?: PaymentMethodType,
    payer?: Partial<PaymentData>,
    currentSearchKey?: SearchKey,
): boolean {
    const plans = reports.flatMap((report) => planPayment(report, picked, payer) ?? []);
    const unpayable = reports.find(({reportID}) => !plans.some(({payment}) => payment.reportID === reportID));
    if (unpayable) {
        Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID: unpayable.reportID, backTo: Navigation.getActiveRoute()}));
        return false;
    }
    const payments = plans.map(({payment}) => payment);
    const moves = plans.flatMap(({report, moveTo}) => (moveTo ? [{report, moveTo}] : []));
    moves.forEach(({report, moveTo}) => changeReportWorkspace(report, moveTo, true));
    // A debt must have reached its workspace before that pays it.
    const arrival = moves.length > 0 ? waitForWrites(READ_COMMANDS.SEARCH) : Promise.resolve();
    void arrival.then(() => payMoneyRequestOnSearch(hash, payments, currentSearchKey));
    return true;
}
