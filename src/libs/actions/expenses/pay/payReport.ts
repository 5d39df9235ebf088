import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {completePaymentOnboarding} from '@src/libs/actions/onboarding/completeOnboarding';
import {notifyNewAction} from '@src/libs/actions/reports/ReportChatActions';
import {buildPolicyData} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {playSound, SOUNDS} from '@src/libs/platform/Sound';
import {
    buildOptimisticIOUReportAction,
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getIOUReportActionMessage,
    getMoneyRequestSpendBreakdown,
    getParentReport,
    getReport,
    isExpenseReport,
    isInvoiceReport,
    isReportApproved,
    isSettled,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getActiveAdminWorkspaces, getPolicy, isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Report} from '@src/types/lodex/reports/Report';
import type {PayingBusiness, Payment} from '@src/types/commands/expenses';
import type {LodexData} from '@src/types/lodex/Request';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {getDecisionUpdates, REPORT_STATES, stopCollecting} from '../getDecisionUpdates';
import {dealWithHolds} from '../hold';

const {PAY} = CONST.IOU.REPORT_ACTION_TYPE;
const {INDIVIDUAL, BUSINESS} = CONST.REPORT.INVOICE_RECEIVER_TYPE;

interface PaymentParams {
    iouReport: Report;
    paymentMethodType: PaymentMethodType;
    /** Also what is on hold; otherwise that stays unpaid on a new report. */
    full?: boolean;
    /** The workspace from whose bank account a report of no workspace is paid. */
    paymentPolicyID?: string;
    payAsBusiness?: boolean;
    bankAccountID?: number;
}

/** The parameters and lists of a payment; nothing for a report that is paid already, or of which nothing would be paid. */
function getPayMoneyRequestParams({
    iouReport,
    paymentMethodType: paymentType,
    full = true,
    paymentPolicyID,
    payAsBusiness,
    bankAccountID,
}: PaymentParams) {
    const current = getReport(iouReport.reportID) ?? iouReport;
    const preparation = isSettled(current) || current.isWaitingOnBankAccount ? undefined : dealWithHolds(current, full);
    if (!preparation) {
        return undefined;
    }
    const {report, parameters, lodexData} = preparation;
    const {reportID, currency = CONST.CURRENCY.USD} = report;
    const amount = getMoneyRequestSpendBreakdown(report).reimbursableSpend;
    const entry = {
        ...buildOptimisticIOUReportAction({
            type: PAY,
            amount,
            currency,
            comment: '',
            participants: [],
            transactionID: '',
            iouReportID: reportID,
            paymentType,
            isSettlingUp: true,
            payAsBusiness,
            bankAccountID,
        }),
        // The stored report still counts what stays behind, and what is not paid back.
        ...(!isInvoiceReport(report) && {message: getIOUReportActionMessage('', PAY, amount, '', currency, paymentType, true)}),
    };
    const params: Payment = {
        reportID,
        reportActionID: entry.reportActionID,
        paymentMethodType: paymentType,
        full,
        paymentPolicyID,
        // The service pays only what the user has seen. An amount that it has yet to convert is not known here.
        ...(!report.pendingFields?.total && {amount, amountCurrency: currency}),
        isApproved: isReportApproved(report),
        ...parameters,
    };
    // A paid report shows only fields of its own.
    const fields = isExpenseReport(report) && {fieldList: {...getPolicy(report.policyID)?.fieldList, ...report.fieldList}};
    const changes = {...REPORT_STATES.paid, ...fields};
    return {params, ...joinUpdates(getDecisionUpdates(report, changes, entry), stopCollecting(report), lodexData)};
}

function welcomePayer(paymentType: PaymentMethodType) {
    const {BBA, PBA} = CONST.PAYMENT_SELECTED;
    completePaymentOnboarding(paymentType === CONST.IOU.PAYMENT_TYPE.VBBA ? BBA : PBA, Lodex.getCached(LODEXKEYS.NVP_INTRO_SELECTED));
}

