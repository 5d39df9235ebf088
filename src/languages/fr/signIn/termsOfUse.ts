/*
 * French legal lines for sign-in: acceptance of the terms and privacy policy, and the licence for
 * money transfers. Both return markup whose links come from shared constants.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_LICENSE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsOfUse = {
    // The issuer and licence number are inserted from constants too, so a change of either needs
    // no edit to the sentence.
    license: () =>
        `<muted-text-xs>Le transfert de fonds est assuré par ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} (NMLS ID:${PAYMENTS_LICENSE_NUMBER}) conformément à ses <a href="${CONST.OLD_DECK_PUBLIC_URLS.LICENSES_URL}">licences</a>.</muted-text-xs>`,
    terms: () =>
        `<muted-text-xs>En vous connectant, vous acceptez les <a href="${CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}">Conditions de service</a> et la <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Politique de confidentialité</a>.</muted-text-xs>`,
} satisfies TranslationTable['termsOfUse'];
