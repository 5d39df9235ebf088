/*
 * Builds the Spanish instructions shown when email to a login has been suspended after delivery
 * problems. The texts read in sequence: ourEmailProvider explains the suspension, confirmThat and
 * ensureYourEmailClient are the steps to follow, and onceTheAbove says whom to contact afterwards.
 * Several contain HTML, so they have to be rendered as markup.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_ALIAS, MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const emailDeliveryFailurePage = {
    // The alias is only an example of an address that must reach the user's own inbox; login is
    // the address in question.
    confirmThat: ({login}) =>
        `<strong>Confirma que ${login} está escrito correctamente y que es una dirección de correo electrónico real que puede recibir correos.</strong> Los alias de correo electrónico como "${EXAMPLE_ALIAS}" deben tener acceso a tu propia bandeja de entrada de correo electrónico para que sea un inicio de sesión válido de Tallivo.`,
    ensureYourEmailClient: () =>
        `<strong>Asegúrate de que tu cliente de correo electrónico permita correos electrónicos de ${MAIL_DOMAIN}.</strong> Puedes encontrar instrucciones sobre cómo completar este paso <a href="${CONST.SET_NOTIFICATION_LINK}">aquí</a>, pero es posible que necesites que el departamento de informática te ayude a configurar los ajustes de correo electrónico.`,
    // Uses the same constant for the mailto target and the visible text, so the two cannot differ.
    onceTheAbove: () =>
        `Una vez completados los pasos anteriores, ponte en contacto con <a href="mailto:${CONST.EMAIL.VALETOR}">${CONST.EMAIL.VALETOR}</a> para desbloquear el inicio de sesión.`,
    ourEmailProvider: ({login}) =>
        `Nuestro proveedor de correo electrónico ha suspendido temporalmente los correos electrónicos a ${login} debido a problemas de entrega. Para desbloquear el inicio de sesión, sigue estos pasos:`,
} satisfies TranslationTable['emailDeliveryFailurePage'];
