/*
 * Japanese text for a failed data load; the subtitle ends by introducing a contact that must
 * follow.
 */
import type {TranslationTable} from '@src/languages/types';

export const openAppFailureModal = {
    refreshAndTryAgain: '再読み込みして、もう一度お試しください',
    subtitle: '一部のデータを読み込めませんでした。問題は通知されており、現在調査中です。解決しない場合のお問い合わせ先:',
    title: '問題が発生しました...',
} satisfies TranslationTable['openAppFailureModal'];
