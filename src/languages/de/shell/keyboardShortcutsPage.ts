/*
 * German title, subtitle and descriptions for the list of keyboard shortcuts.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The descriptions name only the action, not the keys that trigger it, so changing a key
 * combination needs no edit to these strings.
 */
export const keyboardShortcutsPage = {
    subtitle: 'Sparen Sie Zeit mit diesen praktischen Tastenkürzeln:',
    title: 'Tastenkürzel',
    shortcuts: {
        copy: 'Nachricht kopieren',
        enterMessage: 'Zu den Schaltflächen einer Nachricht gehen',
        escape: 'Dialoge schließen',
        markAllMessagesAsRead: 'Alle Nachrichten als gelesen markieren',
        newChat: 'Neuen Chat starten',
        openDebug: 'Testeinstellungen öffnen',
        openShortcutDialog: 'Tastenkürzel anzeigen',
        search: 'Suchen',
    },
} satisfies TranslationTable['keyboardShortcutsPage'];
