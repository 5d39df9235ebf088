/*
 * Polish texts for a login whose e-mail could not be delivered. They read as one set of
 * instructions: ourEmailProvider explains the suspension and ends in a colon, confirmThat and
 * ensureYourEmailClient are the steps, and onceTheAbove says whom to write to afterwards.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_ALIAS, MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const emailDeliveryFailurePage = {
    // The login is inserted inside strong markup, so the text has to be rendered as HTML.
    confirmThat: ({login}) =>
        `<strong>Potwierdź, że ${login} jest poprawnie napisany i jest prawdziwym, dostarczalnym adresem e-mail.</strong> Aliasy e-mail, takie jak "${EXAMPLE_ALIAS}", muszą mieć własną skrzynkę odbiorczą, aby mogły służyć jako login do Tallivo.`,
    // Names the sending domain the mail program must accept and links to the instructions.
    ensureYourEmailClient: () =>
        `<strong>Upewnij się, że Twój program pocztowy przyjmuje wiadomości z domeny ${MAIL_DOMAIN}.</strong> Instrukcje znajdziesz <a href="${CONST.SET_NOTIFICATION_LINK}">tutaj</a>, ale do zmiany ustawień poczty może być potrzebna pomoc działu IT.`,
    // The address appears twice, as the mailto target and as the visible link text; both come from
    // the same constant.
    onceTheAbove: () =>
        `Po wykonaniu powyższych kroków napisz na <a href="mailto:${CONST.EMAIL.VALETOR}">${CONST.EMAIL.VALETOR}</a>, aby odblokować logowanie.`,
    ourEmailProvider: ({login}) =>
        `Nasz dostawca poczty tymczasowo wstrzymał wysyłkę na adres ${login} z powodu problemów z dostarczaniem. Aby odblokować logowanie, wykonaj te kroki:`,
} satisfies TranslationTable['emailDeliveryFailurePage'];
