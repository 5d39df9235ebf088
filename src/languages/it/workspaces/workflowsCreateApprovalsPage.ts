/*
 * Holds the Italian texts for adding further approvers and confirming a new approval workflow.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsCreateApprovalsPage = {
    additionalApprover: 'Approvatore aggiuntivo',
    header: 'Aggiungi altri approvatori e conferma.',
    submitButton: 'Aggiungi flusso',
    title: 'Conferma',
} satisfies TranslationTable['workflowsCreateApprovalsPage'];
