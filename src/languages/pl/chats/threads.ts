/*
 * Supplies the Polish thread labels and a line naming a thread's origin.
 */
import type {TranslationTable} from '@src/languages/types';

export const threads = {
    from: 'Od',
    in: 'w',
    // The workspace is dropped when it is missing or equal to reportName, which avoids "Od X w X".
    parentNavigationSummary: ({reportName = '', workspaceName}) =>
        `Od ${reportName}${workspaceName && workspaceName !== reportName ? ` w ${workspaceName}` : ''}`,
    replies: 'Odpowiedzi',
    reply: 'Odpowiedź',
    thread: 'Wątek',
} satisfies TranslationTable['threads'];
