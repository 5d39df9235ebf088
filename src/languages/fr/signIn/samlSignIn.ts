/*
 * French text shown while the user is being redirected to their company's single sign-on page.
 */
import type {TranslationTable} from '@src/languages/types';

export const samlSignIn = {
    launching: "Lancement de l'authentification unique...",
    oneMoment: 'Un instant, nous vous redirigeons vers la page de connexion de votre entreprise.',
} satisfies TranslationTable['samlSignIn'];
