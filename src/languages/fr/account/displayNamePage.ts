/*
 * Holds the French display name heading and its profile visibility note.
 */
import type {TranslationTable} from '@src/languages/types';

export const displayNamePage = {
    headerTitle: "Nom d'affichage",
    isShownOnProfile: "Votre nom d'affichage apparaît sur votre profil.",
} satisfies TranslationTable['displayNamePage'];
