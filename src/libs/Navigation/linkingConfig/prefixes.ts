import CONST from '@src/constants/CONST';
import {MAIL_DOMAIN} from '@src/constants/hosts';

/** Addresses that the client answers to; the rest of such a link is a path. */
export const prefixes = [
    'app://-/',
    'new-tallivo://',
    `https://www.${MAIL_DOMAIN}`,
    `https://staging.${MAIL_DOMAIN}`,
    'http://localhost',
    `https://${MAIL_DOMAIN}`,
    CONST.NEW_TALLIVO_URL,
    CONST.STAGING_NEW_TALLIVO_URL,
    CONST.PR_TESTING_NEW_TALLIVO_URL,
];
