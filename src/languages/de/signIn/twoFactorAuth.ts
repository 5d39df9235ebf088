/*
 * Holds the German wording for setting up, requiring and switching off two-factor authentication.
 * The entries are fixed strings, so a caller reads a key and shows the text without passing
 * values. The setup texts run from saving the recovery codes through verifying with an
 * authenticator app to the finished state. Disabling has two explanations, one asking for an app
 * code and one for a recovery code, and further entries cover the cases where a company or an
 * accounting connection makes the protection mandatory.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some entries depend on how they are shown. `scanCode` stops at „Ihrer“ without a noun, so it
 * reads as a sentence when a feminine noun such as `authenticatorApp` follows it.
 * `codesLoseAccess` contains real line breaks: two between the warning and the note, and one at
 * the end. Xero is written straight into three of the texts, so those do not fit another
 * connection.
 */
export const twoFactorAuth = {
    addKey: 'Oder fügen Sie diesen geheimen Schlüssel Ihrer Authentifizierungs-App hinzu:',
    authenticatorApp: 'Authentifikator-App',
    codesLoseAccess:
        'Wenn Sie den Zugriff auf Ihre Authentifizierungs-App verlieren und diese Codes nicht haben, verlieren Sie den Zugang zu Ihrem Konto.\n\nHinweis: Beim Einrichten der Zwei-Faktor-Authentifizierung werden Sie von allen anderen aktiven Sitzungen abgemeldet.\n',
    congrats: 'Glückwunsch! Jetzt sind Sie zusätzlich geschützt.',
    copy: 'Kopieren',
    disable: 'Deaktivieren',
    disableTwoFactorAuth: 'Zwei-Faktor-Authentifizierung deaktivieren',
    disabled: 'Die Zwei-Faktor-Authentifizierung ist jetzt deaktiviert',
    enableTwoFactorAuth: 'Zwei-Faktor-Authentifizierung aktivieren',
    enabled: 'Zwei-Faktor-Authentifizierung aktiviert',
    enterCode: 'Geben Sie dann den sechsstelligen Code aus Ihrer Authentifizierungs-App ein.',
    errorStepCodes: 'Bitte kopieren Sie die Codes oder laden Sie sie herunter, bevor Sie fortfahren',
    explainProcessToRemove:
        'Um die Zwei-Faktor-Authentifizierung (2FA) zu deaktivieren, geben Sie bitte einen gültigen Code aus Ihrer Authentifizierungs-App ein.',
    explainProcessToRemoveWithRecovery:
        'Um die Zwei-Faktor-Authentifizierung (2FA) zu deaktivieren, geben Sie bitte einen gültigen Wiederherstellungscode ein.',
    headerTitle: 'Zwei-Faktor-Authentifizierung',
    keepCodesSafe: 'Bewahren Sie diese Wiederherstellungscodes sicher auf!',
    noAuthenticatorApp: 'Sie benötigen keine Authentifizierungs-App mehr, um sich bei Tallivo anzumelden.',
    pleaseEnableTwoFactorAuth: 'Bitte aktivieren Sie die Zwei-Faktor-Authentifizierung.',
    scanCode: 'Scannen Sie den QR-Code mit Ihrer',
    stepCodes: 'Wiederherstellungscodes',
    stepSuccess: 'Fertiggestellt',
    stepVerify: 'Überprüfen',
    twoFactorAuthCannotDisable: '2FA kann nicht deaktiviert werden.',
    twoFactorAuthEnabled: 'Zwei-Faktor-Authentifizierung aktiviert',
    twoFactorAuthIsRequiredCompany:
        'Ihr Unternehmen verlangt die Zwei-Faktor-Authentifizierung. Bitte aktivieren Sie sie, um Tallivo weiter zu nutzen.',
    twoFactorAuthIsRequiredDescription:
        'Aus Sicherheitsgründen verlangt Xero die Zwei-Faktor-Authentifizierung, um die Integration zu verbinden.',
    twoFactorAuthIsRequiredForAdminsHeader: 'Zwei-Faktor-Authentifizierung erforderlich',
    twoFactorAuthIsRequiredForAdminsTitle: 'Bitte aktivieren Sie die Zwei-Faktor-Authentifizierung',
    twoFactorAuthIsRequiredXero:
        'Ihre Buchhaltungsverbindung zu Xero verlangt die Zwei-Faktor-Authentifizierung. Bitte aktivieren Sie sie, um Tallivo weiter zu nutzen.',
    twoFactorAuthRequired:
        'Die Zwei-Faktor-Authentifizierung (2FA) ist für Ihre Xero-Verbindung erforderlich und kann nicht deaktiviert werden.',
    whatIsTwoFactorAuth:
        'Die Zwei-Faktor-Authentifizierung (2FA) hilft, Ihr Konto zu schützen. Bei der Anmeldung geben Sie dann einen Code aus der Authentifizierungs-App Ihrer Wahl ein.',
} satisfies TranslationTable['twoFactorAuth'];
