/*
 * Chinese wording for a failed request or an invalid search.
 */
import type {TranslationTable} from '@src/languages/types';

export const errorPage = {
    subtitle: '您的请求无法完成。请稍后再试。',
    // A true isBreakLine puts a newline before “出现了问题”; otherwise the title stays on one line.
    title: ({isBreakLine}) => `抱歉... ${isBreakLine ? '\n' : ''}出现了问题`,
    wrongTypeSubtitle: '该搜索无效。请尝试调整您的搜索条件。',
} satisfies TranslationTable['errorPage'];
