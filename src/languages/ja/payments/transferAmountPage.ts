/*
 * Japanese wording for moving a wallet balance to a bank account or debit card, with timing, fees
 * and results.
 */
import type {TranslationTable} from '@src/languages/types';

export const transferAmountPage = {
    ach: '1～3営業日（銀行口座）',
    achSummary: '手数料無料',
    failedTransfer: '残高の決済が完了していません。銀行口座に振り込んでください。',
    fee: '料金',
    goToWallet: 'ウォレットに移動',
    instant: '即時（デビットカード）',
    // Rate is a percentage figure: 1.5 and '$0.25' give '1.5% 手数料（最低 $0.25）'.
    instantSummary: ({rate, minAmount}) => `${rate}% 手数料（最低 ${minAmount}）`,
    notHereSubTitle: '残高の振込はウォレットのページから行ってください',
    // The default empty object lets this be called with no argument. A missing or empty amount
    // drops the particle as well, giving '振り込む', while '$20' gives '$20を振り込む'.
    transfer: ({amount} = {}) => `${amount ? `${amount}を` : ''}振り込む`,
    transferDetailBankAccount: '1～3営業日以内に入金される予定です。',
    transferDetailDebitCard: 'すぐに入金される予定です。',
    transferSuccess: '振込が完了しました！',
    whichAccount: 'どの口座にしますか？',
} satisfies TranslationTable['transferAmountPage'];
