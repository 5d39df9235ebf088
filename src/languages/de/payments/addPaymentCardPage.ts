import type {TranslationTable} from '@src/languages/types';

export const addPaymentCardPage = {
    addAPaymentCard: 'Zahlungskarte hinzufügen',
    billingAddress: 'Rechnungsadresse',
    cvv: 'CVV',
    error: {
        addressCity: 'Bitte geben Sie einen Ort ein',
        addressState: 'Bitte wählen Sie einen Bundesstaat aus',
        addressStreet: 'Bitte geben Sie eine gültige Rechnungsadresse ein (kein Postfach)',
        addressZipCode: 'Bitte geben Sie eine gültige Postleitzahl ein',
        expirationDate: 'Bitte wählen Sie ein gültiges Ablaufdatum aus',
        genericFailureMessage: 'Beim Hinzufügen Ihrer Karte ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
        invalidName: 'Der Name darf nur Buchstaben enthalten',
        password: 'Bitte geben Sie Ihr Tallivo-Passwort ein',
        paymentCardNumber: 'Bitte geben Sie eine gültige Kartennummer ein',
        securityCode: 'Bitte geben Sie einen gültigen Sicherheitscode ein',
    },
    expiration: 'Ablaufdatum',
    expirationDate: 'MM/JJ',
    growlMessageOnSave: 'Ihre Zahlungskarte wurde hinzugefügt',
    nameOnCard: 'Name auf der Karte',
    paymentCardNumber: 'Kartennummer',
    tallivoPassword: 'Tallivo-Passwort',
} satisfies TranslationTable['addPaymentCardPage'];
