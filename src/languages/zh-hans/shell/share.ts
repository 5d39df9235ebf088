/*
 * Chinese wording for sharing a file into the app.
 */
import type {TranslationTable} from '@src/languages/types';

export const share = {
    messageInputLabel: '消息',
    nothingToShare: '无法读取该文件。请重新分享到Tallivo。',
    shareToTallivo: '分享到Tallivo',
} satisfies TranslationTable['share'];
