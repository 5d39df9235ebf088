/*
 * French wording for entering a magic code, an authenticator code or a recovery code. The magic
 * code errors tell apart an expired code, a wrong one and an empty field.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeForm = {
    enterAuthenticatorCode: "Veuillez entrer le code de votre application d'authentification",
    enterRecoveryCode: 'Veuillez entrer votre code de récupération',
    error: {
        expiredMagicCode: 'Ce code magique a expiré. Demandez-en un nouveau pour continuer.',
        incorrectMagicCode: 'Code magique incorrect ou invalide. Veuillez réessayer ou demander un nouveau code.',
        pleaseFillMagicCode: 'Veuillez entrer votre code magique',
        pleaseFillTwoFactorAuth: "Veuillez entrer votre code d'authentification à deux facteurs",
    },
    magicCodeNotReceived: "Vous n'avez pas reçu de code magique ?",
    // `timeRemaining` is inserted as given, so the caller formats it: "00:30" gives "dans 00:30".
    // Once an error has occurred, `requestNewCodeAfterErrorOccurred` makes the same offer without
    // a countdown.
    requestNewCode: ({timeRemaining}) => `Demander un nouveau code dans <a>${timeRemaining}</a>`,
    requestNewCodeAfterErrorOccurred: 'Demander un nouveau code',
    requiredWhen2FAEnabled: "Requis lorsque l'authentification à deux facteurs est activée",
} satisfies TranslationTable['validateCodeForm'];
