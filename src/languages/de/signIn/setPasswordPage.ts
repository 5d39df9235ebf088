/*
 * German text for setting a password through an emailed link. The prompt lists the same length and
 * character rules as the one in passwordPage, so the two should change together. Both link errors
 * say that a new link has been sent.
 */
import type {TranslationTable} from '@src/languages/types';

export const setPasswordPage = {
    enterPassword: 'Passwort eingeben',
    newPasswordPrompt: 'Ihr Passwort muss mindestens 8 Zeichen, 1 Großbuchstaben, 1 Kleinbuchstaben und 1 Zahl enthalten.',
    passwordFormTitle: 'Willkommen zurück bei New Tallivo! Bitte legen Sie Ihr Passwort fest.',
    passwordNotSet:
        'Wir konnten Ihr neues Passwort nicht festlegen. Wir haben Ihnen einen neuen Link gesendet, damit Sie es erneut versuchen können.',
    setPassword: 'Passwort festlegen',
    setPasswordLinkInvalid:
        'Dieser Link zum Festlegen des Passworts ist ungültig oder abgelaufen. Ein neuer wartet in Ihrem E-Mail-Posteingang!',
    validateAccount: 'Konto verifizieren',
} satisfies TranslationTable['setPasswordPage'];
