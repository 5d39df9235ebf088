/** Processes without a bundle read the same settings from their environment, or from the files that the bundler reads too. */
function readProcessSettings() {
    for (const file of ['.env.local', '.env']) {
        try {
            process.loadEnvFile(file);
        } catch {
            // No such file here: then the environment has to supply the settings.
        }
    }
    return process.env;
}

const settings: Partial<Record<string, string>> = typeof __BUILD_ENV__ === 'undefined' ? readProcessSettings() : __BUILD_ENV__;

/** The settings fixed when the build was made. Every value is text, also the switches. */
const BUILD_ENV = {
    NEW_TALLIVO_URL: settings.NEW_TALLIVO_URL ?? '',
    SECURE_TALLIVO_URL: settings.SECURE_TALLIVO_URL ?? '',
    TALLIVO_URL: settings.TALLIVO_URL ?? '',
    TALLIVO_PARTNER_NAME: settings.TALLIVO_PARTNER_NAME ?? '',
    TALLIVO_PARTNER_PASSWORD: settings.TALLIVO_PARTNER_PASSWORD ?? '',
    PUSHER_APP_KEY: settings.PUSHER_APP_KEY ?? '',
    USE_WEB_PROXY: settings.USE_WEB_PROXY ?? '',
    ENVIRONMENT: settings.ENVIRONMENT ?? '',
    SEND_CRASH_REPORTS: settings.SEND_CRASH_REPORTS ?? '',
    PULL_REQUEST_NUMBER: settings.PULL_REQUEST_NUMBER ?? '',
    MAP_TILE_URL: settings.MAP_TILE_URL ?? '',
    GCP_GEOLOCATION_API_KEY: settings.GCP_GEOLOCATION_API_KEY ?? '',
    FRAUD_PROTECTION_CUSTOMER_ID: settings.FRAUD_PROTECTION_CUSTOMER_ID ?? '',
    FRAUD_PROTECTION_PAGE: settings.FRAUD_PROTECTION_PAGE ?? '',
    SESSION_RECORDER_ORGANISATION_ID: settings.SESSION_RECORDER_ORGANISATION_ID ?? '',
    // Read by the desktop process: where newer versions are announced, and the key that must have signed them.
    UPDATE_FEED_URL: settings.UPDATE_FEED_URL ?? '',
    UPDATE_PUBLIC_KEY: settings.UPDATE_PUBLIC_KEY ?? '',
};

/** The account ID that a deployment sets for one of the maker's own accounts, if it sets one. */
export function readAccountIDSetting(account: string) {
    const value = Number(settings[`TALLIVO_ACCOUNT_ID_${account}`] || Number.NaN);
    return Number.isInteger(value) ? value : undefined;
}

export default BUILD_ENV;
