/*
 * Gives the German labels and the failure message for choosing the workspace's authorised payer
 * and payment account.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsPayerPage = {
    admins: 'Admins',
    genericErrorMessage: 'Der autorisierte Zahler konnte nicht geändert werden. Bitte versuchen Sie es erneut.',
    payer: 'Zahler',
    paymentAccount: 'Zahlungskonto',
    title: 'Autorisierter Zahler',
} satisfies TranslationTable['workflowsPayerPage'];
