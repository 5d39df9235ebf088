/*
 * Spanish messages for a failed request or an invalid search.
 */
import type {TranslationTable} from '@src/languages/types';

export const errorPage = {
    subtitle: 'No se pudo completar tu solicitud. Por favor, inténtalo más tarde.',
    // A true isBreakLine moves 'Algo no ha ido bien' onto its own line.
    title: ({isBreakLine}) => `Ups... ${isBreakLine ? '\n' : ''}Algo no ha ido bien`,
    wrongTypeSubtitle: 'Esa búsqueda no es válida. Prueba a ajustar los criterios.',
} satisfies TranslationTable['errorPage'];
