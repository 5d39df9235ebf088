/*
 * Japanese text for a failed request or an invalid search.
 */
import type {TranslationTable} from '@src/languages/types';

export const errorPage = {
    subtitle: 'リクエストを完了できませんでした。後でもう一度お試しください。',
    // With `isBreakLine` true, a newline splits the title after the opening exclamation; otherwise
    // it stays on one line.
    title: ({isBreakLine}) => `おっと... ${isBreakLine ? '\n' : ''}何かがうまくいきませんでした。`,
    wrongTypeSubtitle: 'この検索は無効です。検索条件を変更してください。',
} satisfies TranslationTable['errorPage'];
