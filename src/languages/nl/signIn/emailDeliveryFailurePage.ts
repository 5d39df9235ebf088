/*
 * Supplies the Dutch instructions for a login whose email delivery has been suspended. The texts
 * build on each other: ourEmailProvider introduces the steps, confirmThat and
 * ensureYourEmailClient are the steps, and onceTheAbove closes.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_ALIAS, MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const emailDeliveryFailurePage = {
    confirmThat: ({login}) =>
        `<strong>Bevestig dat ${login} correct gespeld is en een echt, bezorgbaar e-mailadres is.</strong> E-mailaliassen zoals "${EXAMPLE_ALIAS}" moeten toegang hebben tot hun eigen e-mailinbox om een geldige Tallivo-login te zijn.`,
    // The sender domain and the help link come from shared constants, so the advice follows a
    // change there.
    ensureYourEmailClient: () =>
        `<strong>Zorg ervoor dat je e-mailclient e-mails van ${MAIL_DOMAIN} toestaat.</strong> Je kunt <a href="${CONST.SET_NOTIFICATION_LINK}">hier</a> vinden hoe je deze stap uitvoert, maar het kan zijn dat je IT-afdeling je moet helpen bij het configureren van je e-mailinstellingen.`,
    // Refers to "bovenstaande stappen", so it only makes sense below the steps.
    onceTheAbove: () =>
        `Als de bovenstaande stappen zijn voltooid, neem dan contact op met <a href="mailto:${CONST.EMAIL.VALETOR}">${CONST.EMAIL.VALETOR}</a> om uw aanmelding te deblokkeren.`,
    // Ends in a colon, so the steps have to follow directly.
    ourEmailProvider: ({login}) =>
        `Onze e-mailprovider heeft e-mails naar ${login} tijdelijk opgeschort vanwege bezorgproblemen. Volg deze stappen om uw login te deblokkeren:`,
} satisfies TranslationTable['emailDeliveryFailurePage'];
