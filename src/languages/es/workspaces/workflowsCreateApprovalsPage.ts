/*
 * Fixed Spanish labels for adding further approvers and confirming a new approval workflow.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsCreateApprovalsPage = {
    additionalApprover: 'Añadir aprobador',
    header: 'Añade más aprobadores y confirma.',
    submitButton: 'Añadir flujo de trabajo',
    title: 'Confirmar',
} satisfies TranslationTable['workflowsCreateApprovalsPage'];
