/*
 * Holds the Italian strings for enabling international reimbursements on a bank account and
 * confirming the result.
 */
import type {TranslationTable} from '@src/languages/types';

export const globalReimbursements = {
    enable: 'Abilita i rimborsi internazionali',
    enabled: 'Rimborsi internazionali abilitati!',
    enabledDescription: 'Ora questo conto bancario può rimborsare i dipendenti in altri paesi.',
} satisfies TranslationTable['globalReimbursements'];
