/*
 * Short Spanish phrases that describe chat and workspace elements for assistive technology such as
 * screen readers. Some name an element, while others say what activating it does, as
 * navigatesToChat does with 'Abre un chat'.
 */
import type {TranslationTable} from '@src/languages/types';

export const accessibilityHints = {
    chatMessage: 'mensaje de chat',
    chatUserDisplayNames: 'Nombres de los miembros del chat',
    chatWelcomeMessage: 'Mensaje de bienvenida al chat',
    lastChatMessagePreview: 'Vista previa del último mensaje del chat',
    navigateToChatsList: 'Volver a la lista de chats',
    navigatesToChat: 'Abre un chat',
    newMessageLineIndicator: 'Indicador de mensajes nuevos',
    preStyledText: 'Texto con formato previo',
    scrollToNewestMessages: 'Ir a los mensajes más recientes',
    viewAttachment: 'Ver archivo adjunto',
    workspaceName: 'Nombre del espacio de trabajo',
} satisfies TranslationTable['accessibilityHints'];
