/*
 * Gives the French hint for an empty people list, pointing to the search field above it.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyList = {
    create: {
        subtitleText: "Saisissez un nom, un e-mail ou un numéro de téléphone ci-dessus pour trouver ou inviter quelqu'un.",
        title: "Personne pour l'instant",
    },
} satisfies TranslationTable['emptyList'];
