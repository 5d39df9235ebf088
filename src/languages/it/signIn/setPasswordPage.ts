/*
 * Holds the Italian texts for setting a password through an emailed link. A password that couldn't
 * be set and a link that is invalid or expired have separate messages, and both point to a new
 * link.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The password rule is repeated here as text, so it has to be kept in step with the same rule in
 * passwordPage.
 */
export const setPasswordPage = {
    enterPassword: 'Inserisci una password',
    newPasswordPrompt: 'La tua password deve avere almeno 8 caratteri, 1 lettera maiuscola, 1 lettera minuscola e 1 numero.',
    passwordFormTitle: 'Bentornato nel nuovo Tallivo! Per favore, imposta la tua password.',
    passwordNotSet: 'Non siamo riusciti a impostare la nuova password. Ti abbiamo inviato un nuovo link per riprovare.',
    setPassword: 'Imposta password',
    setPasswordLinkInvalid:
        'Questo link per impostare la password non è valido o è scaduto. Ne trovi uno nuovo nella tua casella di posta!',
    validateAccount: 'Convalida account',
} satisfies TranslationTable['setPasswordPage'];
