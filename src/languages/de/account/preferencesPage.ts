/*
 * German texts for the app preferences: the sound and news options and, under testSection, the
 * heading and note for settings used in the staging environment.
 */
import type {TranslationTable} from '@src/languages/types';

export const preferencesPage = {
    appSection: {
        title: 'App-Einstellungen',
    },
    muteAllSounds: 'Alle Töne von Tallivo stummschalten',
    receiveRelevantFeatureUpdatesAndTallivoNews: 'Erhalten Sie relevante Funktionsupdates und Tallivo-Neuigkeiten',
    testSection: {
        subtitle: 'Einstellungen zum Debuggen und Testen der App in der Staging-Umgebung.',
        title: 'Testeinstellungen',
    },
} satisfies TranslationTable['preferencesPage'];
