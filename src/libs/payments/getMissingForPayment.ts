/*
 * Decides which set-up step, if any, stands between the user and a payment. The kind of report
 * picks the rule: an expense report looks at the workspace's account, an invoice at the user's own
 * accounts and cards, and anything else at a personal method and then the wallet.
 */
import CONST from '@src/constants/CONST';
import {isExpenseReport, isInvoiceReport} from '@src/libs/reports/ReportUtils';
import type {BankAccountList, FundList} from '@src/types/lodex/payments/BankAccount';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {UserWallet} from '@src/types/lodex/payments/Wallet';
import {hasPayingBusinessAccount, hasPersonalPaymentMethod, isWalletActivated} from './PaymentUtils';

const {PAYMENT_TYPE} = CONST.IOU;

interface Payment {
    iouReport: Report | undefined;
    /** The report's workspace. */
    policy: Policy | undefined;
    paymentType: string | undefined;
    wallet: UserWallet | undefined;
    bankAccountList: BankAccountList | undefined;
    fundList: FundList | undefined;
}

/** What the user must set up before money can move this way; nothing when it can. */
export function getMissingForPayment({iouReport, policy, paymentType, wallet, bankAccountList, fundList}: Payment) {
    if (paymentType === PAYMENT_TYPE.ELSEWHERE) {
        return undefined;
    }
    if (isExpenseReport(iouReport)) {
        // An account without a state counts as open. Without a policy or an account there is no
        // ID, so the business account is reported as missing.
        const {bankAccountID, state = CONST.BANK_ACCOUNT.STATE.OPEN} = policy?.achAccount ?? {};
        return bankAccountID && state === CONST.BANK_ACCOUNT.STATE.OPEN ? undefined : 'businessBankAccount';
    }
    if (isInvoiceReport(iouReport)) {
        return hasPersonalPaymentMethod(bankAccountList, fundList) || hasPayingBusinessAccount(bankAccountList) ? undefined : 'bankAccount';
    }
    // The payment method is asked for before the wallet, so a user who lacks both is told of the
    // bank account first.
    if (!hasPersonalPaymentMethod(bankAccountList, fundList)) {
        return 'bankAccount';
    }
    return isWalletActivated(wallet) ? undefined : 'wallet';
}
