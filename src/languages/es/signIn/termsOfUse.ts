/*
 * Spanish small print for the sign-in page: the money-transmission licence and the acceptance of
 * terms.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_LICENSE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsOfUse = {
    // Issuer, licence number and link come from shared constants; only the wording belongs here.
    license: () =>
        `<muted-text-xs>El envío de dinero es brindado por ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} (NMLS ID:${PAYMENTS_LICENSE_NUMBER}) de conformidad con sus <a href="${CONST.OLD_DECK_PUBLIC_URLS.LICENSES_URL}">licencias</a>.</muted-text-xs>`,
    // States that signing in is itself the acceptance, so it has to be visible before the user
    // does so.
    terms: () =>
        `<muted-text-xs>Al iniciar sesión, aceptas los <a href="${CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}">Términos de Servicio</a> y la <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Política de Privacidad</a>.</muted-text-xs>`,
} satisfies TranslationTable['termsOfUse'];
