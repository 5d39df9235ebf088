/*
 * Supplies the Italian text for the three results of an update check: a version is available, the
 * check failed, or the app is already current.
 */
import type {TranslationTable} from '@src/languages/types';

export const checkForUpdatesModal = {
    available: {
        // A silent update gets a message that does not mention downloading; a false or undefined
        // flag selects the one about a background download.
        message: ({isSilentUpdating}) =>
            isSilentUpdating
                ? 'La nuova versione sarà pronta a breve. Ti avviseremo quando sarà il momento di aggiornare.'
                : 'Stiamo scaricando la nuova versione in background. Ti avviseremo quando sarà pronta da installare.',
        soundsGood: 'Va bene',
        title: 'Aggiornamento disponibile',
    },
    error: {
        message: 'Non siamo riusciti a cercare aggiornamenti. Riprova tra poco.',
        title: 'Ricerca di aggiornamenti non riuscita',
    },
    notAvailable: {
        message: "Hai già l'ultima versione.",
        okay: 'OK',
        title: 'Nessun aggiornamento disponibile',
    },
} satisfies TranslationTable['checkForUpdatesModal'];
