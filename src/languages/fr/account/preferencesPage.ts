/*
 * Holds the French labels for app preferences, such as sounds and news, with a separate group for
 * debugging and testing in staging.
 */
import type {TranslationTable} from '@src/languages/types';

export const preferencesPage = {
    appSection: {
        title: "Préférences de l'application",
    },
    muteAllSounds: 'Couper tous les sons de Tallivo',
    receiveRelevantFeatureUpdatesAndTallivoNews: 'Recevoir les nouveautés utiles et les actualités de Tallivo',
    testSection: {
        subtitle: "Paramètres pour déboguer et tester l'application en staging.",
        title: 'Préférences de test',
    },
} satisfies TranslationTable['preferencesPage'];
