/*
 * Translates notification settings into Spanish, where the wording gives frequency: always becomes
 * "immediately" and mute becomes "never".
 */
import type {TranslationTable} from '@src/languages/types';

export const notificationPreferencesPage = {
    header: 'Preferencias de avisos',
    label: 'Avisar sobre nuevos mensajes',
    notificationPreferences: {
        always: 'Inmediatamente',
        daily: 'Cada día',
        hidden: 'Oculto',
        mute: 'Nunca',
    },
} satisfies TranslationTable['notificationPreferencesPage'];
