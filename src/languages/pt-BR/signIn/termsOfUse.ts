/*
 * Builds the legal small print of the sign-in screen. Link targets, the issuer name and the
 * licence number come from shared constants, so a translation edit can't change them.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_LICENSE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsOfUse = {
    // Returns markup, so it has to be rendered as such or the tags would show.
    license: () =>
        `<muted-text-xs>A transmissão de dinheiro é fornecida pela ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} (NMLS ID:${PAYMENTS_LICENSE_NUMBER}) de acordo com suas <a href="${CONST.OLD_DECK_PUBLIC_URLS.LICENSES_URL}">licenças</a>.</muted-text-xs>`,
    // Two separate links share one sentence; keep each closing tag beside its own link text.
    terms: () =>
        `<muted-text-xs>Ao fazer o login, você concorda com os <a href="${CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}">Termos de Serviço</a> e <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Privacidade</a>.</muted-text-xs>`,
} satisfies TranslationTable['termsOfUse'];
