import type {TranslationTable} from '@src/languages/types';

export const threads = {
    from: '从',
    in: '位于',
    parentNavigationSummary: ({reportName = '', workspaceName}) =>
        `从${reportName}${workspaceName && workspaceName !== reportName ? `在${workspaceName}中` : ''}`,
    replies: '回复',
    reply: '回复',
    thread: '线程',
} satisfies TranslationTable['threads'];
