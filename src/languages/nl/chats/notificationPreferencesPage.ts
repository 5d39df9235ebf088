/*
 * Dutch labels for how soon new messages are notified; the key always is worded as "immediately",
 * beside daily, mute and hidden.
 */
import type {TranslationTable} from '@src/languages/types';

export const notificationPreferencesPage = {
    header: 'Meldingsvoorkeuren',
    label: 'Meld mij nieuwe berichten',
    notificationPreferences: {
        always: 'Onmiddellijk',
        daily: 'Dagelijks',
        hidden: 'Verborgen',
        mute: 'Dempen',
    },
} satisfies TranslationTable['notificationPreferencesPage'];
