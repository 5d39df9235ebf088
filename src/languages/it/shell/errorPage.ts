/*
 * Provides Italian text for a failed request or an invalid search.
 */
import type {TranslationTable} from '@src/languages/types';

export const errorPage = {
    subtitle: 'Non è stato possibile completare la richiesta. Riprova più tardi.',
    // With isBreakLine true a newline follows "Oops... ", so the display must preserve line
    // breaks.
    title: ({isBreakLine}) => `Oops... ${isBreakLine ? '\n' : ''}Qualcosa è andato storto`,
    wrongTypeSubtitle: 'Questa ricerca non è valida. Prova a modificare i criteri.',
} satisfies TranslationTable['errorPage'];
