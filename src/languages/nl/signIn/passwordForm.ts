/*
 * Supplies the Dutch wording for a password sign-in form: field prompts, a forgotten-password
 * label and failure messages. The values are fixed strings, so nothing is computed when one is
 * looked up. Failures sit apart under error, where fallback is the general text for a case that
 * the more specific keys do not describe.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies check makes a misspelled or missing required key a compile error, yet leaves the
 * object with its own inferred type.
 */
export const passwordForm = {
    enterYourTwoFactorAuthenticationCodeToContinue: 'Voer je tweefactorauthenticatiecode in om door te gaan',
    error: {
        accountLocked: 'Je account is vergrendeld na te veel mislukte pogingen. Probeer het over 1 uur opnieuw.',
        fallback: 'Er is iets misgegaan. Probeer het later opnieuw.',
        incorrect2fa: 'Onjuiste tweefactorauthenticatiecode. Probeer het opnieuw.',
        incorrectLoginOrPassword: 'Onjuiste login of onjuist wachtwoord. Probeer het opnieuw.',
        incorrectPassword: 'Onjuist wachtwoord. Probeer het opnieuw.',
        invalidLoginOrPassword: 'Ongeldige login of ongeldig wachtwoord. Probeer het opnieuw of stel je wachtwoord opnieuw in.',
        noAccess: 'Je hebt geen toegang tot deze applicatie. Voeg je GitHub-gebruikersnaam toe om toegang te krijgen.',
        twoFactorAuthenticationEnabled: 'Je hebt 2FA ingeschakeld voor dit account. Log in met je e-mailadres of telefoonnummer.',
        unableToResetPassword:
            'We konden je wachtwoord niet wijzigen. Waarschijnlijk heb je een verlopen herstellink uit een oude e-mail gebruikt. We hebben je een nieuwe link gemaild, zodat je het opnieuw kunt proberen. Kijk in je inbox en je spammap; de e-mail komt binnen een paar minuten aan.',
    },
    forgot: 'Vergeten?',
    pleaseFillOutAllFields: 'Vul alle velden in',
    pleaseFillPassword: 'Voer je wachtwoord in',
    pleaseFillTwoFactorAuth: 'Voer je tweefactorcode in',
    requiredWhen2FAEnabled: 'Vereist als 2FA is ingeschakeld',
} satisfies TranslationTable['passwordForm'];
