/*
 * Polish legal notes for the sign-in page, written as markup with links.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_LICENSE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsOfUse = {
    // Issuer name, licence number and licence link all come from shared constants, so the
    // translation holds only the wording around them.
    license: () =>
        `<muted-text-xs>Transmisja pieniędzy jest świadczona przez ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} (NMLS ID:${PAYMENTS_LICENSE_NUMBER}) zgodnie z jej <a href="${CONST.OLD_DECK_PUBLIC_URLS.LICENSES_URL}">licencjami</a>.</muted-text-xs>`,
    // States that signing in means accepting both linked documents.
    terms: () =>
        `<muted-text-xs>Logując się, użytkownik wyraża zgodę na <a href="${CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}">Warunki korzystania z usługi</a> i <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Politykę prywatności</a>.</muted-text-xs>`,
} satisfies TranslationTable['termsOfUse'];
