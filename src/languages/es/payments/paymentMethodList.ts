/*
 * Spanish labels for listing and adding payment methods, with one function that describes a bank
 * account.
 */
import type {TranslationTable} from '@src/languages/types';

export const paymentMethodList = {
    accountLastFour: 'Terminada en',
    addFirstPaymentMethod: 'Añade un método de pago para enviar y recibir pagos directamente en la aplicación.',
    addNewBankAccount: 'Añadir nueva cuenta bancaria',
    addNewDebitCard: 'Añadir nueva tarjeta de débito',
    addPaymentMethod: 'Añadir método de pago',
    // Inserts the digits as passed, without shortening them: '1234' gives 'Cuenta bancaria •
    // 1234'.
    bankAccountLastFour: ({lastFour}) => `Cuenta bancaria • ${lastFour}`,
    cardLastFour: 'Tarjeta terminada en',
    defaultPaymentMethod: 'Predeterminado',
} satisfies TranslationTable['paymentMethodList'];
