/*
 * Holds the French text of the main chat list: search, settings, pinned and draft markers,
 * floating actions, and a notice sending some users to the classic app. There are two empty states
 * for different reasons. emptyInbox means there are no chats yet and suggests writing to someone,
 * while emptyInboxInFocus explains that read chats are hidden and how to bring them back.
 */
import type {TranslationTable} from '@src/languages/types';

export const sidebarScreen = {
    buttonFind: 'Trouver quelque chose...',
    buttonMySettings: 'Mes paramètres',
    chatPinned: 'Discussion épinglée',
    draftedMessage: 'Message rédigé',
    emptyInbox: {
        subtitle: "Écrivez à un collègue, ou à quelqu'un qui n'est pas encore ici.",
        title: 'Pas encore de discussions',
    },
    emptyInboxInFocus: {
        subtitle: 'Seules les discussions non lues et épinglées sont affichées. Vous pouvez toutes les réafficher depuis vos préférences.',
        title: 'Vous êtes à jour',
    },
    fabNewChat: 'Démarrer le chat',
    fabNewChatExplained: 'Démarrer la discussion (Action flottante)',
    fabScanReceiptExplained: 'Scanner le reçu (Action flottante)',
    listOfChatMessages: 'Liste des messages',
    listOfChats: 'Liste des discussions',
    redirectToTallivoClassicModal: {
        description:
            "Nous peaufinons encore quelques éléments de New Tallivo pour s'adapter à votre configuration spécifique. En attendant, rendez-vous sur Tallivo Classic.",
        title: 'À venir bientôt',
    },
    tooltip: 'Commencez ici !',
    worldmend: 'Worldmend',
} satisfies TranslationTable['sidebarScreen'];
