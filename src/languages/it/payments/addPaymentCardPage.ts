/*
 * Italian texts for the form that adds a payment card, with labels at the top level and validation
 * messages under error. Its keys are specific to payment cards where the card type matters, such
 * as paymentCardNumber.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The outer expirationDate is a format hint, with the field's label in expiration; the one in
 * error is the message for a bad date. MM/AA includes the slash, so March 2027 is written 03/27.
 */
export const addPaymentCardPage = {
    addAPaymentCard: 'Aggiungi una carta di pagamento',
    billingAddress: 'Indirizzo di fatturazione',
    cvv: 'CVV',
    error: {
        addressCity: 'Inserisci una città',
        addressState: 'Seleziona uno stato',
        addressStreet: 'Inserisci un indirizzo di fatturazione valido che non sia una casella postale',
        addressZipCode: 'Inserisci un codice postale valido',
        expirationDate: 'Seleziona una data di scadenza valida',
        genericFailureMessage: "Si è verificato un errore durante l'aggiunta della carta. Riprova.",
        invalidName: 'Il nome può contenere solo lettere',
        password: 'Inserisci la tua password Tallivo',
        paymentCardNumber: 'Inserisci un numero di carta valido',
        securityCode: 'Inserisci un codice di sicurezza valido',
    },
    expiration: 'Data di scadenza',
    expirationDate: 'MM/AA',
    growlMessageOnSave: 'La tua carta di pagamento è stata aggiunta',
    nameOnCard: 'Nome sulla carta',
    paymentCardNumber: 'Numero della carta',
    tallivoPassword: 'Password Tallivo',
} satisfies TranslationTable['addPaymentCardPage'];
