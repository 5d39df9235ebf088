/*
 * Supplies the Polish labels for choosing a workspace's authorised payer, plus the message for a
 * failed change.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsPayerPage = {
    admins: 'Administratorzy',
    genericErrorMessage: 'Nie udało się zmienić upoważnionego płatnika. Spróbuj ponownie.',
    payer: 'Płatnik',
    paymentAccount: 'Konto do płatności',
    title: 'Upoważniony płatnik',
} satisfies TranslationTable['workflowsPayerPage'];
