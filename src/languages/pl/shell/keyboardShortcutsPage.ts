/*
 * Polish wording for the list of keyboard shortcuts: a title and subtitle for the page, and one
 * short description per shortcut. The keys under shortcuts identify the actions and the texts hold
 * no key combinations.
 */
import type {TranslationTable} from '@src/languages/types';

export const keyboardShortcutsPage = {
    subtitle: 'Oszczędzaj czas dzięki tym skrótom klawiszowym:',
    title: 'Skróty klawiszowe',
    shortcuts: {
        copy: 'Kopiuj wiadomość',
        enterMessage: 'Przejdź do przycisków w wiadomości',
        escape: 'Zamknij okna dialogowe',
        markAllMessagesAsRead: 'Oznacz wszystkie wiadomości jako przeczytane',
        newChat: 'Rozpocznij nowy czat',
        openDebug: 'Otwórz preferencje testowe',
        openShortcutDialog: 'Otwórz skróty klawiszowe',
        search: 'Szukaj',
    },
} satisfies TranslationTable['keyboardShortcutsPage'];
