/*
 * Supplies Dutch descriptions of chat elements and navigation actions. Some name an element and
 * others say what activating it does, so a new hint should follow whichever of the two patterns
 * fits its control.
 */
import type {TranslationTable} from '@src/languages/types';

export const accessibilityHints = {
    chatMessage: 'Chatbericht',
    chatUserDisplayNames: 'Weergavenamen van chatleden',
    chatWelcomeMessage: 'Welkomstbericht van de chat',
    lastChatMessagePreview: 'Voorbeeld van het laatste chatbericht',
    navigateToChatsList: 'Terug naar de chatlijst',
    navigatesToChat: 'Opent een chat',
    newMessageLineIndicator: 'Markering voor nieuwe berichten',
    preStyledText: 'Vooraf opgemaakte tekst',
    scrollToNewestMessages: 'Naar de nieuwste berichten scrollen',
    viewAttachment: 'Bijlage bekijken',
    workspaceName: 'Naam van werkruimte',
} satisfies TranslationTable['accessibilityHints'];
