/*
 * Supplies the Portuguese thread labels and a line naming a thread's origin.
 */
import type {TranslationTable} from '@src/languages/types';

export const threads = {
    from: 'De',
    in: 'em',
    // The workspace is added when present and different from reportName: "Geral" and "Acme" give
    // "De Geral em Acme", while "Acme" twice gives "De Acme".
    parentNavigationSummary: ({reportName = '', workspaceName}) =>
        `De ${reportName}${workspaceName && workspaceName !== reportName ? ` em ${workspaceName}` : ''}`,
    replies: 'Respostas',
    reply: 'Resposta',
    thread: 'Tópico',
} satisfies TranslationTable['threads'];
