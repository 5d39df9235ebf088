/*
 * Supplies the French labels, validation errors and success notice of a form for adding a payment
 * card. It is a separate table from the debit card one, so wording shared by the two forms has to
 * be changed in both places.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * As in the debit card table, expiration is the label and expirationDate the format hint, here
 * written with a slash. The error entry genericFailureMessage covers a failed save, while its
 * siblings each concern one field.
 */
export const addPaymentCardPage = {
    addAPaymentCard: 'Ajouter une carte de paiement',
    billingAddress: 'Adresse de facturation',
    cvv: 'CVV',
    error: {
        addressCity: 'Veuillez entrer une ville',
        addressState: 'Veuillez sélectionner un état',
        addressStreet: "Veuillez entrer une adresse de facturation valide qui n'est pas une boîte postale",
        addressZipCode: 'Veuillez entrer un code postal valide',
        expirationDate: "Veuillez sélectionner une date d'expiration valide",
        genericFailureMessage: "Une erreur s'est produite lors de l'ajout de votre carte. Veuillez réessayer.",
        invalidName: 'Le nom ne peut contenir que des lettres',
        password: 'Veuillez entrer votre mot de passe Tallivo',
        paymentCardNumber: 'Veuillez entrer un numéro de carte valide',
        securityCode: 'Veuillez entrer un code de sécurité valide',
    },
    expiration: "Date d'expiration",
    expirationDate: 'MM/AA',
    growlMessageOnSave: 'Votre carte de paiement a bien été ajoutée',
    nameOnCard: 'Nom sur la carte',
    paymentCardNumber: 'Numéro de carte',
    tallivoPassword: 'Mot de passe Tallivo',
} satisfies TranslationTable['addPaymentCardPage'];
