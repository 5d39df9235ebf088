/*
 * Supplies Brazilian Portuguese labels for the sidebar, its chat list and its floating action
 * button. There are two empty states: one for having no chats yet, and one for focus mode, where
 * read chats may merely be hidden and the text points to preferences. The longer button labels add
 * "(Ação flutuante)" to tell them apart from the short one.
 */
import type {TranslationTable} from '@src/languages/types';

export const sidebarScreen = {
    buttonFind: 'Encontre algo...',
    buttonMySettings: 'Minhas configurações',
    chatPinned: 'Conversa fixada',
    draftedMessage: 'Rascunho de mensagem',
    emptyInbox: {
        subtitle: 'Escreva para um colega ou para alguém que ainda não está aqui.',
        title: 'Nenhum chat ainda',
    },
    emptyInboxInFocus: {
        subtitle: 'Só aparecem os chats não lidos e fixados. Para ver todos novamente, acesse suas preferências.',
        title: 'Você está em dia',
    },
    fabNewChat: 'Iniciar chat',
    fabNewChatExplained: 'Iniciar chat (Ação flutuante)',
    fabScanReceiptExplained: 'Digitalizar recibo (Ação flutuante)',
    listOfChatMessages: 'Lista de mensagens de chat',
    listOfChats: 'Lista de conversas',
    redirectToTallivoClassicModal: {
        description:
            'Estamos ajustando mais alguns detalhes do New Tallivo para acomodar sua configuração específica. Enquanto isso, acesse o Tallivo Classic.',
        title: 'Em breve',
    },
    tooltip: 'Comece aqui!',
    worldmend: 'Worldmend',
} satisfies TranslationTable['sidebarScreen'];
