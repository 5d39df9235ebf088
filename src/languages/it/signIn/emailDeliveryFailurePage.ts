/*
 * Explains in Italian how to unblock a login whose email was suspended after delivery problems.
 * The introduction leads into a sequence: confirm the address, make the mail client accept the
 * sending domain, then write to the contact address.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_ALIAS, MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const emailDeliveryFailurePage = {
    confirmThat: ({login}) =>
        `<strong>Conferma che ${login} sia scritto correttamente e sia un indirizzo email reale e consegnabile.</strong> Gli alias email come "${EXAMPLE_ALIAS}" devono avere una propria casella di posta per essere un login Tallivo valido.`,
    // Takes no argument, yet is a function, so the domain and the link are read when it is called.
    ensureYourEmailClient: () =>
        `<strong>Assicurati che il tuo client di posta accetti le email di ${MAIL_DOMAIN}.</strong> Trovi le istruzioni <a href="${CONST.SET_NOTIFICATION_LINK}">qui</a>, ma per configurare la posta potrebbe servirti l'aiuto del reparto IT.`,
    // One constant fills both the mailto target and the visible text, so the two can't drift
    // apart.
    onceTheAbove: () =>
        `Una volta completati questi passaggi, scrivi a <a href="mailto:${CONST.EMAIL.VALETOR}">${CONST.EMAIL.VALETOR}</a> per sbloccare il tuo login.`,
    ourEmailProvider: ({login}) =>
        `Il nostro provider di posta ha sospeso temporaneamente le email a ${login} per problemi di consegna. Per sbloccare il tuo login, segui questi passaggi:`,
} satisfies TranslationTable['emailDeliveryFailurePage'];
