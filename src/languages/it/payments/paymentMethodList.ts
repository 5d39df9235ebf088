/*
 * Labels payment methods in Italian and offers the actions for adding a bank account or debit
 * card.
 */
import type {TranslationTable} from '@src/languages/types';

export const paymentMethodList = {
    accountLastFour: 'Termina con',
    addFirstPaymentMethod: "Aggiungi un metodo di pagamento per inviare e ricevere pagamenti direttamente nell'app.",
    addNewBankAccount: 'Aggiungi nuovo conto bancario',
    addNewDebitCard: 'Aggiungi nuova carta di debito',
    addPaymentMethod: 'Aggiungi metodo di pagamento',
    // Puts the digits after a bullet exactly as passed: lastFour "1234" gives "Conto bancario •
    // 1234".
    bankAccountLastFour: ({lastFour}) => `Conto bancario • ${lastFour}`,
    cardLastFour: 'Carta che termina con',
    defaultPaymentMethod: 'Predefinito',
} satisfies TranslationTable['paymentMethodList'];
