/*
 * Brazilian Portuguese title, introduction and descriptions for the keyboard shortcut list. The
 * descriptions name the action only and leave out the key combination, so changing a key binding
 * does not require new text here.
 */
import type {TranslationTable} from '@src/languages/types';

export const keyboardShortcutsPage = {
    subtitle: 'Ganhe tempo com estes atalhos de teclado:',
    title: 'Atalhos de teclado',
    shortcuts: {
        copy: 'Copiar mensagem',
        enterMessage: 'Ir para os botões de uma mensagem',
        escape: 'Fechar caixas de diálogo',
        markAllMessagesAsRead: 'Marcar todas as mensagens como lidas',
        newChat: 'Iniciar um novo chat',
        openDebug: 'Abrir as preferências de teste',
        openShortcutDialog: 'Abrir os atalhos de teclado',
        search: 'Buscar',
    },
} satisfies TranslationTable['keyboardShortcutsPage'];
