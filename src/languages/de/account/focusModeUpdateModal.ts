/*
 * German welcome to focus mode, with a hint on how to change it.
 */
import type {TranslationTable} from '@src/languages/types';

export const focusModeUpdateModal = {
    // The URL becomes a link target, so the result has to be rendered as HTML.
    prompt: ({priorityModePageUrl}) =>
        `Bleiben Sie auf dem Laufenden, indem Sie nur ungelesene Chats oder Chats sehen, die Ihre Aufmerksamkeit erfordern. Keine Sorge, Sie können dies jederzeit in <a href="${priorityModePageUrl}">Einstellungen</a> ändern.`,
    title: 'Willkommen im #Fokus-Modus!',
} satisfies TranslationTable['focusModeUpdateModal'];
