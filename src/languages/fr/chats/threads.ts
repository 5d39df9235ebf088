/*
 * Supplies the French wording for threads. The fixed labels are plain strings, while the summary
 * of where a thread comes from is built on call.
 */
import type {TranslationTable} from '@src/languages/types';

export const threads = {
    from: 'De',
    in: 'dans',
    // The workspace part is added only when it is non-empty and differs from the report name,
    // which avoids saying the same name twice. 'Budget' with 'Nord' gives "De Budget dans Nord";
    // 'Nord' with 'Nord' gives "De Nord". A missing reportName becomes an empty string, not the
    // word "undefined".
    parentNavigationSummary: ({reportName = '', workspaceName}) =>
        `De ${reportName}${workspaceName && workspaceName !== reportName ? ` dans ${workspaceName}` : ''}`,
    replies: 'Réponses',
    reply: 'Réponse',
    thread: 'Fil de discussion',
} satisfies TranslationTable['threads'];
