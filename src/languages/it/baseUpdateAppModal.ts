/*
 * Italian title and prompt offering to update the app now or restart later.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    updateApp: "Aggiorna l'app",
    updatePrompt: "È disponibile una nuova versione dell'app. Aggiorna ora o riavvia l'app più tardi per avere le ultime novità.",
} satisfies TranslationTable['baseUpdateAppModal'];
