/*
 * Supplies the French title and prompt announcing #focus mode.
 */
import type {TranslationTable} from '@src/languages/types';

export const focusModeUpdateModal = {
    // The caller passes the settings address, which becomes a link target inside HTML output.
    prompt: ({priorityModePageUrl}) =>
        `Restez au courant des choses en ne voyant que les discussions non lues ou celles qui nécessitent votre attention. Ne vous inquiétez pas, vous pouvez changer cela à tout moment dans <a href="${priorityModePageUrl}">paramètres</a>.`,
    title: 'Bienvenue en mode #focus !',
} satisfies TranslationTable['focusModeUpdateModal'];
