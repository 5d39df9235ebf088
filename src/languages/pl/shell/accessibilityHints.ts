/*
 * Polish labels and hints for chats, messages, attachments and workspaces, worded for assistive
 * technology.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some entries name an element, such as "Podgląd ostatniej wiadomości", and others say what
 * activating it does, such as "Otwiera czat". Keep that difference when rewording.
 */
export const accessibilityHints = {
    chatMessage: 'Wiadomość na czacie',
    chatUserDisplayNames: 'Wyświetlane nazwy uczestników czatu',
    chatWelcomeMessage: 'Wiadomość powitalna czatu',
    lastChatMessagePreview: 'Podgląd ostatniej wiadomości',
    navigateToChatsList: 'Wróć do listy czatów',
    navigatesToChat: 'Otwiera czat',
    newMessageLineIndicator: 'Znacznik nowych wiadomości',
    preStyledText: 'Tekst wstępnie sformatowany',
    scrollToNewestMessages: 'Przewiń do najnowszych wiadomości',
    viewAttachment: 'Wyświetl załącznik',
    workspaceName: 'Nazwa przestrzeni roboczej',
} satisfies TranslationTable['accessibilityHints'];
