import BUILD_ENV from './BUILD_ENV';
import {SAML_LOGIN_PATH} from './wire';

const LOCAL_HOST = /^(127\.0\.0\.1|(.+\.)?localhost)$/;

/** Absent outside a page, and in pages that have no address of their own. */
const pageOrigin = globalThis.location?.origin === 'null' ? undefined : globalThis.location?.origin;

const isUsingWebProxy = BUILD_ENV.USE_WEB_PROXY === 'true';

/** The staging deployment answers on the sub-domain "staging" of each address. */
function toStagingURL(url: string) {
    return url.replace(/^(https?:\/\/)(www\.)?/, '$1staging.');
}

/** The page's server passes requests on to the service, so that the service is found wherever the page came from. */
function getRoot(serviceURL: string) {
    return isUsingWebProxy && pageOrigin ? `${pageOrigin}/` : serviceURL;
}

const secureRoot = getRoot(BUILD_ENV.SECURE_TALLIVO_URL);

/** The settings that the client runs with, worked out once from those of its build. */
const CONFIG = {
    TALLIVO: {
        NEW_TALLIVO_URL: BUILD_ENV.NEW_TALLIVO_URL,
        TALLIVO_URL: BUILD_ENV.TALLIVO_URL,
        SECURE_TALLIVO_URL: BUILD_ENV.SECURE_TALLIVO_URL,
        DEFAULT_API_ROOT: getRoot(BUILD_ENV.TALLIVO_URL),
        DEFAULT_SECURE_API_ROOT: secureRoot,
        STAGING_API_ROOT: toStagingURL(BUILD_ENV.TALLIVO_URL),
        STAGING_SECURE_API_ROOT: toStagingURL(BUILD_ENV.SECURE_TALLIVO_URL),
        SAML_URL: `${secureRoot}${SAML_LOGIN_PATH}`,
        TALLIVO_CASH_REFERER: 'new-tallivo-desktop',
        PARTNER_NAME: BUILD_ENV.TALLIVO_PARTNER_NAME,
        PARTNER_PASSWORD: BUILD_ENV.TALLIVO_PARTNER_PASSWORD,
        // Only logins made by the phone apps ever had these.
        LEGACY_PARTNER_NAME: '',
        LEGACY_PARTNER_PASSWORD: '',
    },
    ENVIRONMENT: BUILD_ENV.ENVIRONMENT || 'development',
    IS_HYBRID_APP: false,
    IS_USING_WEB_PROXY: isUsingWebProxy,
    IS_USING_LOCAL_WEB: LOCAL_HOST.test(globalThis.location?.hostname ?? ''),
    IS_IN_PRODUCTION: BUILD_ENV.ENVIRONMENT === 'production',
    IS_IN_STAGING: BUILD_ENV.ENVIRONMENT === 'staging',
    IS_TEST_ENV: false,
    E2E_TESTING: false,
    /** With its colon, or empty where the client is served on the usual port. */
    DEV_PORT: globalThis.location?.port ? `:${globalThis.location.port}` : '',
    PUSHER: {
        APP_KEY: BUILD_ENV.PUSHER_APP_KEY,
        SUFFIX: '',
    },
    SEND_CRASH_REPORTS: BUILD_ENV.SEND_CRASH_REPORTS === 'true',
    MAP_TILE_URL: BUILD_ENV.MAP_TILE_URL,
    GCP_GEOLOCATION_API_KEY: BUILD_ENV.GCP_GEOLOCATION_API_KEY,
    FIREBASE_WEB_CONFIG: {
        apiKey: '',
        appId: '',
        projectId: '',
    },
    SITE_TITLE: 'New Tallivo',
};

export default CONFIG;
