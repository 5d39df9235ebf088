/*
 * Chinese wording for incomplete data loading; the subtitle ends at “请联系”, ready for a contact.
 */
import type {TranslationTable} from '@src/languages/types';

export const openAppFailureModal = {
    refreshAndTryAgain: '刷新并重试',
    subtitle: '我们未能加载您的所有数据。我们已收到通知，正在调查此问题。如果问题仍然存在，请联系',
    title: '出了点问题...',
} satisfies TranslationTable['openAppFailureModal'];
