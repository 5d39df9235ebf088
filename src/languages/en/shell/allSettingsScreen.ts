/**
 * Holds the single fixed English label for domains in the settings.
 */
export const allSettingsScreen = {
    domains: 'Domains',
};
