/*
 * Supplies Japanese wording that introduces focus mode.
 */
import type {TranslationTable} from '@src/languages/types';

export const focusModeUpdateModal = {
    // Needs HTML rendering, since priorityModePageUrl becomes a link target.
    prompt: ({priorityModePageUrl}) =>
        `未読のチャットや対応が必要なチャットだけを表示して、見落としを防ぎましょう。<a href="${priorityModePageUrl}">設定</a>でいつでも変更できます。`,
    title: '#focusモードへようこそ！',
} satisfies TranslationTable['focusModeUpdateModal'];
