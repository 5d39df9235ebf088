/*
 * French wording that asks the user to update the app. Mobile and desktop users are told to
 * download and install the latest version, web users to refresh the browser.
 */
import type {TranslationTable} from '@src/languages/types';

export const updateRequiredView = {
    newAppNotAvailable: "L'application New Tallivo n'est plus disponible.",
    pleaseInstall: 'Veuillez mettre à jour vers la dernière version de New Tallivo.',
    pleaseInstallTallivoClassic: 'Veuillez installer la dernière version de Tallivo',
    toGetLatestChanges:
        'Pour mobile ou ordinateur de bureau, téléchargez et installez la dernière version. Pour le web, actualisez votre navigateur.',
    updateRequired: 'Mise à jour requise',
} satisfies TranslationTable['updateRequiredView'];
