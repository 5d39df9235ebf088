/*
 * German text for the sidebar: search, settings, chat list labels, the floating buttons and the
 * notice that sends some users to the classic app.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Two texts cover a list without chats. emptyInbox means there are none yet, while
 * emptyInboxInFocus means the filter hides the rest, so it points to the settings. Using the first
 * in focus mode would wrongly tell users they have no chats.
 */
export const sidebarScreen = {
    buttonFind: 'Etwas finden...',
    buttonMySettings: 'Meine Einstellungen',
    chatPinned: 'Chat angeheftet',
    draftedMessage: 'Nachrichtenentwurf',
    emptyInbox: {
        subtitle: 'Schreiben Sie einem Kollegen oder jemandem, der noch nicht hier ist.',
        title: 'Noch keine Chats',
    },
    emptyInboxInFocus: {
        subtitle: 'Es werden nur ungelesene und angeheftete Chats angezeigt. In Ihren Einstellungen können Sie wieder alle einblenden.',
        title: 'Alles erledigt',
    },
    fabNewChat: 'Chat starten',
    fabNewChatExplained: 'Chat starten (schwebende Schaltfläche)',
    fabScanReceiptExplained: 'Beleg scannen (schwebende Schaltfläche)',
    listOfChatMessages: 'Liste der Chatnachrichten',
    listOfChats: 'Liste der Chats',
    redirectToTallivoClassicModal: {
        description:
            'Wir optimieren noch ein paar Details von New Tallivo, um Ihre spezifische Einrichtung zu berücksichtigen. In der Zwischenzeit gehen Sie zu Tallivo Classic.',
        title: 'Demnächst verfügbar',
    },
    tooltip: 'Hier starten!',
    worldmend: 'Worldmend',
} satisfies TranslationTable['sidebarScreen'];
