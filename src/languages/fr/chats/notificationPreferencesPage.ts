/*
 * French labels for how often new messages notify the user: immediately, daily, muted or hidden,
 * with mute and hidden kept as distinct choices.
 */
import type {TranslationTable} from '@src/languages/types';

export const notificationPreferencesPage = {
    header: 'Préférences de notification',
    label: 'Me notifier des nouveaux messages',
    notificationPreferences: {
        always: 'Immédiatement',
        daily: 'Quotidiennement',
        hidden: 'Masqué',
        mute: 'Muet',
    },
} satisfies TranslationTable['notificationPreferencesPage'];
