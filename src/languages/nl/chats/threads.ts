/*
 * Supplies the Dutch labels for threads and the line that tells where a thread came from.
 */
import type {TranslationTable} from '@src/languages/types';

export const threads = {
    from: 'Van',
    in: 'in',
    // The workspace is left out when it is empty or equals the report name, which avoids "Van
    // Sales in Sales". With "Reis" and "Sales" the result is "Van Reis in Sales".
    parentNavigationSummary: ({reportName = '', workspaceName}) =>
        `Van ${reportName}${workspaceName && workspaceName !== reportName ? ` in ${workspaceName}` : ''}`,
    replies: 'Antwoorden',
    reply: 'Antwoord',
    thread: 'Discussie',
} satisfies TranslationTable['threads'];
