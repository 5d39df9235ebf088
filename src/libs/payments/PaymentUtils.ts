import CONST from '@src/constants/CONST';
import {anyHasErrors, hasErrors} from '@src/libs/basics/hasErrors';
import {translateLocal} from '@src/libs/formats/Localize';
import type {BankAccountData, BankAccountList, Fund, FundList} from '@src/types/lodex/payments/BankAccount';
import type {OfflineFeedback} from '@src/types/lodex/OfflineFeedback';
import type {UserWallet} from '@src/types/lodex/payments/Wallet';
import {BankAccount} from './BankAccount';
import {getLastFourDigits} from './BankAccountSetupUtils';

const {PERSONAL_BANK_ACCOUNT, DEBIT_CARD} = CONST.PAYMENT_METHODS;
const {TIER_NAME, TRANSFER_METHOD_TYPE_FEE} = CONST.WALLET;

/** A bank account or a debit card, as lists and menus show it. */
export interface PaymentMethod extends Pick<OfflineFeedback, 'pendingAction' | 'errors'> {
    methodID: number;
    accountType: typeof PERSONAL_BANK_ACCOUNT | typeof DEBIT_CARD;
    accountData: BankAccountData & Fund['accountData'];
    title: string;
    description: string;
    bankName: string;
    isDefault: boolean;
    isBusiness: boolean;
}

export const isWalletActivated = (wallet: UserWallet | undefined) =>
    wallet?.tierName === TIER_NAME.GOLD || wallet?.tierName === TIER_NAME.PLATINUM;

/** "Quayside Bank · Ending in 2093" */
export function describePaymentMethod(accountType: string | undefined, accountData: PaymentMethod['accountData'] | undefined): string {
    if (accountType === DEBIT_CARD) {
        return `${translateLocal('paymentMethodList.cardLastFour')} ${getLastFourDigits(accountData?.cardNumber)}`;
    }
    const ending = `${translateLocal('paymentMethodList.accountLastFour')} ${getLastFourDigits(accountData?.accountNumber)}`;
    return [accountData?.additionalData?.bankName, ending].filter(Boolean).join(' · ');
}

/** Bank accounts first, then debit cards. */
export function formatPaymentMethods(bankAccountList: BankAccountList = {}, fundList: FundList = {}): PaymentMethod[] {
    const format = (accountType: PaymentMethod['accountType'], list: BankAccountList | FundList) =>
        Object.entries(list).map(([id, {accountData, isDefault = false, pendingAction, errors}]): PaymentMethod => {
            const data: PaymentMethod['accountData'] = accountData ?? {};
            return {
                methodID: Number(id),
                accountType,
                accountData: data,
                title: data.addressName ?? '',
                description: describePaymentMethod(accountType, data),
                bankName: data.additionalData?.bankName ?? '',
                isDefault,
                isBusiness: data.type === CONST.BANK_ACCOUNT.TYPE.BUSINESS,
                pendingAction,
                errors,
            };
        });
    return [...format(PERSONAL_BANK_ACCOUNT, bankAccountList), ...format(DEBIT_CARD, fundList)];
}

/** A refused deletion keeps its mark until the user has dismissed its error. */
const isLeaving = (method: Pick<PaymentMethod, 'pendingAction' | 'errors'>) =>
    method.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE && !hasErrors(method);
const isUsable = (account: BankAccount) => account.isOpen() && !isLeaving(account.getJSON());
const isBusiness = (account: BankAccount) => account.getType() === CONST.BANK_ACCOUNT.TYPE.BUSINESS;
const listAccounts = (list: BankAccountList = {}) => Object.values(list).map((entry) => new BankAccount(entry));
/** Some accounts only receive money. */
const canPay = (account: BankAccount) => isUsable(account) && account.isWithdrawal();

/** Whether the user can still pay from an account that was picked or remembered. */
export const canPayFrom = (bankAccountID: number | undefined, list: BankAccountList | undefined) =>
    canPay(new BankAccount(list?.[bankAccountID ?? ''] ?? {}));

export const listPayingAccounts = (list: BankAccountList | undefined) =>
    formatPaymentMethods(list).filter(({methodID}) => canPayFrom(methodID, list));

export const hasPayingBusinessAccount = (list: BankAccountList | undefined) =>
    listPayingAccounts(list).some((account) => account.isBusiness);

/** A debit card is good until the end of the month that stands on it. */
const isExpired = ({cardYear = Infinity, cardMonth = 0}: PaymentMethod['accountData']) => Date.UTC(cardYear, cardMonth) <= Date.now();

/** Where the wallet's balance can go: personal accounts in US dollars, and debit cards. */
export function listTransferMethods(bankAccountList: BankAccountList = {}, fundList: FundList = {}): PaymentMethod[] {
    const isForWallet = (account: BankAccount) => isUsable(account) && !isBusiness(account) && account.getCurrency() === CONST.CURRENCY.USD;
    return formatPaymentMethods(bankAccountList, fundList).filter((method) =>
        method.accountType === DEBIT_CARD
            ? !isLeaving(method) && !isExpired(method.accountData)
            : isForWallet(new BankAccount(bankAccountList[method.methodID] ?? {})),
    );
}

/** What the wallet can draw on. */
export const listWalletMethods = (bankAccountList: BankAccountList | undefined, fundList?: FundList) =>
    listTransferMethods(bankAccountList, fundList).filter(
        ({accountType, methodID}) => accountType === DEBIT_CARD || canPayFrom(methodID, bankAccountList),
    );

export const hasPersonalPaymentMethod = (bankAccountList: BankAccountList | undefined, fundList?: FundList) =>
    listWalletMethods(bankAccountList, fundList).length > 0;

/** The open business accounts from which a workspace in a currency could pay. */
export function listBusinessBankAccountsForCurrency(list: BankAccountList | undefined, currency: string | undefined) {
    return listAccounts(list)
        .filter((account) => canPay(account) && isBusiness(account) && account.getCurrency() === currency)
        .map((account) => account.getJSON());
}

export const hasPaymentMethodError = (bankAccountList: BankAccountList = {}, fundList: FundList = {}) =>
    anyHasErrors(bankAccountList) || anyHasErrors(fundList);

/** In cents. A debit card gets the money at once, for a fee; a bank account later, for none. */
export function calculateWalletTransferBalanceFee(balance: number, accountType: PaymentMethod['accountType'] | undefined): number {
    const {RATE, MINIMUM_FEE} = accountType === DEBIT_CARD ? TRANSFER_METHOD_TYPE_FEE.INSTANT : TRANSFER_METHOD_TYPE_FEE.ACH;
    return Math.max(Math.ceil((balance * RATE) / 100), MINIMUM_FEE);
}
