/*
 * German text for the password step of signing in, covering the password itself, the two-factor
 * code and the errors that can follow. The pleaseFill texts are for empty inputs, whereas the
 * error group is for entries that were submitted and refused.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some errors state facts settled elsewhere. accountLocked promises a wait of 1 hour, so it must
 * follow any change to the lock time, and unableToResetPassword says a new link has already been
 * sent, so it fits only after that has happened. The fallback text names no cause and suits errors
 * without a message of their own.
 */
export const passwordForm = {
    enterYourTwoFactorAuthenticationCodeToContinue: 'Geben Sie Ihren Zwei-Faktor-Authentifizierungscode ein, um fortzufahren',
    error: {
        accountLocked: 'Ihr Konto wurde nach zu vielen erfolglosen Versuchen gesperrt. Bitte versuchen Sie es in 1 Stunde erneut.',
        fallback: 'Etwas ist schiefgelaufen. Bitte versuchen Sie es später erneut.',
        incorrect2fa: 'Falscher Zwei-Faktor-Authentifizierungscode. Bitte versuchen Sie es erneut.',
        incorrectLoginOrPassword: 'Falscher Benutzername oder falsches Passwort. Bitte versuchen Sie es erneut.',
        incorrectPassword: 'Falsches Passwort. Bitte versuchen Sie es erneut.',
        invalidLoginOrPassword:
            'Ungültige Anmeldung oder ungültiges Passwort. Bitte versuchen Sie es erneut oder setzen Sie Ihr Passwort zurück.',
        noAccess: 'Sie haben keinen Zugriff auf diese Anwendung. Bitte fügen Sie Ihren GitHub-Benutzernamen hinzu, um Zugriff zu erhalten.',
        twoFactorAuthenticationEnabled:
            'Für dieses Konto ist 2FA aktiviert. Bitte melden Sie sich mit Ihrer E-Mail-Adresse oder Telefonnummer an.',
        unableToResetPassword:
            'Wir konnten Ihr Passwort nicht ändern. Vermutlich ist der Link aus einer älteren E-Mail zum Zurücksetzen abgelaufen. Wir haben Ihnen einen neuen Link gesendet, damit Sie es erneut versuchen können. Sehen Sie im Posteingang und im Spam-Ordner nach; er sollte in wenigen Minuten ankommen.',
    },
    forgot: 'Vergessen?',
    pleaseFillOutAllFields: 'Bitte füllen Sie alle Felder aus',
    pleaseFillPassword: 'Bitte geben Sie Ihr Passwort ein',
    pleaseFillTwoFactorAuth: 'Bitte geben Sie Ihren Zwei-Faktor-Code ein',
    requiredWhen2FAEnabled: 'Erforderlich, wenn die Zwei-Faktor-Authentifizierung aktiviert ist.',
} satisfies TranslationTable['passwordForm'];
