/*
 * Supplies Brazilian Portuguese prompts and errors for signing in with a password and a two-factor
 * code. The errors range from a wrong password or code to a locked account, with a general
 * fallback for the rest. Two of them make promises that must match real behaviour: the lock
 * message states a wait of 1 hour, and the failed reset message says a new link has already been
 * sent. Changing either process means changing its sentence as well.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordForm = {
    enterYourTwoFactorAuthenticationCodeToContinue: 'Insira seu código de autenticação de dois fatores para continuar',
    error: {
        accountLocked: 'Sua conta foi bloqueada após muitas tentativas sem sucesso. Por favor, tente novamente após 1 hora.',
        fallback: 'Algo deu errado. Por favor, tente novamente mais tarde.',
        incorrect2fa: 'Código de autenticação de dois fatores incorreto. Por favor, tente novamente.',
        incorrectLoginOrPassword: 'Login ou senha incorretos. Por favor, tente novamente.',
        incorrectPassword: 'Senha incorreta. Por favor, tente novamente.',
        invalidLoginOrPassword: 'Login ou senha inválidos. Por favor, tente novamente ou redefina sua senha.',
        noAccess: 'Você não tem acesso a este aplicativo. Por favor, adicione seu nome de usuário do GitHub para obter acesso.',
        twoFactorAuthenticationEnabled:
            'Esta conta tem a autenticação em duas etapas ativada. Por favor, entre com seu e-mail ou número de telefone.',
        unableToResetPassword:
            'Não conseguimos alterar sua senha, provavelmente porque o link de redefinição era de um e-mail antigo e expirou. Enviamos um novo link para você tentar novamente. Confira sua caixa de entrada e a pasta de spam; ele deve chegar em poucos minutos.',
    },
    forgot: 'Esqueceu?',
    pleaseFillOutAllFields: 'Por favor, preencha todos os campos',
    pleaseFillPassword: 'Por favor, insira sua senha',
    pleaseFillTwoFactorAuth: 'Por favor, insira seu código de dois fatores',
    requiredWhen2FAEnabled: 'Obrigatório quando a 2FA está ativada',
} satisfies TranslationTable['passwordForm'];
