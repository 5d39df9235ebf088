/*
 * Wording for the last step of a new approval workflow, where approvers are added and confirmed.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsCreateApprovalsPage = {
    additionalApprover: 'Aprovador adicional',
    header: 'Adicione mais aprovadores e confirme.',
    submitButton: 'Adicionar fluxo',
    title: 'Confirmar',
} satisfies TranslationTable['workflowsCreateApprovalsPage'];
