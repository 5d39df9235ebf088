/*
 * Words the unlinking of a secondary login from its primary one.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlinkLoginForm = {
    linkSent: 'Link enviado!',
    // Names the primary login, since that is the one the user can no longer reach.
    noLongerHaveAccess: ({primaryLogin}) => `Se você não tem mais acesso a ${primaryLogin}, por favor, desvincule suas contas.`,
    successfullyUnlinkedLogin: 'Login secundário desvinculado!',
    // The order matters: with primaryLogin 'A' and secondaryLogin 'B', B is validated from the
    // account settings of A.
    toValidateLogin: ({primaryLogin, secondaryLogin}) =>
        `Para validar ${secondaryLogin}, por favor, reenvie o código mágico das Configurações da Conta de ${primaryLogin}.`,
    unlink: 'Desvincular',
} satisfies TranslationTable['unlinkLoginForm'];