/** Pays an expense report, or what the user owes a person. Says whether there was anything to pay. */
export function payMoneyRequest(
    paymentType: PaymentMethodType,
    iouReport: Report,
    options: Pick<PaymentParams, 'full' | 'paymentPolicyID'> = {},
): boolean {
    const payment = getPayMoneyRequestParams({...options, iouReport, paymentMethodType: paymentType});
    if (!payment) {
        return false;
    }
    const {params, ...lodexData} = payment;
    const isWallet = paymentType === CONST.IOU.PAYMENT_TYPE.TALLIVO;
    welcomePayer(paymentType);
    void playSound(SOUNDS.SUCCESS);
    void write(isWallet ? WRITE_COMMANDS.PAY_MONEY_REQUEST_WITH_WALLET : WRITE_COMMANDS.PAY_MONEY_REQUEST, params, lodexData);
    notifyNewAction(Navigation.getTopmostReportId() ?? iouReport.reportID, getCurrentUserAccountID());
    return true;
}

/**
 * The workspace as which the user pays an invoice that came to them in person: of theirs, save its issuer, the active one or else the only
 * one. Where an account is named from which some of them pay, it is one of those.
 */
export function getPayingBusiness(issuerID: string | undefined, bankAccountID: number | undefined): Policy | undefined {
    const activePolicyID = Lodex.getCached(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    const own = getActiveAdminWorkspaces(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY), getCurrentUserEmail()).filter(
        (policy) => isPaidGroupPolicy(policy) && policy.id !== issuerID,
    );
    const withAccount = own.filter(({achAccount}) => bankAccountID && achAccount?.bankAccountID === bankAccountID);
    const isActive = ({id}: Policy) => id === activePolicyID;
    return withAccount.find(isActive) ?? withAccount[0] ?? own.find(isActive) ?? (own.length === 1 ? own[0] : undefined);
}

/** Whoever has no such workspace gets a new one. */
function findBusiness(...where: Parameters<typeof getPayingBusiness>): {policyID: string; params: PayingBusiness; lodexData: LodexData} {
    const business = getPayingBusiness(...where);
    if (business) {
        return {policyID: business.id, params: {paymentPolicyID: business.id}, lodexData: {}};
    }
    const {params, ...lodexData} = buildPolicyData({policyOwnerEmail: getCurrentUserEmail(), makeMeAdmin: true});
    return {policyID: params.policyID, params, lodexData};
}

interface InvoicePaymentOptions {
    payAsBusiness?: boolean;
    methodID?: number;
    paymentMethod?: ValueOf<typeof CONST.PAYMENT_METHODS>;
}

/** Pays an invoice. The room of one that came to the user in person becomes that of the business as which they pay it. */
export function payInvoice(paymentMethodType: PaymentMethodType, invoiceReport: Report, options: InvoicePaymentOptions = {}): boolean {
    const {payAsBusiness = false, methodID, paymentMethod} = options;
    const payment = getPayMoneyRequestParams({iouReport: invoiceReport, paymentMethodType, payAsBusiness, bankAccountID: methodID});
    if (!payment) {
        return false;
    }
    const {params, ...lodexData} = payment;
    const room = getParentReport(invoiceReport);
    const business =
        payAsBusiness && room?.invoiceReceiver?.type === INDIVIDUAL ? findBusiness(invoiceReport.policyID, methodID) : undefined;
    const roomData =
        business &&
        optimisticMerge(`${LODEXKEYS.DARUZUZION.REPORT}${room?.reportID}`, {
            invoiceReceiver: {type: BUSINESS, policyID: business.policyID},
        });
    welcomePayer(paymentMethodType);
    void playSound(SOUNDS.SUCCESS);
    void write(
        WRITE_COMMANDS.PAY_INVOICE,
        {
            ...params,
            payAsBusiness,
            bankAccountID: paymentMethod === CONST.PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT ? methodID : undefined,
            fundID: paymentMethod === CONST.PAYMENT_METHODS.DEBIT_CARD ? methodID : undefined,
            ...business?.params,
        },
        joinUpdates(business?.lodexData ?? {}, roomData ?? {}, lodexData),
    );
    return true;
}
