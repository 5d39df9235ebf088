/*
 * Labels for choosing the authorised payer and the payment account, plus the message for a failed
 * change.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsPayerPage = {
    admins: 'Administradores',
    genericErrorMessage: 'Não foi possível alterar o pagador autorizado. Por favor, tente novamente.',
    payer: 'Pagador',
    paymentAccount: 'Conta de pagamento',
    title: 'Pagador autorizado',
} satisfies TranslationTable['workflowsPayerPage'];
