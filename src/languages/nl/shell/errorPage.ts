/*
 * Supplies the Dutch wording for a failed request and for an invalid search.
 */
import type {TranslationTable} from '@src/languages/types';

export const errorPage = {
    subtitle: 'Uw verzoek kon niet worden voltooid. Probeer het later opnieuw.',
    // The space after the dots stays in both cases; a true isBreakLine adds a newline after it,
    // putting the second half on its own line.
    title: ({isBreakLine}) => `Oeps... ${isBreakLine ? '\n' : ''}Er is iets misgegaan`,
    wrongTypeSubtitle: 'Die zoekopdracht is ongeldig. Pas je zoekcriteria aan.',
} satisfies TranslationTable['errorPage'];
