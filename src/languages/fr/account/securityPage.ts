/*
 * Holds the French security heading, return label and encouragement to enable two-factor
 * authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const securityPage = {
    goToSecurity: 'Revenir à la page de sécurité',
    subtitle: "Activez l'authentification à deux facteurs pour protéger votre compte.",
    title: 'Options de sécurité',
} satisfies TranslationTable['securityPage'];
