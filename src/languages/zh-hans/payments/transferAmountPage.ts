/*
 * Chinese wording for transferring a wallet balance to a bank account or debit card. The closing
 * satisfies check compares the object with the shared table at compile time while keeping its own
 * inferred type.
 */
import type {TranslationTable} from '@src/languages/types';

export const transferAmountPage = {
    ach: '1-3 个工作日（银行账户）',
    achSummary: '免手续费',
    failedTransfer: '您的余额尚未完全结清。请转账到银行账户。',
    fee: '手续费',
    goToWallet: '前往钱包',
    instant: '即时（借记卡）',
    instantSummary: ({rate, minAmount}) => `${rate}% 费用（最低 ${minAmount}）`,
    notHereSubTitle: '请从钱包页面转出余额',
    // Both the argument and amount may be missing: transfer() gives “转账”, while an amount of "$5"
    // gives “转账 $5”, space included.
    transfer: ({amount} = {}) => `转账${amount ? ` ${amount}` : ''}`,
    transferDetailBankAccount: '款项将在1-3个工作日内到账。',
    transferDetailDebitCard: '款项将即时到账。',
    transferSuccess: '转账成功！',
    whichAccount: '转入哪个账户？',
} satisfies TranslationTable['transferAmountPage'];
