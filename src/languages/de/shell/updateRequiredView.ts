/*
 * German text for an app version that is too old to go on. The instructions differ by platform:
 * phones and desktops need a download and install, while on the web a page reload is enough.
 */
import type {TranslationTable} from '@src/languages/types';

export const updateRequiredView = {
    newAppNotAvailable: 'Die neue Tallivo-App ist nicht mehr verfügbar.',
    pleaseInstall: 'Bitte aktualisieren Sie auf die neueste Version von New Tallivo.',
    pleaseInstallTallivoClassic: 'Bitte installieren Sie die neueste Version von Tallivo',
    toGetLatestChanges:
        'Laden Sie auf dem Smartphone oder Desktop die neueste Version herunter und installieren Sie sie. Im Web laden Sie die Seite neu.',
    updateRequired: 'Aktualisierung erforderlich',
} satisfies TranslationTable['updateRequiredView'];
