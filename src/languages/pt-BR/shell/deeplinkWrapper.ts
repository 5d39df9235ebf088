/*
 * Brazilian Portuguese text for handing a web session over to the desktop app. Some entries are
 * sentence fragments: one starts in lower case and another with a comma, so they need surrounding
 * text.
 */
import type {TranslationTable} from '@src/languages/types';

export const deeplinkWrapper = {
    continueInWeb: 'continue no aplicativo web',
    doNotSeePrompt: 'Não está vendo o aviso?',
    expired: 'Sua sessão expirou.',
    launching: 'Abrindo o Tallivo',
    loggedInAs: ({email}) =>
        `Você entrou como ${email}. Escolha "Abrir link" no aviso para entrar no aplicativo para desktop com esta conta.`,
    or: ', ou',
    signIn: 'Por favor, entre novamente.',
    tryAgain: 'Tente novamente',
} satisfies TranslationTable['deeplinkWrapper'];
