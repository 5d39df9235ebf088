/*
 * Fixed Spanish strings for switching on reimbursements to employees in other countries: the
 * action, the success notice and an explanation.
 */
import type {TranslationTable} from '@src/languages/types';

export const globalReimbursements = {
    enable: 'Habilitar reembolsos globales',
    enabled: '¡Reembolsos globales habilitados!',
    enabledDescription: 'Esta cuenta bancaria ya puede reembolsar a empleados de otros países.',
} satisfies TranslationTable['globalReimbursements'];
