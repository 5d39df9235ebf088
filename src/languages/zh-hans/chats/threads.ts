/*
 * Chinese labels for threads and their origin.
 */
import type {TranslationTable} from '@src/languages/types';

export const threads = {
    from: '从',
    in: '位于',
    // The workspace is left out when empty or equal to reportName, so "A" in "A" reads 来自A.
    parentNavigationSummary: ({reportName = '', workspaceName}) =>
        `来自${workspaceName && workspaceName !== reportName ? `${workspaceName}中的` : ''}${reportName}`,
    replies: '回复',
    reply: '回复',
    thread: '话题',
} satisfies TranslationTable['threads'];
