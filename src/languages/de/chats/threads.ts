/*
 * Holds German wording for threads and their link back to the parent chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const threads = {
    from: 'Von',
    in: 'in',
    // Reports "A" and workspace "B" give "Von A in B"; equal names give just "Von A".
    parentNavigationSummary: ({reportName = '', workspaceName}) =>
        `Von ${reportName}${workspaceName && workspaceName !== reportName ? ` in ${workspaceName}` : ''}`,
    replies: 'Antworten',
    reply: 'Antwort',
    thread: 'Thread',
} satisfies TranslationTable['threads'];
