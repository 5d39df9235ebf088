/*
 * Dutch texts for setting a password through a mailed link, including the case where that link is
 * invalid or expired.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The minimum in newPasswordPrompt matches the one in passwordPage, so the two have to change
 * together.
 */
export const setPasswordPage = {
    enterPassword: 'Voer een wachtwoord in',
    newPasswordPrompt: 'Je wachtwoord moet minimaal 8 tekens bevatten, 1 hoofdletter, 1 kleine letter en 1 cijfer.',
    passwordFormTitle: 'Welkom terug bij New Tallivo! Stel je wachtwoord in.',
    passwordNotSet: 'We konden je nieuwe wachtwoord niet instellen. We hebben je een nieuwe link gestuurd om het opnieuw te proberen.',
    setPassword: 'Wachtwoord instellen',
    setPasswordLinkInvalid: 'Deze link om je wachtwoord in te stellen is ongeldig of verlopen. Er staat een nieuwe klaar in je e-mail!',
    validateAccount: 'Account valideren',
} satisfies TranslationTable['setPasswordPage'];
