import type {translateLocal} from '@src/libs/formats/Localize';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {isExpenseReport, isIOUReport, isInvoiceReport} from '@src/libs/reports/ReportUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {getSettlementButtonPaymentMethods} from './SettlementButtonUtils';
import {truncate} from 'es-toolkit/compat';
import type {PaymentMethod} from './PaymentUtils';

const {PERSONAL_BANK_ACCOUNT, BUSINESS_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;
const {ELSEWHERE, TALLIVO, VBBA} = CONST.IOU.PAYMENT_TYPE;
const {APPROVE} = CONST.IOU.REPORT_ACTION_TYPE;

export const ADD_BANK_ACCOUNT = 'addBankAccount';

export interface PaymentOption {
    /** A kind of account, a way to pay, "approve", or the ID of a workspace. */
    value: string;
    text: string;
    icon?: ImageAsset;
    description?: string;
    disabled?: boolean;
    /** False for what acts as soon as it is picked, in place of becoming the button's way to pay. */
    shouldUpdateSelectedIndex?: boolean;
    payAsBusiness?: boolean;
    /** The account from which an invoice is paid. */
    methodID?: number;
    backButtonText?: string;
    subMenuItems?: PaymentOption[];
}

/** What the caller of a pay button wants offered. */
export interface PaymentOffer {
    iouReport?: Report;
    currency?: string;
    formattedAmount?: string;
    shouldShowApproveButton?: boolean;
    shouldDisableApproveButton?: boolean;
    shouldHidePaymentOptions?: boolean;
    onlyShowPayElsewhere?: boolean;
    shouldShowPayElsewhereOption?: boolean;
    shouldShowPersonalBankAccountOption?: boolean;
    /** There is no room for an amount in "Mark as paid". */
    shouldUseShortForm?: boolean;
}

/** What the user has to pay with. */
export interface PaymentMeans {
    chatReport?: Report;
    policy?: Policy;
    /** The workspaces through which the user can pay a debt to a person. */
    payingPolicies: readonly Policy[];
    /** The user's bank accounts that money may leave. */
    bankItems: readonly PaymentMethod[];
    hasPersonalMethod: boolean;
    hasActivatedWallet: boolean;
    /** What two people owe each other can't become one person's expense report. */
    hasOwnRequest: boolean;
}

/** Whether an invoice or a debt can be paid from an account or a wallet, which not every currency can leave. */
export const isPaidFromAccounts = (report: Report | undefined, currency: string | undefined) =>
    isInvoiceReport(report) ? CONST.DIRECT_REIMBURSEMENT_CURRENCIES.some((code) => code === currency) : currency === CONST.CURRENCY.USD;

function getInvoiceOptions(
    {iouReport, currency, formattedAmount}: PaymentOffer,
    {chatReport, bankItems}: PaymentMeans,
    translate: typeof translateLocal,
): PaymentOption[] {
    const isForPerson = chatReport?.invoiceReceiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL;
    const isBankPayable = isPaidFromAccounts(iouReport, currency);
    const listFor = (payAsBusiness: boolean): PaymentOption[] => {
        const fitting = bankItems.filter(({isBusiness}) => isBusiness === payAsBusiness);
        // Who pays for a business that has no account may use their own, which is the kind that they can add from here.
        const offered = payAsBusiness && fitting.length === 0 ? bankItems : fitting;
        const accounts = offered.map(({title, description, methodID, isBusiness}) => ({
            value: TALLIVO,
            text: title,
            description,
            icon: icons.bank,
            methodID,
            payAsBusiness: isForPerson ? payAsBusiness : isBusiness,
        }));
        const addAccount = {value: ADD_BANK_ACCOUNT, text: translate('bankAccount.addBankAccount'), icon: icons.bank};
        return [
            ...(isBankPayable ? [...accounts, addAccount] : []),
            {value: ELSEWHERE, text: translate('iou.payElsewhere'), icon: icons.cash, payAsBusiness},
        ];
    };
    if (!isForPerson) {
        return listFor(true);
    }
    const value = isBankPayable && bankItems.length > 0 ? TALLIVO : ELSEWHERE;
    return [
        {
            value,
            text: translate('iou.settlePersonal', {formattedAmount}),
            icon: icons.user,
            backButtonText: translate('iou.individual'),
            subMenuItems: listFor(false),
        },
        {
            value,
            text: translate('iou.settleBusiness', {formattedAmount}),
            icon: icons.building,
            backButtonText: translate('iou.business'),
            subMenuItems: listFor(true),
        },
    ];
}

function getAccountOptions(
    {iouReport, currency, shouldShowPersonalBankAccountOption}: PaymentOffer,
    means: PaymentMeans,
    translate: typeof translateLocal,
): PaymentOption[] {
    const {policy, payingPolicies, bankItems, hasPersonalMethod, hasActivatedWallet, hasOwnRequest} = means;
    const base = getSettlementButtonPaymentMethods(hasActivatedWallet, translate);
    if (isExpenseReport(iouReport)) {
        if (policy?.reimbursementChoice !== CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES) {
            return [];
        }
        const account = bankItems.find(({methodID}) => methodID === policy.achAccount?.bankAccountID);
        return [
            account
                ? {value: BUSINESS_BANK_ACCOUNT, text: account.title, description: account.description, icon: icons.bank}
                : base[BUSINESS_BANK_ACCOUNT],
        ];
    }
    if (!isPaidFromAccounts(iouReport, currency)) {
        return [];
    }
    const isPersonalAllowed = !!shouldShowPersonalBankAccountOption || isIOUReport(iouReport);
    const personal = hasPersonalMethod
        ? {value: PERSONAL_BANK_ACCOUNT, text: translate('iou.settleWallet'), icon: icons.wallet}
        : base[PERSONAL_BANK_ACCOUNT];
    if (isPersonalAllowed && (!isIOUReport(iouReport) || hasOwnRequest)) {
        return [personal];
    }
    const workspaces = payingPolicies.map(({id, name}) => ({
        value: id,
        text: translate('iou.payWithPolicy', {policyName: truncate(name, {length: CONST.ADDITIONAL_ALLOWED_CHARACTERS})}),
        icon: icons.building,
        shouldUpdateSelectedIndex: false,
    }));
    return [...(isPersonalAllowed ? [personal] : []), ...(workspaces.length > 0 ? workspaces : [base[BUSINESS_BANK_ACCOUNT]])];
}

/** The entries of a pay button, in the order of its menu. */
export function getPaymentOptions(offer: PaymentOffer, means: PaymentMeans, translate: typeof translateLocal): PaymentOption[] {
    const {
        iouReport,
        formattedAmount,
        shouldShowApproveButton,
        shouldHidePaymentOptions,
        onlyShowPayElsewhere,
        shouldShowPayElsewhereOption = true,
    } = offer;
    const approval = shouldShowApproveButton
        ? [
              {
                  value: APPROVE,
                  text: translate('iou.approve', {formattedAmount}),
                  icon: icons['thumbs-up'],
                  disabled: !!offer.shouldDisableApproveButton,
              },
          ]
        : [];
    const elsewhere = getSettlementButtonPaymentMethods(false, translate)[ELSEWHERE];
    if (shouldHidePaymentOptions && shouldShowApproveButton) {
        return approval;
    }
    if (onlyShowPayElsewhere) {
        return [elsewhere];
    }
    if (isInvoiceReport(iouReport)) {
        return [...getInvoiceOptions(offer, means, translate), ...approval];
    }
    const accounts = getAccountOptions(offer, means, translate);
    return [...accounts, ...(shouldShowPayElsewhereOption ? [elsewhere] : []), ...approval];
}

/** Where a chosen entry leads. What draws on an account passes the identity check first, which knows whether there is one. */
export function resolvePaymentSelection(value: string, payingPolicies: readonly Policy[]) {
    const selectedPolicy = payingPolicies.find(({id}) => id === value);
    const paymentMethod = [PERSONAL_BANK_ACCOUNT, BUSINESS_BANK_ACCOUNT].find((method) => method === value);
    const isTransfer = !!selectedPolicy || value === BUSINESS_BANK_ACCOUNT || value === VBBA;
    const paymentType = (isTransfer && VBBA) || ((value === PERSONAL_BANK_ACCOUNT || value === TALLIVO) && TALLIVO) || ELSEWHERE;
    return {paymentType, selectedPolicy, paymentMethod, shouldSelectPaymentMethod: !!paymentMethod};
}
