/*
 * Supplies the Brazilian Portuguese steps for unblocking a login whose email could not be
 * delivered. The entries contain markup for bold text and links, so they need rich text rendering.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_ALIAS, MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const emailDeliveryFailurePage = {
    // States that an alias works as a login only if it has its own inbox, using the shared sample
    // alias.
    confirmThat: ({login}) =>
        `<strong>Confirme que ${login} está escrito corretamente e é um endereço de e-mail real e válido para entrega.</strong> Os aliases de e-mail, como "${EXAMPLE_ALIAS}", devem ter acesso à sua própria caixa de entrada de e-mail para que seja um login válido do Tallivo.`,
    ensureYourEmailClient: () =>
        `<strong>Certifique-se de que seu cliente de e-mail permita e-mails de ${MAIL_DOMAIN}.</strong> Você pode encontrar instruções sobre como concluir essa etapa <a href="${CONST.SET_NOTIFICATION_LINK}">aqui</a>, mas talvez seja necessário que seu departamento de TI o ajude a definir suas configurações de e-mail.`,
    // Refers to the steps above, so it belongs after them.
    onceTheAbove: () =>
        `Depois que as etapas acima forem concluídas, entre em contato com <a href="mailto:${CONST.EMAIL.VALETOR}">${CONST.EMAIL.VALETOR}</a> para desbloquear seu login.`,
    // Introduces the steps and ends in a colon, so it must come before them.
    ourEmailProvider: ({login}) =>
        `Nosso provedor de e-mail suspendeu temporariamente os envios para ${login} por problemas de entrega. Para desbloquear seu login, siga estas etapas:`,
} satisfies TranslationTable['emailDeliveryFailurePage'];
