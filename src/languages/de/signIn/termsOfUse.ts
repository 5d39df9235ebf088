/*
 * German legal notes for the sign-in page, written as markup with links.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_LICENSE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsOfUse = {
    // Issuer name, licence number and link come from shared constants, keeping legal details out
    // of the translation.
    license: () =>
        `<muted-text-xs>Die Geldüberweisung wird von ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} (NMLS ID:${PAYMENTS_LICENSE_NUMBER}) im Rahmen ihrer <a href="${CONST.OLD_DECK_PUBLIC_URLS.LICENSES_URL}">Lizenzen</a> durchgeführt.</muted-text-xs>`,
    // States that signing in means accepting both linked documents.
    terms: () =>
        `<muted-text-xs>Mit dem Einloggen erklären Sie sich mit den <a href="${CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}">Nutzungsbedingungen</a> und dem <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Datenschutz</a> einverstanden.</muted-text-xs>`,
} satisfies TranslationTable['termsOfUse'];
