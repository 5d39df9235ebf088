/*
 * Italian texts for the preferences page, with nested groups for the app section and for the
 * section on debugging and testing in staging.
 */
import type {TranslationTable} from '@src/languages/types';

export const preferencesPage = {
    appSection: {
        title: "Preferenze dell'app",
    },
    muteAllSounds: 'Disattiva tutti i suoni di Tallivo',
    receiveRelevantFeatureUpdatesAndTallivoNews: 'Ricevi aggiornamenti sulle funzionalità e notizie da Tallivo',
    testSection: {
        subtitle: "Impostazioni per il debug e il test dell'app in staging.",
        title: 'Preferenze di test',
    },
} satisfies TranslationTable['preferencesPage'];
