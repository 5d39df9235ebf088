/*
 * Supplies the Polish heading, label and option names for choosing how soon new messages in a chat
 * are announced, if at all.
 */
import type {TranslationTable} from '@src/languages/types';

export const notificationPreferencesPage = {
    header: 'Preferencje powiadomień',
    label: 'Powiadamiaj mnie o nowych wiadomościach',
    notificationPreferences: {
        always: 'Natychmiast',
        daily: 'Codziennie',
        hidden: 'Ukryty',
        mute: 'Wycisz',
    },
} satisfies TranslationTable['notificationPreferencesPage'];
