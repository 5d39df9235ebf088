/*
 * Holds the Brazilian Portuguese labels for switching on global reimbursements and confirming the
 * result.
 */
import type {TranslationTable} from '@src/languages/types';

export const globalReimbursements = {
    enable: 'Ativar Reembolsos Globais',
    enabled: 'Reembolsos Globais ativados!',
    enabledDescription: 'Esta conta bancária já pode reembolsar funcionários em outros países.',
} satisfies TranslationTable['globalReimbursements'];
