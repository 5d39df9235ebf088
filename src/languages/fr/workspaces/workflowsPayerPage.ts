/*
 * French wording for choosing a workspace's authorised payer and payment account, with an error
 * for a failed change.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsPayerPage = {
    admins: 'Admins',
    genericErrorMessage: "Le payeur autorisé n'a pas pu être modifié. Veuillez réessayer.",
    payer: 'Payeur',
    paymentAccount: 'Compte de paiement',
    title: 'Payeur autorisé',
} satisfies TranslationTable['workflowsPayerPage'];
