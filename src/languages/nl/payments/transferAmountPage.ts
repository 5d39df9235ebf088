/*
 * Supplies the Dutch wording for moving a wallet balance to a bank account or debit card, with
 * speed, cost and arrival time worded separately for the two routes.
 */
import type {TranslationTable} from '@src/languages/types';

export const transferAmountPage = {
    ach: '1-3 werkdagen (bankrekening)',
    achSummary: 'Geen kosten',
    failedTransfer: 'Je saldo is nog niet volledig verrekend. Maak het over naar een bankrekening.',
    fee: 'Kosten',
    goToWallet: 'Ga naar Wallet',
    instant: 'Direct (debetkaart)',
    // Both values are inserted as given: rate without a percent sign, minAmount with its currency.
    // So 1.5 and "$0.25" give "1.5% vergoeding ($0.25 minimum)".
    instantSummary: ({rate, minAmount}) => `${rate}% vergoeding (${minAmount} minimum)`,
    notHereSubTitle: 'Maak je saldo over vanaf de portemonneepagina',
    // The default empty object lets the label be requested with no argument at all. With "$20" it
    // reads "$20 overmaken"; a missing or empty amount gives just "Overmaken".
    transfer: ({amount} = {}) => `${amount ? `${amount} overmaken` : 'Overmaken'}`,
    transferDetailBankAccount: 'Je geld zou binnen 1-3 werkdagen moeten aankomen.',
    transferDetailDebitCard: 'Je geld zou direct moeten aankomen.',
    transferSuccess: 'Overboeking geslaagd!',
    whichAccount: 'Welke rekening?',
} satisfies TranslationTable['transferAmountPage'];
