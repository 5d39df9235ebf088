/*
 * Turns a press on the action button of a search row into a payment, an approval, a submission, an
 * export or the opening of the row. The handler first asks whether the row can be paid at once,
 * from the payment methods remembered in the store; the row's action is looked at after that. A
 * press that finds its step not possible falls through to opening the row, so it does not end in a
 * request that lacks what it needs.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isOnHold} from '@src/libs/expenses/TransactionUtils';
import {getExpensesOf} from '@src/libs/search/SearchUIUtils/columns';
import type {ReportRow, SearchKey, TransactionRow} from '@src/libs/search/SearchUIUtils/types';
import {toSelectedReport} from '@src/libs/search/selection';
import {isInvoiceReport} from '@src/libs/reports/ReportUtils';
import {getConnectedIntegration} from '@src/libs/workspaces/PolicyUtils';
import type {LastPaymentMethod} from '@src/types/lodex/payments/Wallet';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {approveMoneyRequestOnSearch, exportToIntegrationOnSearch, payMoneyRequestOnSearch, submitMoneyRequestOnSearch} from './bulk';
import type {PaymentData} from './bulk';
import {
    getInvoicePayer,
    getLastPolicyPaymentMethod,
    getReportType,
    hasInvoiceAccount,
    isOnlyPaidElsewhere,
    toPaymentType,
} from './payments';

const {APPROVE, EXPORT_TO_ACCOUNTING, PAY, SUBMIT} = CONST.SEARCH.ACTION_TYPES;

/** Another system decides who approves there. */
export const hasDynamicExternalWorkflow = (policy: Policy | undefined) =>
    policy?.approvalMode === CONST.POLICY.APPROVAL_MODE.DYNAMICEXTERNAL;

/** The payment that a press on a row's button makes; nothing where the report is opened for it. */
export function getRowPayment(item: TransactionRow | ReportRow, methods: LastPaymentMethod | undefined): PaymentData | undefined {
    const {action, report, policy} = item;
    // Other actions give nothing here, so the handler may ask for any row and go on to its other
    // branches.
    if (action !== PAY || !report || getExpensesOf([item]).some(isOnHold)) {
        return undefined;
    }
    const {reportID, policyID, currency} = report;
    // The remembered method may be a workspace's ID, which is no payment type. It becomes
    // undefined, and such a row is opened.
    const paymentType = toPaymentType(getLastPolicyPaymentMethod(policyID, methods, getReportType(report)));
    const payer = isInvoiceReport(report) ? getInvoicePayer(report, methods) : undefined;
    // The workspace's account pays its reports; an invoice is paid from the receiver's.
    const hasPayer = !payer || hasInvoiceAccount(report, payer);
    const canUseAccount = hasPayer && !!policy?.achAccount?.bankAccountID && !isOnlyPaidElsewhere(report, policy);
    // Marking as paid elsewhere needs no account. A remembered 'ACH' gives nothing where the
    // workspace has no bank account or its report can only be paid elsewhere.
    return paymentType && (paymentType === CONST.IOU.PAYMENT_TYPE.ELSEWHERE || canUseAccount)
        ? {reportID, amount: toSelectedReport(report, item).total, currency, paymentType, ...payer}
        : undefined;
}

/** Takes the step that a row's button names. What needs a look or a choice first is opened. */
export function handleActionButtonPress(
    hash: number,
    item: TransactionRow | ReportRow,
    goToItem: () => void,
    currentSearchKey?: SearchKey,
    onDEWModalOpen?: () => void,
) {
    const {action, report, policy} = item;
    if (!report || getExpensesOf([item]).some(isOnHold)) {
        goToItem();
        return;
    }
    const connectionName = getConnectedIntegration(policy);
    const payment = getRowPayment(item, Lodex.getCached(LODEXKEYS.NVP_LAST_PAYMENT_METHOD));
    if (payment) {
        // The press does not wait for the payment.
        void payMoneyRequestOnSearch(hash, [payment], currentSearchKey);
    } else if ((action === APPROVE || action === SUBMIT) && hasDynamicExternalWorkflow(policy)) {
        // This branch has to stand before the next two, which would send the approval or
        // submission straight away.
        onDEWModalOpen?.();
    } else if (action === APPROVE) {
        approveMoneyRequestOnSearch(hash, [report], currentSearchKey);
    } else if (action === SUBMIT) {
        submitMoneyRequestOnSearch(hash, [report], [policy], currentSearchKey);
    } else if (action === EXPORT_TO_ACCOUNTING && connectionName) {
        exportToIntegrationOnSearch(hash, report.reportID, connectionName, currentSearchKey);
    } else {
        // A payment that needs a choice ends here, as does an export without a connected
        // integration.
        goToItem();
    }
}
