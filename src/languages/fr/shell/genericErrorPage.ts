/*
 * Holds the French fallback text for an unexpected failure; helpTextValetor ends at "contacter",
 * so a contact must follow it.
 */
import type {TranslationTable} from '@src/languages/types';

export const genericErrorPage = {
    body: {
        helpTextValetor: "Veuillez fermer puis rouvrir l'application, ou contacter",
    },
    cannotBeShown: "Impossible d'afficher cet élément.",
    refresh: 'Actualiser',
    title: 'Oh non, un problème est survenu !',
} satisfies TranslationTable['genericErrorPage'];
