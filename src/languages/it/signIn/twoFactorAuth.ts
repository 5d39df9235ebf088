/*
 * Holds the Italian texts for turning two-factor authentication on and off. Setup reads as a
 * sequence: save the recovery codes, scan a QR code or add a secret key, enter the six-digit code,
 * then see the success text. Further strings cover disabling it and the cases where a company or a
 * Xero connection requires it.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some entries are fragments: scanCode stops after "con la tua" and authenticatorApp supplies the
 * feminine noun that completes it, so the two have to be changed together. codesLoseAccess carries
 * its own line breaks, a blank line before the note and a newline at the end. Disabling has two
 * explanations, one asking for an app code and one for a recovery code, so the choice has to match
 * the code being entered.
 */
export const twoFactorAuth = {
    addKey: 'Oppure aggiungi questa chiave segreta alla tua app di autenticazione:',
    authenticatorApp: 'app di autenticazione',
    codesLoseAccess:
        "Se perdi l'accesso alla tua app di autenticazione e non hai questi codici, perderai l'accesso al tuo account.\n\nNota: La configurazione dell'autenticazione a due fattori ti disconnetterà da tutte le altre sessioni attive.\n",
    congrats: 'Complimenti! Ora hai una protezione in più.',
    copy: 'Copia',
    disable: 'Disabilita',
    disableTwoFactorAuth: "Disabilita l'autenticazione a due fattori",
    disabled: "L'autenticazione a due fattori è ora disabilitata",
    enableTwoFactorAuth: "Abilita l'autenticazione a due fattori",
    enabled: 'Autenticazione a due fattori abilitata',
    enterCode: 'Quindi inserisci il codice a sei cifre generato dalla tua app di autenticazione.',
    errorStepCodes: 'Copia o scarica i codici prima di continuare',
    explainProcessToRemove:
        "Per disabilitare l'autenticazione a due fattori (2FA), inserisci un codice valido della tua app di autenticazione.",
    explainProcessToRemoveWithRecovery: "Per disabilitare l'autenticazione a due fattori (2FA), inserisci un codice di recupero valido.",
    headerTitle: 'Autenticazione a due fattori',
    keepCodesSafe: 'Conserva al sicuro questi codici di recupero!',
    noAuthenticatorApp: "Per accedere a Tallivo non ti servirà più un'app di autenticazione.",
    pleaseEnableTwoFactorAuth: "Abilita l'autenticazione a due fattori.",
    scanCode: 'Scansiona il codice QR con la tua',
    stepCodes: 'Codici di recupero',
    stepSuccess: 'Completato',
    stepVerify: 'Verifica',
    twoFactorAuthCannotDisable: 'Impossibile disabilitare la 2FA',
    twoFactorAuthEnabled: 'Autenticazione a due fattori abilitata',
    twoFactorAuthIsRequiredCompany: "La tua azienda richiede l'autenticazione a due fattori. Abilitala per continuare a usare Tallivo.",
    twoFactorAuthIsRequiredDescription:
        "Per motivi di sicurezza, Xero richiede l'autenticazione a due fattori per connettere l'integrazione.",
    twoFactorAuthIsRequiredForAdminsHeader: 'Autenticazione a due fattori richiesta',
    twoFactorAuthIsRequiredForAdminsTitle: "Abilita l'autenticazione a due fattori",
    twoFactorAuthIsRequiredXero:
        "La tua connessione contabile a Xero richiede l'autenticazione a due fattori. Abilitala per continuare a usare Tallivo.",
    twoFactorAuthRequired: "L'autenticazione a due fattori (2FA) è necessaria per la connessione a Xero e non può essere disabilitata.",
    whatIsTwoFactorAuth:
        "L'autenticazione a due fattori (2FA) aiuta a proteggere il tuo account. All'accesso dovrai inserire un codice generato dalla tua app di autenticazione.",
} satisfies TranslationTable['twoFactorAuth'];
