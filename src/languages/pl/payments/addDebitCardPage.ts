/*
 * Supplies the Polish labels, validation errors and success notice for the debit card form. Plain
 * strings only; the checks themselves are done elsewhere.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some names occur twice: debitCardNumber at the top level is the field's label, while the one
 * under error is the message for a bad value. Keep both, since they sit at different paths in the
 * table.
 */
export const addDebitCardPage = {
    addADebitCard: 'Dodaj kartę debetową',
    billingAddress: 'Adres rozliczeniowy',
    cvv: 'CVV',
    debitCardNumber: 'Numer karty debetowej',
    error: {
        addressCity: 'Wprowadź miasto',
        addressState: 'Wybierz stan',
        addressStreet: 'Wprowadź prawidłowy adres rozliczeniowy, który nie jest skrytką pocztową',
        addressZipCode: 'Wprowadź prawidłowy kod pocztowy',
        debitCardNumber: 'Wprowadź prawidłowy numer karty debetowej',
        expirationDate: 'Wybierz prawidłową datę ważności',
        genericFailureMessage: 'Wystąpił błąd podczas dodawania karty. Spróbuj ponownie.',
        invalidName: 'Imię i nazwisko może zawierać tylko litery',
        password: 'Wprowadź hasło do Tallivo',
        securityCode: 'Wprowadź prawidłowy kod zabezpieczający',
    },
    expiration: 'Data ważności',
    expirationDate: 'MMRR',
    growlMessageOnSave: 'Karta debetowa została dodana',
    nameOnCard: 'Imię i nazwisko na karcie',
    tallivoPassword: 'Hasło do Tallivo',
} satisfies TranslationTable['addDebitCardPage'];
