/*
 * Provides the German prompts, error messages and resend texts for entering a magic code, an
 * authenticator code or a recovery code. Apart from the countdown text, which is a function, the
 * entries are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeForm = {
    enterAuthenticatorCode: 'Bitte geben Sie den Code aus Ihrer Authentifizierungs-App ein',
    enterRecoveryCode: 'Bitte geben Sie Ihren Wiederherstellungscode ein',
    error: {
        expiredMagicCode: 'Dieser magische Code ist abgelaufen. Fordern Sie einen neuen an, um fortzufahren.',
        incorrectMagicCode: 'Falscher oder ungültiger magischer Code. Bitte versuche es erneut oder fordere einen neuen Code an.',
        pleaseFillMagicCode: 'Bitte geben Sie Ihren magischen Code ein',
        pleaseFillTwoFactorAuth: 'Bitte geben Sie Ihren Zwei-Faktor-Authentifizierungscode ein',
    },
    magicCodeNotReceived: 'Keinen magischen Code erhalten?',
    // `timeRemaining` goes in exactly as passed, so formatting is up to the caller: '00:30' gives
    // `Fordere einen neuen Code an in <a>00:30</a>`. The `<a>` has no target and needs a renderer
    // that understands the tag.
    requestNewCode: ({timeRemaining}) => `Fordere einen neuen Code an in <a>${timeRemaining}</a>`,
    requestNewCodeAfterErrorOccurred: 'Einen neuen Code anfordern',
    requiredWhen2FAEnabled: 'Erforderlich, wenn die Zwei-Faktor-Authentifizierung aktiviert ist.',
} satisfies TranslationTable['validateCodeForm'];
