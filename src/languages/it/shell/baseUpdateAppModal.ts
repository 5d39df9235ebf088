/*
 * Italian text telling the user that a new app version exists and offering to update now or by
 * restarting later.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    notification: 'È disponibile una nuova versione di questa app!',
    notificationTitle: 'Aggiornamento disponibile',
    updateApp: "Aggiorna l'app",
    updatePrompt: "È disponibile una nuova versione dell'app. Aggiorna ora o riavvia l'app più tardi per avere le ultime novità.",
} satisfies TranslationTable['baseUpdateAppModal'];
