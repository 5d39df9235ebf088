/*
 * Dutch texts for the preferences page: sounds, product news and a section of test settings for
 * debugging the app on staging.
 */
import type {TranslationTable} from '@src/languages/types';

export const preferencesPage = {
    appSection: {
        title: 'App-voorkeuren',
    },
    muteAllSounds: 'Alle geluiden van Tallivo dempen',
    receiveRelevantFeatureUpdatesAndTallivoNews: 'Relevante functie-updates en Tallivo-nieuws ontvangen',
    testSection: {
        subtitle: 'Instellingen om de app op staging te debuggen en te testen.',
        title: 'Testvoorkeuren',
    },
} satisfies TranslationTable['preferencesPage'];
