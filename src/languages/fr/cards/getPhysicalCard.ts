/*
 * Supplies the French wording for ordering a physical card. The texts cover the steps of entering
 * a legal name, a phone number and a delivery address, then a confirmation that repeats the
 * delivery estimate of 2 to 3 working days. The header and the getPhysicalCard label share one
 * sentence under two keys, so a rewording has to touch both.
 */
import type {TranslationTable} from '@src/languages/types';

export const getPhysicalCard = {
    address: 'Adresse',
    addressMessage: 'Entrez votre adresse de livraison.',
    city: 'Ville',
    confirmMessage: 'Veuillez confirmer vos informations ci-dessous.',
    country: 'Pays',
    estimatedDeliveryMessage: 'Votre carte physique arrivera dans 2 à 3 jours ouvrables.',
    getPhysicalCard: 'Obtenir une carte physique',
    header: 'Obtenir une carte physique',
    legalFirstName: 'Prénom légal',
    legalLastName: 'Nom de famille légal',
    legalName: 'Nom légal',
    nameMessage: "Entrez vos prénom et nom tels qu'ils figureront sur votre carte.",
    next: 'Suivant',
    phoneMessage: 'Entrez votre numéro de téléphone.',
    phoneNumber: 'Numéro de téléphone',
    shipCard: 'Expédier la carte',
    state: 'État',
    streetAddress: 'Numéro et rue',
    zipPostcode: 'Code postal',
} satisfies TranslationTable['getPhysicalCard'];
