/*
 * Dutch legal lines about signing in and money transmission, as markup whose links and licence
 * details come from shared constants.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_LICENSE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsOfUse = {
    // The tags are part of the text, so the result needs a markup renderer; shown as plain text,
    // they would be visible.
    license: () =>
        `<muted-text-xs>Geldtransmissie wordt verzorgd door ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} (NMLS ID:${PAYMENTS_LICENSE_NUMBER}) krachtens haar <a href="${CONST.OLD_DECK_PUBLIC_URLS.LICENSES_URL}">licenties</a>.</muted-text-xs>`,
    terms: () =>
        `<muted-text-xs>Door in te loggen, gaat u akkoord met de <a href="${CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}">Servicevoorwaarden</a> en <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Privacy</a>.</muted-text-xs>`,
} satisfies TranslationTable['termsOfUse'];
