/*
 * Polish texts for turning two-factor authentication on and off. Setup moves through recovery
 * codes, verification and completion, labelled stepCodes, stepVerify and stepSuccess;
 * errorStepCodes asks the user to copy or download the codes before going on. Turning it off has
 * two explanations, one for a code from the authenticator app and one for a recovery code. Further
 * texts cover accounts where it is compulsory, because of the company or a Xero connection.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * scanCode and authenticatorApp are two halves of one sentence: "Zeskanuj kod QR za pomocą" needs
 * "aplikacji uwierzytelniającej" after it, which is why the second is in the genitive and starts
 * in lower case. codesLoseAccess contains line breaks that separate the warning about lost access
 * from the note about being signed out of other sessions. enterCode states a six-digit code, so it
 * must match the codes actually accepted.
 */
export const twoFactorAuth = {
    addKey: 'Lub dodaj ten tajny klucz do aplikacji uwierzytelniającej:',
    authenticatorApp: 'aplikacji uwierzytelniającej',
    codesLoseAccess:
        'Jeśli utracisz dostęp do swojej aplikacji uwierzytelniającej i nie masz tych kodów, stracisz dostęp do swojego konta.\n\nUwaga: Skonfigurowanie uwierzytelniania dwuskładnikowego wyloguje Cię ze wszystkich pozostałych aktywnych sesji.\n',
    congrats: 'Gratulacje! Twoje konto jest teraz lepiej chronione.',
    copy: 'Kopiuj',
    disable: 'Wyłącz',
    disableTwoFactorAuth: 'Wyłącz uwierzytelnianie dwuskładnikowe',
    disabled: 'Uwierzytelnianie dwuskładnikowe zostało wyłączone',
    enableTwoFactorAuth: 'Włącz uwierzytelnianie dwuskładnikowe',
    enabled: 'Uwierzytelnianie dwuskładnikowe włączone',
    enterCode: 'Następnie wprowadź sześciocyfrowy kod wygenerowany przez aplikację uwierzytelniającą.',
    errorStepCodes: 'Skopiuj lub pobierz kody, aby kontynuować',
    explainProcessToRemove: 'Aby wyłączyć uwierzytelnianie dwuskładnikowe (2FA), wprowadź prawidłowy kod z aplikacji uwierzytelniającej.',
    explainProcessToRemoveWithRecovery: 'Aby wyłączyć uwierzytelnianie dwuskładnikowe (2FA), wprowadź prawidłowy kod odzyskiwania.',
    headerTitle: 'Uwierzytelnianie dwuskładnikowe',
    keepCodesSafe: 'Przechowuj te kody odzyskiwania w bezpiecznym miejscu!',
    noAuthenticatorApp: 'Do logowania w Tallivo nie będzie już potrzebna aplikacja uwierzytelniająca.',
    pleaseEnableTwoFactorAuth: 'Włącz uwierzytelnianie dwuskładnikowe.',
    scanCode: 'Zeskanuj kod QR za pomocą',
    stepCodes: 'Kody odzyskiwania',
    stepSuccess: 'Zakończono',
    stepVerify: 'Weryfikacja',
    twoFactorAuthCannotDisable: 'Nie można wyłączyć 2FA',
    twoFactorAuthEnabled: 'Uwierzytelnianie dwuskładnikowe włączone',
    twoFactorAuthIsRequiredCompany: 'Twoja firma wymaga uwierzytelniania dwuskładnikowego. Włącz je, aby dalej korzystać z Tallivo.',
    twoFactorAuthIsRequiredDescription:
        'Ze względów bezpieczeństwa Xero wymaga uwierzytelniania dwuskładnikowego do połączenia integracji.',
    twoFactorAuthIsRequiredForAdminsHeader: 'Wymagane uwierzytelnianie dwuskładnikowe',
    twoFactorAuthIsRequiredForAdminsTitle: 'Włącz uwierzytelnianie dwuskładnikowe',
    twoFactorAuthIsRequiredXero:
        'Twoje połączenie księgowe z Xero wymaga uwierzytelniania dwuskładnikowego. Włącz je, aby dalej korzystać z Tallivo.',
    twoFactorAuthRequired: 'Połączenie z Xero wymaga uwierzytelniania dwuskładnikowego (2FA), więc nie można go wyłączyć.',
    whatIsTwoFactorAuth:
        'Uwierzytelnianie dwuskładnikowe (2FA) pomaga chronić Twoje konto. Przy logowaniu trzeba będzie wprowadzić kod z wybranej aplikacji uwierzytelniającej.',
} satisfies TranslationTable['twoFactorAuth'];
