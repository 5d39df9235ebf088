/*
 * Holds the Italian texts for password sign-in with an optional two-factor code: field prompts, a
 * forgotten-password label and failure messages. All entries are plain strings, so none takes a
 * value from the caller.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The one-hour wait in accountLocked is fixed text and has to be edited by hand if the lock period
 * changes. The fallback entry names no cause, which suits failures the other messages don't cover.
 * unableToResetPassword says a new link has already been sent, so it holds only where one was.
 */
export const passwordForm = {
    enterYourTwoFactorAuthenticationCodeToContinue: 'Inserisci il codice di autenticazione a due fattori per continuare',
    error: {
        accountLocked: 'Il tuo account è stato bloccato dopo troppi tentativi non riusciti. Riprova tra 1 ora.',
        fallback: 'Qualcosa è andato storto. Riprova più tardi.',
        incorrect2fa: 'Codice di autenticazione a due fattori errato. Riprova.',
        incorrectLoginOrPassword: 'Login o password errati. Riprova.',
        incorrectPassword: 'Password errata. Riprova.',
        invalidLoginOrPassword: 'Login o password non validi. Riprova o reimposta la password.',
        noAccess: "Non hai accesso a questa applicazione. Per favore aggiungi il tuo nome utente GitHub per ottenere l'accesso.",
        twoFactorAuthenticationEnabled: 'Su questo account è abilitata la 2FA. Accedi con la tua email o il tuo numero di telefono.',
        unableToResetPassword:
            'Non siamo riusciti a cambiare la tua password, probabilmente perché il link di reimpostazione di una vecchia email è scaduto. Ti abbiamo inviato un nuovo link per riprovare. Controlla la posta in arrivo e lo spam: dovrebbe arrivare in pochi minuti.',
    },
    forgot: 'Dimenticata?',
    pleaseFillOutAllFields: 'Compila tutti i campi',
    pleaseFillPassword: 'Inserisci la tua password',
    pleaseFillTwoFactorAuth: 'Inserisci il codice a due fattori',
    requiredWhen2FAEnabled: 'Obbligatorio se la 2FA è abilitata',
} satisfies TranslationTable['passwordForm'];
