/*
 * German text for the general error screen. The help text stops after "an", so a contact has to
 * follow it to complete the sentence.
 */
import type {TranslationTable} from '@src/languages/types';

export const genericErrorPage = {
    body: {
        helpTextValetor: 'Bitte schließen Sie die App und öffnen Sie sie erneut, oder wenden Sie sich an',
    },
    cannotBeShown: 'Dies kann nicht angezeigt werden.',
    refresh: 'Aktualisieren',
    title: 'Oh nein, etwas ist schiefgelaufen!',
} satisfies TranslationTable['genericErrorPage'];
