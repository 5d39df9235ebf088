/*
 * French wording for turning two-factor authentication on and off. Setup asks the user to copy or
 * download recovery codes, scan a QR code or add a key by hand, then enter the six-digit code from
 * the app. Turning it off takes an app code or a recovery code, each with its own explanation.
 * Further texts say who requires the feature, the company or an accounting connection, and that in
 * the latter case it can't be turned off.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * `scanCode` stops at "votre" and `authenticatorApp` starts in lower case, so together they read
 * as one sentence: "Scannez le code QR en utilisant votre application d'authentification".
 * Changing the noun means checking both. `codesLoseAccess` holds line breaks that set the warning
 * about lost codes apart from the note that other active sessions will be signed out; they need a
 * renderer that keeps them.
 */
export const twoFactorAuth = {
    addKey: "Ou ajoutez cette clé secrète à votre application d'authentification :",
    authenticatorApp: "application d'authentification",
    codesLoseAccess:
        'Si vous perdez l’accès à votre application d’authentification et que vous n’avez pas ces codes, vous perdrez l’accès à votre compte.\n\nRemarque : la configuration de l’authentification à deux facteurs vous déconnectera de toutes les autres sessions actives.\n',
    congrats: 'Félicitations ! Vous avez maintenant cette sécurité supplémentaire.',
    copy: 'Copier',
    disable: 'Désactiver',
    disableTwoFactorAuth: "Désactiver l'authentification à deux facteurs",
    disabled: "L'authentification à deux facteurs est maintenant désactivée",
    enableTwoFactorAuth: "Activer l'authentification à deux facteurs",
    enabled: 'Authentification à deux facteurs activée',
    enterCode: "Ensuite, entrez le code à six chiffres généré par votre application d'authentification.",
    errorStepCodes: 'Veuillez copier ou télécharger les codes avant de continuer.',
    explainProcessToRemove:
        "Pour désactiver l'authentification à deux facteurs (2FA), veuillez entrer un code valide de votre application d'authentification.",
    explainProcessToRemoveWithRecovery:
        "Pour désactiver l'authentification à deux facteurs (2FA), veuillez entrer un code de récupération valide.",
    headerTitle: 'Authentification à deux facteurs',
    keepCodesSafe: 'Gardez ces codes de récupération en sécurité !',
    noAuthenticatorApp: "Vous n'aurez plus besoin d'une application d'authentification pour vous connecter à Tallivo.",
    pleaseEnableTwoFactorAuth: "Veuillez activer l'authentification à deux facteurs.",
    scanCode: 'Scannez le code QR en utilisant votre',
    stepCodes: 'Codes de récupération',
    stepSuccess: 'Terminé',
    stepVerify: 'Vérifier',
    twoFactorAuthCannotDisable: 'Impossible de désactiver la 2FA',
    twoFactorAuthEnabled: 'Authentification à deux facteurs activée',
    twoFactorAuthIsRequiredCompany:
        'Votre entreprise exige l’utilisation de l’authentification à deux facteurs. Pour continuer à utiliser Tallivo, veuillez l’activer.',
    twoFactorAuthIsRequiredDescription:
        "Pour des raisons de sécurité, Xero nécessite une authentification à deux facteurs pour connecter l'intégration.",
    twoFactorAuthIsRequiredForAdminsHeader: 'Authentification à deux facteurs requise',
    twoFactorAuthIsRequiredForAdminsTitle: "Veuillez activer l'authentification à deux facteurs",
    twoFactorAuthIsRequiredXero:
        'Votre connexion comptable Xero nécessite l’authentification à deux facteurs. Pour continuer à utiliser Tallivo, veuillez l’activer.',
    twoFactorAuthRequired: "L'authentification à deux facteurs (2FA) est requise pour votre connexion Xero et ne peut pas être désactivée.",
    whatIsTwoFactorAuth:
        "L'authentification à deux facteurs (2FA) aide à sécuriser votre compte. Lors de la connexion, vous devrez entrer un code généré par votre application d'authentification préférée.",
} satisfies TranslationTable['twoFactorAuth'];
