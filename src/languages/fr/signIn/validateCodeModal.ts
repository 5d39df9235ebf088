/*
 * French wording for showing a magic code and for the results around it: code expired, sign-in
 * done, or two-factor code still needed. The user is mostly sent back to the tab or device where
 * sign-in began.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * `or` starts with its comma, so it attaches directly to the text before it.
 */
export const validateCodeModal = {
    description: 'Entrez-le là où vous avez commencé à vous connecter.',
    expiredCodeDescription: "Retournez sur l'appareil d'origine et demandez un nouveau code",
    expiredCodeTitle: 'Code magique expiré',
    or: ', ou',
    requestOneHere: 'demandez-en un ici',
    signInHere: 'Se connecter plutôt ici',
    successfulSignInDescription: "Retournez à votre onglet d'origine pour continuer.",
    successfulSignInTitle: 'Vous êtes connecté !',
    tfaRequiredDescription: "Veuillez entrer le code d'authentification à deux facteurs là où vous essayez de vous connecter.",
    tfaRequiredTitle: 'Authentification à deux facteurs requise',
    title: 'Voici votre code magique',
} satisfies TranslationTable['validateCodeModal'];
