/*
 * Provides the Italian text for moving a wallet balance out, either to a bank account in one to
 * three working days or at once to a debit card for a fee.
 */
import type {TranslationTable} from '@src/languages/types';

export const transferAmountPage = {
    ach: '1-3 giorni lavorativi (Conto bancario)',
    achSummary: 'Nessuna commissione',
    failedTransfer: 'Il tuo saldo non è ancora del tutto regolato. Trasferiscilo su un conto bancario.',
    fee: 'Commissione',
    goToWallet: 'Vai al portafoglio',
    instant: 'Istantaneo (Carta di debito)',
    // rate is a bare number, since the percent sign is added here, and minAmount is already
    // formatted: 1.5 and "$0.25" give "1.5% di commissione ($0.25 minimo)".
    instantSummary: ({rate, minAmount}) => `${rate}% di commissione (${minAmount} minimo)`,
    notHereSubTitle: 'Trasferisci il saldo dalla pagina del portafoglio',
    // The empty default lets callers omit the argument altogether. With amount "$20" the label is
    // "Trasferisci $20"; with no amount, or an empty one, the space is dropped too and
    // "Trasferisci" remains.
    transfer: ({amount} = {}) => `Trasferisci${amount ? ` ${amount}` : ''}`,
    transferDetailBankAccount: 'Il denaro dovrebbe arrivare entro 1-3 giorni lavorativi.',
    transferDetailDebitCard: 'Il denaro dovrebbe arrivare subito.',
    transferSuccess: 'Trasferimento riuscito!',
    whichAccount: 'Su quale conto?',
} satisfies TranslationTable['transferAmountPage'];
