/*
 * Spanish labels for choosing the authorized payer and payment account, plus the error for a
 * failed change.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsPayerPage = {
    admins: 'Administradores',
    genericErrorMessage: 'No se pudo cambiar el pagador autorizado. Por favor, inténtalo de nuevo.',
    payer: 'Pagador',
    paymentAccount: 'Cuenta de pago',
    title: 'Pagador autorizado',
} satisfies TranslationTable['workflowsPayerPage'];
