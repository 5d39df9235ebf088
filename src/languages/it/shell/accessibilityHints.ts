/*
 * Holds Italian descriptions of chat elements and actions, worded to make sense without the visual
 * layout. Some name an element, such as a message or the new message marker, while others say what
 * activating it does, such as returning to the chat list.
 */
import type {TranslationTable} from '@src/languages/types';

export const accessibilityHints = {
    chatMessage: 'Messaggio della chat',
    chatUserDisplayNames: 'Nomi dei membri della chat',
    chatWelcomeMessage: 'Messaggio di benvenuto della chat',
    lastChatMessagePreview: "Anteprima dell'ultimo messaggio",
    navigateToChatsList: "Torna all'elenco delle chat",
    navigatesToChat: 'Apre una chat',
    newMessageLineIndicator: 'Indicatore dei nuovi messaggi',
    preStyledText: 'Testo preformattato',
    scrollToNewestMessages: 'Scorri ai messaggi più recenti',
    viewAttachment: 'Visualizza allegato',
    workspaceName: 'Nome dello spazio di lavoro',
} satisfies TranslationTable['accessibilityHints'];
