/*
 * Covers setting a password from an emailed link, including the invalid or expired link case. The
 * password rule (8 characters, one uppercase letter, one lowercase letter, one digit) is only
 * prose here and must be kept equal to the real check by hand.
 */
import type {TranslationTable} from '@src/languages/types';

export const setPasswordPage = {
    enterPassword: 'Insira uma senha',
    newPasswordPrompt: 'Sua senha deve ter pelo menos 8 caracteres, 1 letra maiúscula, 1 letra minúscula e 1 número.',
    passwordFormTitle: 'Bem-vindo de volta ao Novo Tallivo! Por favor, defina sua senha.',
    passwordNotSet: 'Não conseguimos definir sua nova senha. Enviamos um novo link para você tentar novamente.',
    setPassword: 'Definir senha',
    setPasswordLinkInvalid: 'Este link para definir a senha é inválido ou expirou. Há um novo esperando por você no seu e-mail!',
    validateAccount: 'Validar conta',
} satisfies TranslationTable['setPasswordPage'];
