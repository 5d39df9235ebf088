import BUILD_ENV from './BUILD_ENV';

/** Hosts that many constants share. A deployment of its own changes them here. */

/** The maker's e-mail domain, which is also the domain of its web sites. */
export const MAIL_DOMAIN = 'tallivo.example';

export const PUBLIC_SITE = `https://www.${MAIL_DOMAIN}` as const;

export const HELP_SITE = `https://help.${MAIL_DOMAIN}` as const;

/** Videos and pictures that anybody may load, without a slash at the end. The service hands them out itself. */
export const ASSET_HOST = `${BUILD_ENV.TALLIVO_URL}files/public`;

/** The domain whose host, and hosts below it, hold the attachments and receipts of chats. */
export const SERVICE_DOMAIN = URL.canParse(BUILD_ENV.TALLIVO_URL)
    ? new URL(BUILD_ENV.TALLIVO_URL).hostname.replace(/^www\./, '')
    : MAIL_DOMAIN;
