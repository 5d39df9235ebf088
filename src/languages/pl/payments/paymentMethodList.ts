/*
 * Polish texts for the list of payment methods and for adding bank accounts and debit cards.
 */
import type {TranslationTable} from '@src/languages/types';

export const paymentMethodList = {
    accountLastFour: 'Końcówka',
    addFirstPaymentMethod: 'Dodaj metodę płatności, aby wysyłać i odbierać płatności bezpośrednio w aplikacji.',
    addNewBankAccount: 'Dodaj nowe konto bankowe',
    addNewDebitCard: 'Dodaj nową kartę debetową',
    addPaymentMethod: 'Dodaj metodę płatności',
    // Pass the digits as text to keep leading zeros: '0042' gives "Konto bankowe • 0042", while
    // the number 42 would show only two digits.
    bankAccountLastFour: ({lastFour}) => `Konto bankowe • ${lastFour}`,
    cardLastFour: 'Karta kończąca się na',
    defaultPaymentMethod: 'Domyślne',
} satisfies TranslationTable['paymentMethodList'];
