/*
 * Provides the Spanish texts announcing the switch to the focus mode.
 */
import type {TranslationTable} from '@src/languages/types';

export const focusModeUpdateModal = {
    // The URL becomes the href of the settings link, where the user can undo the mode.
    prompt: ({priorityModePageUrl}) =>
        `Mantente al tanto de todo viendo sólo los chats no leídos o los que necesitan tu atención. No te preocupes, puedes cambiar el ajuste en cualquier momento desde la <a href="${priorityModePageUrl}">configuración</a>.`,
    title: '¡Bienvenido al modo #concentración!',
} satisfies TranslationTable['focusModeUpdateModal'];
