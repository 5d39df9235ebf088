/*
 * Supplies the French labels, validation errors and success notice of a form for adding a debit
 * card. Field labels sit at the top level, while the messages for rejected input are grouped under
 * error.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some names occur at both levels with different meanings: debitCardNumber is the field label,
 * while error.debitCardNumber is the message for a bad value. The top-level expirationDate is the
 * format hint for month and year, not a label; the label is expiration.
 */
export const addDebitCardPage = {
    addADebitCard: 'Ajouter une carte de débit',
    billingAddress: 'Adresse de facturation',
    cvv: 'CVV',
    debitCardNumber: 'Numéro de carte de débit',
    error: {
        addressCity: 'Veuillez entrer une ville',
        addressState: 'Veuillez sélectionner un état',
        addressStreet: "Veuillez entrer une adresse de facturation valide qui n'est pas une boîte postale.",
        addressZipCode: 'Veuillez entrer un code postal valide',
        debitCardNumber: 'Veuillez saisir un numéro de carte de débit valide',
        expirationDate: "Veuillez sélectionner une date d'expiration valide",
        genericFailureMessage: "Une erreur s'est produite lors de l'ajout de votre carte. Veuillez réessayer.",
        invalidName: 'Le nom ne peut contenir que des lettres',
        password: 'Veuillez entrer votre mot de passe Tallivo',
        securityCode: 'Veuillez entrer un code de sécurité valide',
    },
    expiration: "Date d'expiration",
    expirationDate: 'MMAA',
    growlMessageOnSave: 'Votre carte de débit a été ajoutée avec succès',
    nameOnCard: 'Nom sur la carte',
    tallivoPassword: 'Mot de passe Tallivo',
} satisfies TranslationTable['addDebitCardPage'];
