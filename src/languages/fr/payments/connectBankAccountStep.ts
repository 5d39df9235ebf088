/*
 * Supplies the French wording for validating a bank account with small test transactions, whose
 * amounts the user types back. It also covers the lockout after too many wrong attempts and the
 * prompt to turn on two-factor authentication.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The example amount 1,51 uses the French decimal comma. The description announces three
 * transactions in both word and figure, so keep the two in step.
 */
export const connectBankAccountStep = {
    description:
        'Dans un délai de 1 à 2 jours ouvrables, nous enverrons trois (3) petites transactions sur votre compte bancaire sous un nom tel que "Tallivo, Inc. Validation".',
    descriptionCTA: 'Veuillez entrer le montant de chaque transaction dans les champs ci-dessous. Exemple : 1,51.',
    enable2FAText:
        'Nous prenons votre sécurité au sérieux. Veuillez configurer la 2FA dès maintenant pour renforcer la protection de votre compte.',
    enable2FATitle: "Évitez la fraude, activez l'authentification à deux facteurs (2FA)",
    letsChatText: 'Presque terminé ! Nous avons besoin de votre aide pour vérifier quelques dernières informations par chat. Prêt ?',
    maxAttemptsReached: 'La validation de ce compte bancaire a été désactivée en raison de trop nombreuses tentatives incorrectes.',
    secureYourAccount: 'Sécurisez votre compte',
    validateButtonText: 'Valider',
    validateYourBankAccount: 'Validez votre compte bancaire',
    validationInputLabel: 'Transaction',
} satisfies TranslationTable['connectBankAccountStep'];
