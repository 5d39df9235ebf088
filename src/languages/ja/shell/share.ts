/*
 * Japanese texts for sharing a file into the app, including an unreadable one.
 */
import type {TranslationTable} from '@src/languages/types';

export const share = {
    messageInputLabel: 'メッセージ',
    nothingToShare: 'ファイルを読み取れませんでした。もう一度Tallivoに共有してください。',
    shareToTallivo: 'Tallivoに共有',
} satisfies TranslationTable['share'];
