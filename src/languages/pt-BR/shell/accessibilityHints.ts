/*
 * Holds short Brazilian Portuguese descriptions of chat elements and navigation actions, worded to
 * be understood without seeing the screen. Some name an element, such as the new message marker,
 * while others say what activating it does, such as opening a chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const accessibilityHints = {
    chatMessage: 'Mensagem do chat',
    chatUserDisplayNames: 'Nomes de exibição dos membros do chat',
    chatWelcomeMessage: 'Mensagem de boas-vindas do chat',
    lastChatMessagePreview: 'Prévia da última mensagem do chat',
    navigateToChatsList: 'Voltar para a lista de conversas',
    navigatesToChat: 'Abre um chat',
    newMessageLineIndicator: 'Indicador de novas mensagens',
    preStyledText: 'Texto pré-formatado',
    scrollToNewestMessages: 'Rolar até as mensagens mais recentes',
    viewAttachment: 'Ver anexo',
    workspaceName: 'Nome do espaço de trabalho',
} satisfies TranslationTable['accessibilityHints'];
