/*
 * Spanish texts for signing in with a recovery code; use2fa and useRecoveryCode are the labels for
 * switching between the two methods.
 */
import type {TranslationTable} from '@src/languages/types';

export const recoveryCodeForm = {
    error: {
        incorrectRecoveryCode: 'Código de recuperación incorrecto. Por favor, inténtalo de nuevo.',
        pleaseFillRecoveryCode: 'Por favor, introduce tu código de recuperación',
    },
    recoveryCode: 'Código de recuperación',
    use2fa: 'Usar autenticación de dos factores',
    useRecoveryCode: 'Usar código de recuperación',
} satisfies TranslationTable['recoveryCodeForm'];
