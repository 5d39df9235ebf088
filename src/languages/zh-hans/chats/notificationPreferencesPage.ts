/*
 * Labels the notification choices in Chinese; the nested keys stand for settings, so `always`
 * reads as "immediately".
 */
import type {TranslationTable} from '@src/languages/types';

export const notificationPreferencesPage = {
    header: '通知偏好设置',
    label: '通知我新消息',
    notificationPreferences: {
        always: '立即',
        daily: '每日',
        hidden: '隐藏',
        mute: '静音',
    },
} satisfies TranslationTable['notificationPreferencesPage'];
