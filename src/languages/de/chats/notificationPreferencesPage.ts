/*
 * German notification settings; the nested keys are the settings, so "always" reads as immediately
 * and "daily" as once a day.
 */
import type {TranslationTable} from '@src/languages/types';

export const notificationPreferencesPage = {
    header: 'Benachrichtigungseinstellungen',
    label: 'Benachrichtige mich über neue Nachrichten',
    notificationPreferences: {
        always: 'Sofort',
        daily: 'Täglich',
        hidden: 'Ausgeblendet',
        mute: 'Stumm schalten',
    },
} satisfies TranslationTable['notificationPreferencesPage'];
