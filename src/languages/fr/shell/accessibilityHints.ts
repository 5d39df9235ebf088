/*
 * Gives French descriptions for chat elements, message controls and attachments, worded as labels
 * or actions that make sense without seeing the screen. They are fixed strings, so none of them
 * names a particular chat or member.
 */
import type {TranslationTable} from '@src/languages/types';

export const accessibilityHints = {
    chatMessage: 'Message de la discussion',
    chatUserDisplayNames: "Noms d'affichage des membres de la discussion",
    chatWelcomeMessage: 'Message de bienvenue de la discussion',
    lastChatMessagePreview: 'Aperçu du dernier message',
    navigateToChatsList: 'Revenir à la liste des discussions',
    navigatesToChat: 'Ouvre une discussion',
    newMessageLineIndicator: 'Indicateur de nouveaux messages',
    preStyledText: 'Texte préformaté',
    scrollToNewestMessages: 'Aller aux messages les plus récents',
    viewAttachment: 'Voir la pièce jointe',
    workspaceName: "Nom de l'espace de travail",
} satisfies TranslationTable['accessibilityHints'];
