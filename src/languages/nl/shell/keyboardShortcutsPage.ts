/*
 * Supplies the Dutch title, introduction and action names for the list of keyboard shortcuts. The
 * entries say what a shortcut does but not which keys it uses, so rebinding a key needs no change
 * here.
 */
import type {TranslationTable} from '@src/languages/types';

export const keyboardShortcutsPage = {
    subtitle: 'Bespaar tijd met deze handige sneltoetsen:',
    title: 'Sneltoetsen',
    shortcuts: {
        copy: 'Bericht kopiëren',
        enterMessage: 'Naar de knoppen in een bericht gaan',
        escape: 'Vensters sluiten',
        markAllMessagesAsRead: 'Alle berichten als gelezen markeren',
        newChat: 'Nieuwe chat starten',
        openDebug: 'Testvoorkeuren openen',
        openShortcutDialog: 'Sneltoetsen openen',
        search: 'Zoeken',
    },
} satisfies TranslationTable['keyboardShortcutsPage'];
