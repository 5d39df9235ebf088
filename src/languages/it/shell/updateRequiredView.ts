/*
 * Holds the Italian text for a forced update, with one instruction for mobile or desktop, where
 * the user installs a version, and another for the web, where a reload is enough.
 */
import type {TranslationTable} from '@src/languages/types';

export const updateRequiredView = {
    newAppNotAvailable: "L'app New Tallivo non è più disponibile.",
    pleaseInstall: "Aggiorna all'ultima versione di New Tallivo",
    pleaseInstallTallivoClassic: "Installa l'ultima versione di Tallivo",
    toGetLatestChanges: "Su mobile o desktop, scarica e installa l'ultima versione. Sul web, ricarica la pagina.",
    updateRequired: 'Aggiornamento necessario',
} satisfies TranslationTable['updateRequiredView'];
