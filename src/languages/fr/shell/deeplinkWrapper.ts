/*
 * Gives the French text for handing a browser session over to the desktop app, with retry, web and
 * sign-in fallbacks.
 */
import type {TranslationTable} from '@src/languages/types';

export const deeplinkWrapper = {
    continueInWeb: "continuer dans l'application web",
    doNotSeePrompt: "La fenêtre ne s'affiche pas ?",
    expired: 'Votre session a expiré.',
    launching: 'Lancement de Tallivo',
    // The quoted button name « Ouvrir le lien » has to match what the prompt displays.
    loggedInAs: ({email}) =>
        `Vous êtes connecté en tant que ${email}. Choisissez « Ouvrir le lien » dans la fenêtre pour vous connecter à l'application de bureau avec ce compte.`,
    or: ', ou',
    signIn: 'Veuillez vous reconnecter.',
    tryAgain: 'Réessayer',
} satisfies TranslationTable['deeplinkWrapper'];
