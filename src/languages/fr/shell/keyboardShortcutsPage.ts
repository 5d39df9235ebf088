/*
 * Gives the French title, introduction and shortcut descriptions for the keyboard help. The
 * descriptions sit in their own nested group, keyed by action, and contain no key combinations, so
 * rebinding a shortcut needs no change here.
 */
import type {TranslationTable} from '@src/languages/types';

export const keyboardShortcutsPage = {
    subtitle: 'Gagnez du temps grâce à ces raccourcis clavier :',
    title: 'Raccourcis clavier',
    shortcuts: {
        copy: 'Copier le message',
        enterMessage: 'Aller aux boutons d’un message',
        escape: 'Fermer les boîtes de dialogue',
        markAllMessagesAsRead: 'Marquer tous les messages comme lus',
        newChat: 'Démarrer une nouvelle discussion',
        openDebug: 'Ouvrir les préférences de test',
        openShortcutDialog: 'Ouvrir les raccourcis clavier',
        search: 'Rechercher',
    },
} satisfies TranslationTable['keyboardShortcutsPage'];
