/*
 * French wording for setting a password from an emailed link. A failed save and an invalid or
 * expired link both tell the user that a new link was sent, so these messages belong where one
 * really is.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * `newPasswordPrompt` repeats the length and character rules given in passwordPage; change both
 * together.
 */
export const setPasswordPage = {
    enterPassword: 'Entrez un mot de passe',
    newPasswordPrompt: 'Votre mot de passe doit comporter au moins 8 caractères, 1 lettre majuscule, 1 lettre minuscule et 1 chiffre.',
    passwordFormTitle: 'Bienvenue dans le nouveau Tallivo ! Veuillez définir votre mot de passe.',
    passwordNotSet: "Nous n'avons pas pu définir votre nouveau mot de passe. Nous vous avons envoyé un nouveau lien pour réessayer.",
    setPassword: 'Définir le mot de passe',
    setPasswordLinkInvalid:
        'Ce lien de réinitialisation de mot de passe est invalide ou a expiré. Un nouveau vous attend dans votre boîte de réception !',
    validateAccount: 'Vérifier le compte',
} satisfies TranslationTable['setPasswordPage'];
