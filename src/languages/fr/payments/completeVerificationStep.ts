/*
 * Supplies the French wording for the last confirmations before a bank account is verified. Two
 * statements must be accepted, one on accuracy and one on authority over the account, and each has
 * a matching entry ending in Error for when it is not.
 */
import type {TranslationTable} from '@src/languages/types';

export const completeVerificationStep = {
    certifyTrueAndAccurate: 'Je certifie que les informations fournies sont vraies et exactes',
    certifyTrueAndAccurateError: "Veuillez certifier que l'information est vraie et exacte.",
    completeVerification: 'Terminer la vérification',
    confirmAgreements: 'Veuillez confirmer les accords ci-dessous.',
    isAuthorizedToUseBankAccount: "Je suis autorisé à utiliser ce compte bancaire professionnel pour les dépenses de l'entreprise",
    isAuthorizedToUseBankAccountError: "Vous devez être un dirigeant autorisé à gérer le compte bancaire de l'entreprise.",
    termsAndConditions: 'termes et conditions',
} satisfies TranslationTable['completeVerificationStep'];
