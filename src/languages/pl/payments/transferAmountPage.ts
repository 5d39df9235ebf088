/*
 * Polish texts for transferring the wallet balance to a bank account in 1-3 business days without
 * a fee, or to a debit card instantly for a fee.
 */
import type {TranslationTable} from '@src/languages/types';

export const transferAmountPage = {
    ach: '1-3 dni robocze (konto bankowe)',
    achSummary: 'Bez opłaty',
    failedTransfer: 'Twoje saldo nie jest w pełni rozliczone. Wykonaj przelew na konto bankowe.',
    fee: 'Opłata',
    goToWallet: 'Przejdź do portfela',
    instant: 'Natychmiast (karta debetowa)',
    // The text adds the percent sign but no currency: rate '1.5' and minAmount '2 zł' give "1.5%
    // opłata (minimum 2 zł)".
    instantSummary: ({rate, minAmount}) => `${rate}% opłata (minimum ${minAmount})`,
    notHereSubTitle: 'Przelej saldo ze strony portfela',
    // The default argument allows a call with nothing passed, which gives "Przelej". The space
    // belongs to the optional part, so '5 zł' gives "Przelej 5 zł" and an empty amount leaves no
    // trailing space.
    transfer: ({amount} = {}) => `Przelej${amount ? ` ${amount}` : ''}`,
    transferDetailBankAccount: 'Pieniądze powinny dotrzeć w ciągu 1-3 dni roboczych.',
    transferDetailDebitCard: 'Pieniądze powinny dotrzeć natychmiast.',
    transferSuccess: 'Przelew wykonany!',
    whichAccount: 'Na które konto?',
} satisfies TranslationTable['transferAmountPage'];
