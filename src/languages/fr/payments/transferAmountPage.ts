/*
 * Provides the French text for moving a wallet balance out, covering the instant and the bank
 * account routes with their fees, delays and results.
 */
import type {TranslationTable} from '@src/languages/types';

export const transferAmountPage = {
    ach: '1 à 3 jours ouvrables (Compte bancaire)',
    achSummary: 'Pas de frais',
    failedTransfer: "Votre solde n'est pas entièrement réglé. Veuillez transférer vers un compte bancaire.",
    fee: 'Frais',
    goToWallet: 'Aller au portefeuille',
    instant: 'Instantané (carte de débit)',
    // The percent sign is added here, the currency is not: 1.5 and "0,25 $" give "1.5% de frais
    // (0,25 $ minimum)".
    instantSummary: ({rate, minAmount}) => `${rate}% de frais (${minAmount} minimum)`,
    notHereSubTitle: 'Veuillez transférer votre solde depuis la page du portefeuille.',
    // The `= {}` default lets callers pass nothing. A missing or empty amount gives "Transférer";
    // "20 $" gives "Transférer 20 $", the space coming with the amount.
    transfer: ({amount} = {}) => `Transférer${amount ? ` ${amount}` : ''}`,
    transferDetailBankAccount: 'Votre argent devrait arriver sous 1 à 3 jours ouvrables.',
    transferDetailDebitCard: 'Votre argent devrait arriver immédiatement.',
    transferSuccess: 'Transfert réussi !',
    whichAccount: 'Quel compte ?',
} satisfies TranslationTable['transferAmountPage'];
