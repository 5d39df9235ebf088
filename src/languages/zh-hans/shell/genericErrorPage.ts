/*
 * Chinese fallback error wording; the help text ends at “或联系”, leaving room for a contact to
 * follow.
 */
import type {TranslationTable} from '@src/languages/types';

export const genericErrorPage = {
    body: {
        helpTextValetor: '请关闭并重新打开应用，或联系',
    },
    cannotBeShown: '无法显示此内容。',
    refresh: '刷新',
    title: '糟糕，出了点问题！',
} satisfies TranslationTable['genericErrorPage'];
