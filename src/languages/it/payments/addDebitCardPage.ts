/*
 * Italian texts for the form that adds a debit card: field labels, the validation messages grouped
 * under error, and the notice shown after saving.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * debitCardNumber and expirationDate exist at two levels: inside error they are messages, outside
 * it a label and a format hint. The hint MMAA has no slash, so March 2027 is written 0327.
 */
export const addDebitCardPage = {
    addADebitCard: 'Aggiungi una carta di debito',
    billingAddress: 'Indirizzo di fatturazione',
    cvv: 'CVV',
    debitCardNumber: 'Numero della carta di debito',
    error: {
        addressCity: 'Inserisci una città',
        addressState: 'Seleziona uno stato',
        addressStreet: 'Inserisci un indirizzo di fatturazione valido che non sia una casella postale',
        addressZipCode: 'Inserisci un codice postale valido',
        debitCardNumber: 'Inserisci un numero di carta di debito valido',
        expirationDate: 'Seleziona una data di scadenza valida',
        genericFailureMessage: "Si è verificato un errore durante l'aggiunta della carta. Riprova.",
        invalidName: 'Il nome può contenere solo lettere',
        password: 'Inserisci la tua password Tallivo',
        securityCode: 'Inserisci un codice di sicurezza valido',
    },
    expiration: 'Data di scadenza',
    expirationDate: 'MMAA',
    growlMessageOnSave: 'La tua carta di debito è stata aggiunta',
    nameOnCard: 'Nome sulla carta',
    tallivoPassword: 'Password Tallivo',
} satisfies TranslationTable['addDebitCardPage'];
