/*
 * Holds the Portuguese labels and errors for signing in with a recovery code, with one label for
 * each direction of the switch between that code and the two-factor one.
 */
import type {TranslationTable} from '@src/languages/types';

export const recoveryCodeForm = {
    error: {
        incorrectRecoveryCode: 'Código de recuperação incorreto. Por favor, tente novamente.',
        pleaseFillRecoveryCode: 'Por favor, insira seu código de recuperação',
    },
    recoveryCode: 'Código de recuperação',
    use2fa: 'Usar código de autenticação de dois fatores',
    useRecoveryCode: 'Usar código de recuperação',
} satisfies TranslationTable['recoveryCodeForm'];
