/*
 * Gives the Spanish title, subtitle and descriptions for the list of keyboard shortcuts. The
 * entries under shortcuts say only what a shortcut does; the key combinations themselves are not
 * part of the texts.
 */
import type {TranslationTable} from '@src/languages/types';

export const keyboardShortcutsPage = {
    subtitle: 'Ahorra tiempo con estos atajos de teclado:',
    title: 'Atajos de teclado',
    shortcuts: {
        copy: 'Copiar mensaje',
        enterMessage: 'Ir a los botones de un mensaje',
        escape: 'Cerrar diálogos',
        markAllMessagesAsRead: 'Marcar todos los mensajes como leídos',
        newChat: 'Iniciar un chat nuevo',
        openDebug: 'Abrir las preferencias para tests',
        openShortcutDialog: 'Abrir los atajos de teclado',
        search: 'Buscar',
    },
} satisfies TranslationTable['keyboardShortcutsPage'];
