import type {TranslationTable} from '@src/languages/types';

export const transferAmountPage = {
    ach: '1-3 Werktage (Bankkonto)',
    achSummary: 'Keine Gebühr',
    failedTransfer: 'Ihr Guthaben ist noch nicht vollständig verbucht. Bitte überweisen Sie auf ein Bankkonto.',
    fee: 'Gebühr',
    goToWallet: 'Gehe zu Wallet',
    instant: 'Sofort (Debitkarte)',
    instantSummary: ({rate, minAmount}) => `${rate}% Gebühr (${minAmount} Minimum)`,
    notHereSubTitle: 'Bitte überweisen Sie Ihr Guthaben auf der Wallet-Seite',
    transfer: ({amount} = {}) => (amount ? `${amount} überweisen` : 'Überweisen'),
    transferDetailBankAccount: 'Ihr Geld sollte in den nächsten 1-3 Werktagen ankommen.',
    transferDetailDebitCard: 'Ihr Geld sollte sofort ankommen.',
    transferSuccess: 'Überweisung erfolgreich!',
    whichAccount: 'Welches Konto?',
} satisfies TranslationTable['transferAmountPage'];
