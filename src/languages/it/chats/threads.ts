/*
 * Supplies the Italian labels for message threads and their origin line.
 */
import type {TranslationTable} from '@src/languages/types';

export const threads = {
    from: 'Da',
    in: 'in',
    // The workspace is left out when it equals reportName, which avoids "Da Alfa in Alfa".
    parentNavigationSummary: ({reportName = '', workspaceName}) =>
        `Da ${reportName}${workspaceName && workspaceName !== reportName ? ` in ${workspaceName}` : ''}`,
    replies: 'Risposte',
    reply: 'Risposta',
    thread: 'Thread',
} satisfies TranslationTable['threads'];
