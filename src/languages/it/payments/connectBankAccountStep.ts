/*
 * Italian texts for validating a bank account through three small transactions whose amounts the
 * user types in. They also cover the lockout after too many wrong attempts, the chat hand-off and
 * the prompt to enable 2FA.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The sample amount 1.51 uses a decimal point, and validationInputLabel is singular because it
 * names one transaction.
 */
export const connectBankAccountStep = {
    description:
        'Entro 1-2 giorni lavorativi invieremo al tuo conto bancario tre (3) piccole transazioni da un mittente come "Tallivo, Inc. Validation".',
    descriptionCTA: "Inserisci l'importo di ciascuna transazione nei campi sottostanti. Esempio: 1.51.",
    enable2FAText: 'Prendiamo sul serio la tua sicurezza. Configura subito la 2FA per proteggere ancora meglio il tuo account.',
    enable2FATitle: "Previeni le frodi, abilita l'autenticazione a due fattori (2FA)",
    letsChatText: 'Ci siamo quasi! Ci serve il tuo aiuto per verificare gli ultimi dati in chat. Cominciamo?',
    maxAttemptsReached: 'La convalida per questo conto bancario è stata disabilitata a causa di troppi tentativi errati.',
    secureYourAccount: 'Proteggi il tuo account',
    validateButtonText: 'Convalida',
    validateYourBankAccount: 'Convalida il tuo conto bancario',
    validationInputLabel: 'Transazione',
} satisfies TranslationTable['connectBankAccountStep'];
