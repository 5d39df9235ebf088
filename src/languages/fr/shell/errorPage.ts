/*
 * Holds the French text for a failed request or an invalid search.
 */
import type {TranslationTable} from '@src/languages/types';

export const errorPage = {
    subtitle: "Votre demande n'a pas pu être complétée. Veuillez réessayer plus tard.",
    // True puts a newline after "Oups... "; otherwise the title stays on one line.
    title: ({isBreakLine}) => `Oups... ${isBreakLine ? '\n' : ''}Quelque chose a mal tourné`,
    wrongTypeSubtitle: "Cette recherche n'est pas valide. Essayez de modifier vos critères de recherche.",
} satisfies TranslationTable['errorPage'];
