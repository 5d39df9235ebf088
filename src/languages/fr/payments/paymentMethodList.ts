/*
 * Supplies the French wording for a list of payment methods, including the labels for adding one
 * and marking the default.
 */
import type {TranslationTable} from '@src/languages/types';

export const paymentMethodList = {
    accountLastFour: 'Se terminant par',
    addFirstPaymentMethod: "Ajoutez une méthode de paiement pour envoyer et recevoir des paiements directement dans l'application.",
    addNewBankAccount: 'Ajouter un compte bancaire',
    addNewDebitCard: 'Ajouter une carte de débit',
    addPaymentMethod: 'Ajouter un mode de paiement',
    // Inserts the digits after a bullet: lastFour '6789' gives 'Compte bancaire • 6789'. Nothing
    // is trimmed, so pass only the final digits.
    bankAccountLastFour: ({lastFour}) => `Compte bancaire • ${lastFour}`,
    cardLastFour: 'Carte se terminant par',
    defaultPaymentMethod: 'Par défaut',
} satisfies TranslationTable['paymentMethodList'];
