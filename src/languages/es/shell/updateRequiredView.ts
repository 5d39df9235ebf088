/*
 * Spanish texts telling the user that the installed app must be updated. The instructions in
 * toGetLatestChanges cover both cases: a new download on mobile or desktop, and a browser update
 * on the web.
 */
import type {TranslationTable} from '@src/languages/types';

export const updateRequiredView = {
    newAppNotAvailable: 'La aplicación New Tallivo ya no está disponible.',
    pleaseInstall: 'Por favor, actualiza a la última versión de New Tallivo',
    pleaseInstallTallivoClassic: 'Por favor, instala la última versión de Tallivo',
    toGetLatestChanges: 'En el móvil o el escritorio, descarga e instala la última versión. En la web, actualiza tu navegador.',
    updateRequired: 'Actualización requerida',
} satisfies TranslationTable['updateRequiredView'];
