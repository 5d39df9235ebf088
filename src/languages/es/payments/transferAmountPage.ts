/*
 * Spanish text for moving a wallet balance to a bank account or debit card, including timing and
 * fees.
 */
import type {TranslationTable} from '@src/languages/types';

export const transferAmountPage = {
    ach: '1-3 días laborables (cuenta bancaria)',
    achSummary: 'Sin cargo',
    failedTransfer: 'Tu saldo no está totalmente liquidado. Por favor, transfiérelo a una cuenta bancaria.',
    fee: 'Tarifa',
    goToWallet: 'Ir a billetera',
    instant: 'Al instante (tarjeta de débito)',
    // rate is a bare number and minAmount is already formatted: 1.5 and '$0.25' give 'Tarifa del
    // 1.5% ($0.25 mínimo)'.
    instantSummary: ({rate, minAmount}) => `Tarifa del ${rate}% (${minAmount} mínimo)`,
    notHereSubTitle: 'Por favor, transfiere tu saldo desde la página de la billetera',
    // The default {} allows a call with no argument, since destructuring undefined would throw. An
    // absent or empty amount gives 'Transferir' with no trailing space, and '$20.00' gives
    // 'Transferir $20.00'.
    transfer: ({amount} = {}) => `Transferir${amount ? ` ${amount}` : ''}`,
    transferDetailBankAccount: 'Tu dinero debería llegar en 1-3 días laborables.',
    transferDetailDebitCard: 'Tu dinero debería llegar de inmediato.',
    transferSuccess: '¡Transferencia exitosa!',
    whichAccount: '¿Qué cuenta?',
} satisfies TranslationTable['transferAmountPage'];
