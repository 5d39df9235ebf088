/*
 * German texts for ordering a physical card: the user enters a legal name, phone number and
 * delivery address, then confirms them before the card is shipped. The action label and the header
 * share one wording, so change both together to keep them alike.
 */
import type {TranslationTable} from '@src/languages/types';

export const getPhysicalCard = {
    address: 'Adresse',
    addressMessage: 'Geben Sie Ihre Lieferadresse ein.',
    city: 'Ort',
    confirmMessage: 'Bitte bestätigen Sie unten Ihre Angaben.',
    country: 'Land',
    estimatedDeliveryMessage: 'Ihre physische Karte kommt in 2-3 Werktagen an.',
    getPhysicalCard: 'Physische Karte erhalten',
    header: 'Physische Karte erhalten',
    legalFirstName: 'Amtlicher Vorname',
    legalLastName: 'Amtlicher Nachname',
    legalName: 'Amtlicher Name',
    nameMessage: 'Geben Sie Ihren Vor- und Nachnamen so ein, wie er auf Ihrer Karte stehen soll.',
    next: 'Weiter',
    phoneMessage: 'Geben Sie Ihre Telefonnummer ein.',
    phoneNumber: 'Telefonnummer',
    shipCard: 'Karte versenden',
    state: 'Bundesstaat',
    streetAddress: 'Straße und Hausnummer',
    zipPostcode: 'Postleitzahl',
} satisfies TranslationTable['getPhysicalCard'];
