/*
 * Does for a payment card what addDebitCardPage does for a debit card, with its own heading, card
 * number text and success notice.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The address, name and password messages repeat those of the debit card form word for word. The
 * two objects share nothing in code, so a wording change has to be made in each.
 */
export const addPaymentCardPage = {
    addAPaymentCard: 'Dodaj kartę płatniczą',
    billingAddress: 'Adres rozliczeniowy',
    cvv: 'CVV',
    error: {
        addressCity: 'Wprowadź miasto',
        addressState: 'Wybierz stan',
        addressStreet: 'Wprowadź prawidłowy adres rozliczeniowy, który nie jest skrytką pocztową',
        addressZipCode: 'Wprowadź prawidłowy kod pocztowy',
        expirationDate: 'Wybierz prawidłową datę ważności',
        genericFailureMessage: 'Wystąpił błąd podczas dodawania karty. Spróbuj ponownie.',
        invalidName: 'Imię i nazwisko może zawierać tylko litery',
        password: 'Wprowadź hasło do Tallivo',
        paymentCardNumber: 'Wprowadź prawidłowy numer karty',
        securityCode: 'Wprowadź prawidłowy kod zabezpieczający',
    },
    expiration: 'Data ważności',
    expirationDate: 'MM/RR',
    growlMessageOnSave: 'Karta płatnicza została dodana',
    nameOnCard: 'Imię i nazwisko na karcie',
    paymentCardNumber: 'Numer karty',
    tallivoPassword: 'Hasło do Tallivo',
} satisfies TranslationTable['addPaymentCardPage'];
