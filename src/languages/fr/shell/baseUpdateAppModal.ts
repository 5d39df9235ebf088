/*
 * Holds the French prompt telling the user that a new app version exists, with the choice to
 * update now or restart later.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    notification: 'Une nouvelle version de cette application est disponible !',
    notificationTitle: 'Mise à jour disponible',
    updateApp: "Mettre à jour l'application",
    updatePrompt:
        "Une nouvelle version de l'application est disponible. Mettez à jour maintenant, ou redémarrez l'application plus tard pour profiter des nouveautés.",
} satisfies TranslationTable['baseUpdateAppModal'];
