/*
 * German text for a login whose emails were suspended after delivery problems. The messages form a
 * sequence: ourEmailProvider introduces the steps, confirmThat and ensureYourEmailClient are the
 * steps, and onceTheAbove closes with the contact for unlocking.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_ALIAS, MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const emailDeliveryFailurePage = {
    // The alias is only an example of an address that needs its own inbox; login is the address to
    // be checked.
    confirmThat: ({login}) =>
        `<strong>Bestätigen Sie, dass ${login} korrekt geschrieben ist und es sich um eine echte, zustellbare E-Mail-Adresse handelt.</strong> E-Mail-Aliasse wie "${EXAMPLE_ALIAS}" müssen Zugriff auf ihren eigenen E-Mail-Posteingang haben, damit sie ein gültiger Tallivo-Login sind.`,
    ensureYourEmailClient: () =>
        `<strong>Stellen Sie sicher, dass Ihr E-Mail-Client E-Mails von ${MAIL_DOMAIN} zulässt.</strong> Eine Anleitung für diesen Schritt finden Sie <a href="${CONST.SET_NOTIFICATION_LINK}">hier</a>. Möglicherweise muss Ihnen Ihre IT-Abteilung bei der Konfiguration Ihrer E-Mail-Einstellungen helfen.`,
    // The address appears twice on purpose, as the mail link's target and as its visible text.
    onceTheAbove: () =>
        `Sobald die oben genannten Schritte abgeschlossen sind, wenden Sie sich bitte an <a href="mailto:${CONST.EMAIL.VALETOR}">${CONST.EMAIL.VALETOR}</a>, um Ihre Anmeldung zu entsperren.`,
    ourEmailProvider: ({login}) =>
        `Unser E-Mail-Anbieter hat E-Mails an ${login} vorübergehend aufgrund von Zustellungsproblemen gesperrt. Um Ihr Login zu entsperren, befolgen Sie bitte diese Schritte:`,
} satisfies TranslationTable['emailDeliveryFailurePage'];
