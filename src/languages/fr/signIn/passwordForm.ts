/*
 * French wording for signing in with a password and, where it is enabled, a two-factor code.
 * Prompts for fields left empty sit at the top level, while answers to a failed attempt are
 * grouped under `error`, with `fallback` as the general message.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * `incorrectPassword` blames the password alone, while `incorrectLoginOrPassword` leaves open
 * which of the two is wrong, so swapping them changes what the user learns. `accountLocked`
 * promises a wait of one hour and `unableToResetPassword` says a new link was sent; both texts
 * have to change if that behaviour does.
 */
export const passwordForm = {
    enterYourTwoFactorAuthenticationCodeToContinue: "Entrez votre code d'authentification à deux facteurs pour continuer",
    error: {
        accountLocked: 'Votre compte a été verrouillé après trop de tentatives infructueuses. Veuillez réessayer dans 1 heure.',
        fallback: 'Un problème est survenu. Veuillez réessayer plus tard.',
        incorrect2fa: "Code d'authentification à deux facteurs incorrect. Veuillez réessayer.",
        incorrectLoginOrPassword: 'Identifiant ou mot de passe incorrect. Veuillez réessayer.',
        incorrectPassword: 'Mot de passe incorrect. Veuillez réessayer.',
        invalidLoginOrPassword: 'Identifiant ou mot de passe invalide. Veuillez réessayer ou réinitialiser votre mot de passe.',
        noAccess: "Vous n'avez pas accès à cette application. Veuillez ajouter votre nom d'utilisateur GitHub pour obtenir l'accès.",
        twoFactorAuthenticationEnabled:
            "Vous avez activé l'authentification à deux facteurs sur ce compte. Veuillez vous connecter en utilisant votre e-mail ou votre numéro de téléphone.",
        unableToResetPassword:
            "Nous n'avons pas pu changer votre mot de passe. Cela est probablement dû à un lien de réinitialisation de mot de passe expiré dans un ancien e-mail de réinitialisation de mot de passe. Nous vous avons envoyé un nouveau lien par e-mail afin que vous puissiez réessayer. Vérifiez votre boîte de réception et votre dossier de spam ; il devrait arriver dans quelques minutes.",
    },
    forgot: 'Oublié ?',
    pleaseFillOutAllFields: 'Veuillez remplir tous les champs',
    pleaseFillPassword: 'Veuillez entrer votre mot de passe',
    pleaseFillTwoFactorAuth: 'Veuillez entrer votre code de double authentification',
    requiredWhen2FAEnabled: "Requis lorsque l'authentification à deux facteurs est activée",
} satisfies TranslationTable['passwordForm'];
