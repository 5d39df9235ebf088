/*
 * Labels in Italian how often a user is notified of new messages, from immediately to daily, muted
 * or hidden.
 */
import type {TranslationTable} from '@src/languages/types';

export const notificationPreferencesPage = {
    header: 'Preferenze di notifica',
    label: 'Avvisami dei nuovi messaggi',
    notificationPreferences: {
        always: 'Immediatamente',
        daily: 'Quotidiano',
        hidden: 'Nascosto',
        mute: 'Disattiva audio',
    },
} satisfies TranslationTable['notificationPreferencesPage'];
