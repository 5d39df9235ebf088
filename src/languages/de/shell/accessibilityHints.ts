import type {TranslationTable} from '@src/languages/types';

export const accessibilityHints = {
    chatMessage: 'Chatnachricht',
    chatUserDisplayNames: 'Anzeigenamen der Chatmitglieder',
    chatWelcomeMessage: 'Begrüßungsnachricht des Chats',
    lastChatMessagePreview: 'Vorschau der letzten Chatnachricht',
    navigateToChatsList: 'Zurück zur Liste der Chats',
    navigatesToChat: 'Öffnet einen Chat',
    newMessageLineIndicator: 'Markierung für neue Nachrichten',
    preStyledText: 'Vorformatierter Text',
    scrollToNewestMessages: 'Zu den neuesten Nachrichten scrollen',
    viewAttachment: 'Anhang anzeigen',
    workspaceName: 'Name des Arbeitsbereichs',
} satisfies TranslationTable['accessibilityHints'];
