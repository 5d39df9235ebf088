/*
 * Labels threads and replies in Spanish and words the line that leads back to the parent.
 */
import type {TranslationTable} from '@src/languages/types';

export const threads = {
    from: 'De',
    in: 'en',
    // A workspace named like the report is left out: "Sala" and "Norte" give "De Sala en Norte",
    // "Sala" twice gives "De Sala".
    parentNavigationSummary: ({reportName = '', workspaceName}) =>
        `De ${reportName}${workspaceName && workspaceName !== reportName ? ` en ${workspaceName}` : ''}`,
    replies: 'Respuestas',
    reply: 'Respuesta',
    thread: 'Hilo',
} satisfies TranslationTable['threads'];
