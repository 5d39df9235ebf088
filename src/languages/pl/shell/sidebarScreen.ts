/*
 * Polish texts for the chat list, its search and settings buttons, and the floating buttons. An
 * empty list has two wordings: emptyInbox says there are no chats yet, while emptyInboxInFocus
 * explains that only unread and pinned chats are shown and that preferences bring back the rest.
 * The Explained variants add that the button is floating, which the short label leaves out.
 */
import type {TranslationTable} from '@src/languages/types';

export const sidebarScreen = {
    buttonFind: 'Znajdź coś...',
    buttonMySettings: 'Moje ustawienia',
    chatPinned: 'Czat przypięty',
    draftedMessage: 'Szkic wiadomości',
    emptyInbox: {
        subtitle: 'Napisz do współpracownika albo do kogoś, kogo jeszcze tu nie ma.',
        title: 'Nie ma jeszcze czatów',
    },
    emptyInboxInFocus: {
        subtitle: 'Widać tylko nieprzeczytane i przypięte czaty. Wszystkie przywrócisz w preferencjach.',
        title: 'Jesteś na bieżąco',
    },
    fabNewChat: 'Rozpocznij czat',
    fabNewChatExplained: 'Rozpocznij czat (przycisk pływający)',
    fabScanReceiptExplained: 'Skanuj paragon (przycisk pływający)',
    listOfChatMessages: 'Lista wiadomości na czacie',
    listOfChats: 'Lista czatów',
    redirectToTallivoClassicModal: {
        description: 'Wciąż dopracowujemy kilka elementów New Tallivo pod Twoją konfigurację. Na razie przejdź do Tallivo Classic.',
        title: 'Już wkrótce',
    },
    tooltip: 'Zacznij tutaj!',
    worldmend: 'Worldmend',
} satisfies TranslationTable['sidebarScreen'];
