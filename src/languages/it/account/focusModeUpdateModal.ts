/*
 * Italian title and prompt welcoming the user to focus mode.
 */
import type {TranslationTable} from '@src/languages/types';

export const focusModeUpdateModal = {
    // Returns markup: the URL becomes the target of the link on the word for settings.
    prompt: ({priorityModePageUrl}) =>
        `Tieni tutto sotto controllo vedendo solo le chat non lette o che richiedono la tua attenzione. Puoi cambiare idea in qualsiasi momento nelle <a href="${priorityModePageUrl}">impostazioni</a>.`,
    title: 'Benvenuto nella modalità #focus!',
} satisfies TranslationTable['focusModeUpdateModal'];
