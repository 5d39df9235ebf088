/*
 * Brazilian Portuguese text for pages, chats, comments and payment details that cannot be found,
 * with ways to leave.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const notFound = {
    chatYouLookingForCannotBeFound: 'O chat que você procura não pode ser encontrado.',
    commentYouLookingForCannotBeFound: 'O comentário que você procura não pode ser encontrado.',
    // Being a function, it reads the address from the constants when called, not while the module
    // loads.
    contactValetor: () => `Para qualquer dúvida, entre em contato com ${CONST.EMAIL.VALETOR}`,
    getMeOutOfHere: 'Sair daqui',
    goBackHome: 'Voltar para a página inicial',
    goToChatInstead: 'Ir para o chat.',
    iouReportNotFound: 'Os detalhes de pagamento que você procura não podem ser encontrados.',
    // Covers deletion and lack of access together; the blank line relies on the display keeping
    // newlines.
    noAccess: () =>
        `Este chat ou esta despesa pode ter sido excluída, ou você não tem acesso.\n\nPara qualquer dúvida, entre em contato com ${CONST.EMAIL.VALETOR}`,
    notHere: 'Hmm... não está aqui',
    pageNotFound: 'Ops, esta página não pode ser encontrada',
} satisfies TranslationTable['notFound'];
