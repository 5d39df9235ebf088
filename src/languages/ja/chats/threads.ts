/*
 * Holds Japanese thread labels and builds the summary of where a thread came from.
 */
import type {TranslationTable} from '@src/languages/types';

export const threads = {
    from: '送信元',
    in: '場所:',
    // The workspace is dropped when missing or equal to reportName: 営業 and 経費 give 営業の経費から, but 営業
    // twice gives 営業から.
    parentNavigationSummary: ({reportName = '', workspaceName}) =>
        `${workspaceName && workspaceName !== reportName ? `${workspaceName}の` : ''}${reportName}から`,
    replies: '返信',
    reply: '返信',
    thread: 'スレッド',
} satisfies TranslationTable['threads'];
