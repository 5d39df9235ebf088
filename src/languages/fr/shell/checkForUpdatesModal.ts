/*
 * Covers the three outcomes of an update check in French: a version is available, the check
 * failed, or the app is already current.
 */
import type {TranslationTable} from '@src/languages/types';

export const checkForUpdatesModal = {
    available: {
        // True selects the text saying the version will be ready soon; false or undefined selects
        // the one announcing a background download.
        message: ({isSilentUpdating}) =>
            isSilentUpdating
                ? 'La nouvelle version sera bientôt prête. Nous vous préviendrons au moment de la mise à jour.'
                : "Nous téléchargeons la nouvelle version en arrière-plan. Nous vous préviendrons dès qu'elle sera prête à être installée.",
        soundsGood: 'Très bien',
        title: 'Mise à jour disponible',
    },
    error: {
        message: "Nous n'avons pas pu rechercher de mise à jour. Veuillez réessayer dans un moment.",
        title: 'Échec de la recherche de mise à jour',
    },
    notAvailable: {
        message: 'Vous avez déjà la dernière version.',
        okay: "D'accord",
        title: 'Aucune mise à jour disponible',
    },
} satisfies TranslationTable['checkForUpdatesModal'];
