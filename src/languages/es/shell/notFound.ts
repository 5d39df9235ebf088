/*
 * Spanish texts for pages, chats, comments and payment details that cannot be found, with labels
 * for the ways back.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const notFound = {
    chatYouLookingForCannotBeFound: 'No se puede encontrar el chat que estás buscando.',
    commentYouLookingForCannotBeFound: 'No se puede encontrar el comentario que estás buscando. Vuelve al chat',
    // Being a function, it reads the contact address from CONST when called, not when the module
    // loads.
    contactValetor: () => `Para cualquier consulta, contáctanos a través de ${CONST.EMAIL.VALETOR}`,
    getMeOutOfHere: 'Sácame de aquí',
    goBackHome: 'Volver a la página principal',
    goToChatInstead: 'Ve al chat en su lugar.',
    iouReportNotFound: 'No se pueden encontrar los detalles del pago que estás buscando.',
    // Covers deletion and lack of access in one message, so the reader is not told which applies.
    // The two line breaks set the contact line apart as its own paragraph.
    noAccess: () =>
        `Puede que este chat o gasto se haya eliminado o que no tengas acceso a él.\n\nPara cualquier consulta, contáctanos a través de ${CONST.EMAIL.VALETOR}`,
    notHere: 'Hmm… no está aquí',
    pageNotFound: 'Ups, no deberías estar aquí',
} satisfies TranslationTable['notFound'];
