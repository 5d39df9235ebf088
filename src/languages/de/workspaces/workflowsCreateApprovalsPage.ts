/*
 * Gives the German texts for confirming a new approval workflow and adding further approvers to
 * it.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsCreateApprovalsPage = {
    additionalApprover: 'Zusätzlicher Genehmiger',
    header: 'Fügen Sie weitere Genehmiger hinzu und bestätigen Sie.',
    submitButton: 'Workflow hinzufügen',
    title: 'Bestätigen',
} satisfies TranslationTable['workflowsCreateApprovalsPage'];
