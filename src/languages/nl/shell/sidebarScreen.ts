/*
 * Supplies the Dutch wording for the sidebar with its chat list and floating action button. An
 * empty list has two texts that must not be swapped: emptyInbox is for a user with no chats yet,
 * while emptyInboxInFocus explains that other chats may be hidden because only unread and pinned
 * ones are shown. The Explained entries repeat an action with a note that it belongs to the
 * floating button.
 */
import type {TranslationTable} from '@src/languages/types';

export const sidebarScreen = {
    buttonFind: 'Zoek iets...',
    buttonMySettings: 'Mijn instellingen',
    chatPinned: 'Chat vastgezet',
    draftedMessage: 'Opgesteld bericht',
    emptyInbox: {
        subtitle: 'Schrijf een collega, of iemand die hier nog niet is.',
        title: 'Nog geen chats',
    },
    emptyInboxInFocus: {
        subtitle: 'Je ziet alleen ongelezen en vastgezette chats. In je voorkeuren kun je ze allemaal weer tonen.',
        title: 'Je bent helemaal bij',
    },
    fabNewChat: 'Chat starten',
    fabNewChatExplained: 'Start chat (Zwevende actie)',
    fabScanReceiptExplained: 'Bon scannen (Zwevende actie)',
    listOfChatMessages: 'Lijst van chatberichten',
    listOfChats: 'Lijst van chats',
    redirectToTallivoClassicModal: {
        description:
            'We zijn nog een paar onderdelen van New Tallivo aan het verfijnen om aan uw specifieke setup te voldoen. Ga in de tussentijd naar Tallivo Classic.',
        title: 'Binnenkort beschikbaar',
    },
    tooltip: 'Begin hier!',
    worldmend: 'Worldmend',
} satisfies TranslationTable['sidebarScreen'];
