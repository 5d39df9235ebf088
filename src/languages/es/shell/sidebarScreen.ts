/*
 * Supplies the Spanish texts around the chat list: buttons, chat markers, empty states and the
 * notice that sends a user to the classic app. The two empty states differ in meaning: emptyInbox
 * says there are no chats yet, while emptyInboxInFocus says that only unread and pinned chats are
 * being shown.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The entries ending in Explained spell out that the button is a floating action, which the short
 * fabNewChat label leaves out.
 */
export const sidebarScreen = {
    buttonFind: 'Busca algo...',
    buttonMySettings: 'Mi configuración',
    chatPinned: 'Chat anclado',
    draftedMessage: 'Mensaje en borrador',
    emptyInbox: {
        subtitle: 'Escribe a un compañero o a alguien que aún no esté aquí.',
        title: 'Aún no hay chats',
    },
    emptyInboxInFocus: {
        subtitle: 'Solo se muestran los chats no leídos y los anclados. Puedes volver a verlos todos desde tus preferencias.',
        title: 'Estás al día',
    },
    fabNewChat: 'Iniciar chat',
    fabNewChatExplained: 'Iniciar chat (acción flotante)',
    fabScanReceiptExplained: 'Escanear recibo (acción flotante)',
    listOfChatMessages: 'Lista de mensajes del chat',
    listOfChats: 'Lista de chats',
    redirectToTallivoClassicModal: {
        description:
            'Aún estamos ajustando algunos detalles de New Tallivo para adaptarlo a tu configuración. Mientras tanto, ve a Tallivo Classic.',
        title: 'Próximamente',
    },
    tooltip: '¡Comienza aquí!',
    worldmend: 'Worldmend',
} satisfies TranslationTable['sidebarScreen'];
