import type {TranslationTable} from '@src/languages/types';

export const addDebitCardPage = {
    addADebitCard: 'Fügen Sie eine Debitkarte hinzu',
    billingAddress: 'Rechnungsadresse',
    cvv: 'CVV',
    debitCardNumber: 'Debitkartennummer',
    error: {
        addressCity: 'Bitte geben Sie einen Ort ein',
        addressState: 'Bitte wählen Sie einen Bundesstaat aus',
        addressStreet: 'Bitte geben Sie eine gültige Rechnungsadresse ein (kein Postfach)',
        addressZipCode: 'Bitte geben Sie eine gültige Postleitzahl ein',
        debitCardNumber: 'Bitte geben Sie eine gültige Debitkartennummer ein',
        expirationDate: 'Bitte wählen Sie ein gültiges Ablaufdatum aus',
        genericFailureMessage: 'Beim Hinzufügen Ihrer Karte ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
        invalidName: 'Der Name darf nur Buchstaben enthalten',
        password: 'Bitte geben Sie Ihr Tallivo-Passwort ein',
        securityCode: 'Bitte geben Sie einen gültigen Sicherheitscode ein',
    },
    expiration: 'Ablaufdatum',
    expirationDate: 'MMJJ',
    growlMessageOnSave: 'Ihre Debitkarte wurde hinzugefügt',
    nameOnCard: 'Name auf der Karte',
    tallivoPassword: 'Tallivo-Passwort',
} satisfies TranslationTable['addDebitCardPage'];
