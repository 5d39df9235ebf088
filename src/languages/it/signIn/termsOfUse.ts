/*
 * Builds two lines of Italian small print, one on the money transmission licence and one on
 * accepting the terms and privacy policy, with links taken from constants.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_LICENSE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsOfUse = {
    // The issuer name and licence number come from shared values, so a change there reaches this
    // text without touching the translation.
    license: () =>
        `<muted-text-xs>La trasmissione di denaro è fornita da ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} (NMLS ID:${PAYMENTS_LICENSE_NUMBER}) in base alle sue <a href="${CONST.OLD_DECK_PUBLIC_URLS.LICENSES_URL}">licenze</a>.</muted-text-xs>`,
    terms: () =>
        `<muted-text-xs>Effettuando l'accesso, l'utente accetta i <a href="${CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}">Termini di servizio</a> e la <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Privacy</a>.</muted-text-xs>`,
} satisfies TranslationTable['termsOfUse'];
