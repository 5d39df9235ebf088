/*
 * Dutch texts for ordering a physical card: prompts for the name, phone number and shipping
 * address, the field labels that go with them, and a confirmation step with a delivery estimate of
 * 2-3 working days. The header and getPhysicalCard entries hold the same words, so rewording one
 * usually means rewording both.
 */
import type {TranslationTable} from '@src/languages/types';

export const getPhysicalCard = {
    address: 'Adres',
    addressMessage: 'Voer uw verzendadres in.',
    city: 'Plaats',
    confirmMessage: 'Bevestig hieronder uw gegevens.',
    country: 'Land',
    estimatedDeliveryMessage: 'Uw fysieke kaart zal binnen 2-3 werkdagen arriveren.',
    getPhysicalCard: 'Fysieke kaart aanvragen',
    header: 'Fysieke kaart aanvragen',
    legalFirstName: 'Wettelijke voornaam',
    legalLastName: 'Wettelijke achternaam',
    legalName: 'Wettelijke naam',
    nameMessage: 'Voer uw voor- en achternaam in zoals die op uw kaart komen te staan.',
    next: 'Volgende',
    phoneMessage: 'Voer uw telefoonnummer in.',
    phoneNumber: 'Telefoonnummer',
    shipCard: 'Kaart verzenden',
    state: 'Staat',
    streetAddress: 'Straat en huisnummer',
    zipPostcode: 'Postcode',
} satisfies TranslationTable['getPhysicalCard'];
