/*
 * Labels in Japanese how soon new messages notify: at once, daily, muted or hidden.
 */
import type {TranslationTable} from '@src/languages/types';

export const notificationPreferencesPage = {
    header: '通知設定',
    label: '新しいメッセージの通知',
    notificationPreferences: {
        always: 'すぐに',
        daily: '毎日',
        hidden: '非表示',
        mute: 'ミュート',
    },
} satisfies TranslationTable['notificationPreferencesPage'];
