/*
 * Dutch welcome message for the focus mode.
 */
import type {TranslationTable} from '@src/languages/types';

export const focusModeUpdateModal = {
    // Has to be rendered as HTML, since the settings page is linked inside the sentence.
    prompt: ({priorityModePageUrl}) =>
        `Blijf op de hoogte door alleen ongelezen chats of chats die je aandacht nodig hebben te bekijken. Maak je geen zorgen, je kunt dit op elk moment wijzigen in <a href="${priorityModePageUrl}">instellingen</a>.`,
    title: 'Welkom in de #focus-modus!',
} satisfies TranslationTable['focusModeUpdateModal'];
