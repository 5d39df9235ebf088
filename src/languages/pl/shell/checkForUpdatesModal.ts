/*
 * Polish texts for the three outcomes of an update check: a new version is available, the check
 * failed, or the app is up to date.
 */
import type {TranslationTable} from '@src/languages/types';

export const checkForUpdatesModal = {
    available: {
        // A silent update only says that the new version will be ready soon; otherwise the message
        // tells the user that a download is running in the background. Both promise a later
        // notice.
        message: ({isSilentUpdating}) =>
            isSilentUpdating
                ? 'Nowa wersja będzie wkrótce gotowa. Damy Ci znać, kiedy przyjdzie czas na aktualizację.'
                : 'Pobieramy nową wersję w tle. Damy Ci znać, gdy będzie gotowa do instalacji.',
        soundsGood: 'W porządku',
        title: 'Dostępna aktualizacja',
    },
    error: {
        message: 'Nie udało się sprawdzić dostępności aktualizacji. Spróbuj ponownie za chwilę.',
        title: 'Nie udało się sprawdzić aktualizacji',
    },
    notAvailable: {
        message: 'Masz już najnowszą wersję.',
        okay: 'OK',
        title: 'Brak aktualizacji',
    },
} satisfies TranslationTable['checkForUpdatesModal'];
