/*
 * German text for signing in with a recovery code. The labels use2fa and useRecoveryCode switch
 * between the two methods, so each is meant for the other one's form.
 */
import type {TranslationTable} from '@src/languages/types';

export const recoveryCodeForm = {
    error: {
        incorrectRecoveryCode: 'Falscher Wiederherstellungscode. Bitte versuche es erneut.',
        pleaseFillRecoveryCode: 'Bitte geben Sie Ihren Wiederherstellungscode ein',
    },
    recoveryCode: 'Wiederherstellungscode',
    use2fa: 'Verwenden Sie den Zwei-Faktor-Authentifizierungscode',
    useRecoveryCode: 'Wiederherstellungscode verwenden',
} satisfies TranslationTable['recoveryCodeForm'];
