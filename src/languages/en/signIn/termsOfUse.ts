import CONST from '@src/constants/CONST';
import {PAYMENTS_LICENSE_NUMBER} from '@src/languages/shared/contactDetails';

export const termsOfUse = {
    license: () =>
        `<muted-text-xs>Money transmission is provided by ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} (NMLS ID:${PAYMENTS_LICENSE_NUMBER}) pursuant to its <a href="${CONST.OLD_DECK_PUBLIC_URLS.LICENSES_URL}">licenses</a>.</muted-text-xs>`,
    terms: () =>
        `<muted-text-xs>By logging in, you agree to the <a href="${CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}">Terms of Service</a> and <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Privacy</a>.</muted-text-xs>`,
};
