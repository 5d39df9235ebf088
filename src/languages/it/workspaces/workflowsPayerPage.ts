/*
 * Holds the Italian texts for choosing the authorised payer and payment account, with an error for
 * a failed change.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsPayerPage = {
    admins: 'Amministratori',
    genericErrorMessage: 'Impossibile cambiare il pagatore autorizzato. Riprova.',
    payer: 'Pagatore',
    paymentAccount: 'Conto di pagamento',
    title: 'Pagatore autorizzato',
} satisfies TranslationTable['workflowsPayerPage'];
