/*
 * Holds the Portuguese labels for how new messages are announced: at once, daily, muted or hidden.
 */
import type {TranslationTable} from '@src/languages/types';

export const notificationPreferencesPage = {
    header: 'Preferências de notificações',
    label: 'Avisar sobre novas mensagens',
    notificationPreferences: {
        always: 'Imediatamente',
        daily: 'Diário',
        hidden: 'Oculto',
        mute: 'Silenciar',
    },
} satisfies TranslationTable['notificationPreferencesPage'];
