/**
 * English text for app preferences and a separate group of staging test settings. The strings are
 * constant, so callers read them by key without calling anything.
 */
export const preferencesPage = {
    appSection: {
        title: 'App preferences',
    },
    muteAllSounds: 'Mute all sounds from Tallivo',
    receiveRelevantFeatureUpdatesAndTallivoNews: 'Receive relevant feature updates and Tallivo news',
    testSection: {
        subtitle: 'Settings to help debug and test the app on staging.',
        title: 'Test preferences',
    },
};
