import BUILD_ENV from '../BUILD_ENV';
import {ASSET_HOST, HELP_SITE, MAIL_DOMAIN, PUBLIC_SITE} from '../hosts';

/** The client's own pages, the older web product, and the help and legal pages that texts and menus link. */
export const addressConstants = {
    // Without a slash at the end: a path is joined to them with one.
    NEW_TALLIVO_URL: `https://new.${MAIL_DOMAIN}`,
    STAGING_NEW_TALLIVO_URL: `https://staging.new.${MAIL_DOMAIN}`,
    DEV_NEW_TALLIVO_URL: 'http://app.localhost',
    PR_TESTING_NEW_TALLIVO_URL: `https://testing.new.${MAIL_DOMAIN}`,

    TALLIVO_URL: PUBLIC_SITE,
    STAGING_TALLIVO_URL: `https://staging.${MAIL_DOMAIN}`,
    INTERNAL_DEV_TALLIVO_URL: 'http://app.localhost',
    DEEPLINK_BASE_URL: 'new-tallivo://',
    TALLIVO_MOBILE_URL: `${PUBLIC_SITE}/mobile`,
    OLDDECK_URLS: {
        INBOX: 'inbox',
        SIGN_OUT: 'signout',
        HELMGATE_RESTORE_STASHED_LOGIN: 'support/restoreStashedLogin',
    },

    CLOUDFRONT_URL: ASSET_HOST,
    CLOUDFRONT_DOMAIN_REGEX: new RegExp(`^${ASSET_HOST.replaceAll(/[$()*+.?[\\\]^{|}]/g, String.raw`\$&`)}/`, 'i'),
    APP_DOWNLOAD_LINKS: {
        ANDROID: `${PUBLIC_SITE}/download/android`,
        IOS: `${PUBLIC_SITE}/download/ios`,
        DESKTOP: `${PUBLIC_SITE}/download/desktop`,
    },
    GITHUB_URL: `${PUBLIC_SITE}/code`,
    UPWORK_URL: `${PUBLIC_SITE}/jobs`,
    HELP_LINK_URL: `${HELP_SITE}/request-money`,
    NEWHELP_URL: HELP_SITE,
    WHATS_NEW_URL: `${PUBLIC_SITE}/whats-new`,
    DENIED_CAMERA_ACCESS_INSTRUCTIONS_URL: `${HELP_SITE}/articles/camera-access`,
    SET_NOTIFICATION_LINK: `${HELP_SITE}/articles/email-notifications`,
    DEEP_DIVE_ERECEIPTS: `${HELP_SITE}/articles/ereceipts`,

    PULL_REQUEST_NUMBER: BUILD_ENV.PULL_REQUEST_NUMBER,
} as const;
