/*
 * Texts for the sign-in screen: greeting, code entry, suspended contacts and single sign-on.
 * Entries that mention the user's login are functions, and the rest are plain strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const signInPage = {
    // The one-to-two-minute delay is fixed wording, not a computed value.
    codeSentTo: ({login}) => `Insira o código mágico que enviamos para ${login}. Ele deve chegar em um ou dois minutos.`,
    emailSuspendedTitle: 'Nossos e-mails não chegam a você',
    newCodeSent: 'Enviamos um novo código para você.',
    // Meant for a login without an account; newHereTitle is its matching heading.
    newHere: ({login}) => `Ainda não há uma conta para ${login}. Participe, e enviaremos um código mágico.`,
    newHereTitle: 'Prazer em conhecer você',
    orSignInWith: 'ou entre com',
    phoneSuspendedTitle: 'Nossas mensagens não chegam a você',
    phoneValidatedTitle: 'Seu número voltou a funcionar',
    secondaryLoginTitle: 'Este login pertence a outra conta',
    singleSignOn: 'Entrar com logon único',
    // login follows 'A empresa de', so it has to read as a name or contact.
    singleSignOnRequired: ({login}) => `A empresa de ${login} usa uma página de login própria.`,
    singleSignOnTitle: 'O login é feito pela sua empresa',
    startHere: 'Primeira vez aqui ou de volta, tudo começa com seu e-mail ou telefone.',
    title: 'Que bom ver você',
    titleCodeByEmail: 'Confira seu e-mail',
    titleCodeByPhone: 'Confira suas mensagens',
} satisfies TranslationTable['signInPage'];
