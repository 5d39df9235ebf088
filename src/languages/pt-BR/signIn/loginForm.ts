/*
 * Brazilian Portuguese text for the sign-in form, including a malformed email and failed account
 * lookup.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginForm = {
    cannotGetAccountDetails: 'Não foi possível obter os dados da conta. Por favor, tente entrar novamente.',
    error: {
        invalidFormatEmailLogin: 'O e-mail informado é inválido. Por favor, corrija o formato e tente novamente.',
    },
    loginForm: 'Formulário de login',
    // Lets someone reject a remembered name, as in "Não é Ana?"
    notYou: ({user}) => `Não é ${user}?`,
    phoneOrEmail: 'Telefone ou e-mail',
} satisfies TranslationTable['loginForm'];
