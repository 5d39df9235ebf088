/*
 * Gives the Dutch wording for turning two-factor authentication on and off. The setup texts run
 * from saving the recovery codes, through scanning a QR code or copying a key, to entering the
 * six-digit code and the closing message. Other groups cover removal, and the cases where a
 * company or an accounting link makes the protection mandatory. All values are fixed strings, so
 * variants such as the two removal prompts have separate keys instead of a parameter.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some entries are fragments: scanCode stops before its noun, which the authenticatorApp text can
 * complete, and addKey ends in a colon so that the key can follow. The line breaks in
 * codesLoseAccess separate the warning from the remark about other sessions, so they have to
 * survive a rewrite. enabled and twoFactorAuthEnabled hold the same words under two keys, and a
 * change to one leaves the other as it was.
 */
export const twoFactorAuth = {
    addKey: 'Of voeg deze geheime sleutel toe aan uw authenticator-app:',
    authenticatorApp: 'authenticator-app',
    codesLoseAccess:
        'Als je de toegang tot je authenticator-app kwijtraakt en deze codes niet hebt, verlies je de toegang tot je account.\n\nOpmerking: Het instellen van twee-factor-authenticatie logt je uit bij alle andere actieve sessies.\n',
    congrats: 'Gefeliciteerd! Je account is nu extra beveiligd.',
    copy: 'Kopiëren',
    disable: 'Uitschakelen',
    disableTwoFactorAuth: 'Tweefactorauthenticatie uitschakelen',
    disabled: 'Tweefactorauthenticatie is nu uitgeschakeld',
    enableTwoFactorAuth: 'Tweefactorauthenticatie inschakelen',
    enabled: 'Twee-factor authenticatie ingeschakeld',
    enterCode: 'Voer vervolgens de zescijferige code in die is gegenereerd door uw authenticator-app.',
    errorStepCodes: 'Kopieer of download eerst de codes',
    explainProcessToRemove: 'Voer een geldige code uit je authenticator-app in om tweefactorauthenticatie (2FA) uit te schakelen.',
    explainProcessToRemoveWithRecovery: 'Voer een geldige herstelcode in om tweefactorauthenticatie (2FA) uit te schakelen.',
    headerTitle: 'Tweefactorauthenticatie',
    keepCodesSafe: 'Bewaar deze herstelcodes goed!',
    noAuthenticatorApp: 'Je hebt geen authenticator-app meer nodig om bij Tallivo in te loggen.',
    pleaseEnableTwoFactorAuth: 'Schakel tweefactorauthenticatie in.',
    scanCode: 'Scan de QR-code met uw',
    stepCodes: 'Herstelcodes',
    stepSuccess: 'Voltooid',
    stepVerify: 'Verifiëren',
    twoFactorAuthCannotDisable: '2FA kan niet worden uitgeschakeld',
    twoFactorAuthEnabled: 'Twee-factor authenticatie ingeschakeld',
    twoFactorAuthIsRequiredCompany: 'Uw bedrijf vereist tweefactorauthenticatie. Schakel die in om Tallivo te blijven gebruiken.',
    twoFactorAuthIsRequiredDescription: 'Om veiligheidsredenen vereist Xero tweefactorauthenticatie om de integratie te verbinden.',
    twoFactorAuthIsRequiredForAdminsHeader: 'Tweefactorauthenticatie vereist',
    twoFactorAuthIsRequiredForAdminsTitle: 'Schakel tweefactorauthenticatie in',
    twoFactorAuthIsRequiredXero:
        'Uw boekhoudkoppeling met Xero vereist tweefactorauthenticatie. Schakel die in om Tallivo te blijven gebruiken.',
    twoFactorAuthRequired: 'Tweefactorauthenticatie (2FA) is vereist voor uw Xero-verbinding en kan niet worden uitgeschakeld.',
    whatIsTwoFactorAuth:
        'Tweefactorauthenticatie (2FA) helpt je account veilig te houden. Bij het inloggen voer je een code uit je authenticator-app in.',
} satisfies TranslationTable['twoFactorAuth'];
