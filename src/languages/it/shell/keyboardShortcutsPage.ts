/*
 * Provides Italian descriptions of the keyboard shortcuts. The key combinations are not part of
 * these strings, so whoever shows the list has to pair each description with its keys through the
 * names under shortcuts.
 */
import type {TranslationTable} from '@src/languages/types';

export const keyboardShortcutsPage = {
    subtitle: 'Risparmia tempo con queste comode scorciatoie da tastiera:',
    title: 'Scorciatoie da tastiera',
    shortcuts: {
        copy: 'Copia messaggio',
        enterMessage: 'Vai ai pulsanti di un messaggio',
        escape: 'Chiudi le finestre di dialogo',
        markAllMessagesAsRead: 'Segna tutti i messaggi come letti',
        newChat: 'Avvia una nuova chat',
        openDebug: 'Apri le preferenze di test',
        openShortcutDialog: 'Apri le scorciatoie da tastiera',
        search: 'Cerca',
    },
} satisfies TranslationTable['keyboardShortcutsPage'];
