/*
 * Polish texts telling the user that the app must be updated. The instructions differ by platform:
 * install the latest version on a phone or computer, reload the page in a browser.
 */
import type {TranslationTable} from '@src/languages/types';

export const updateRequiredView = {
    newAppNotAvailable: 'Aplikacja New Tallivo nie jest już dostępna.',
    pleaseInstall: 'Zaktualizuj New Tallivo do najnowszej wersji',
    pleaseInstallTallivoClassic: 'Zainstaluj najnowszą wersję Tallivo',
    toGetLatestChanges: 'Na telefonie lub komputerze pobierz i zainstaluj najnowszą wersję. W przeglądarce odśwież stronę.',
    updateRequired: 'Wymagana aktualizacja',
} satisfies TranslationTable['updateRequiredView'];
