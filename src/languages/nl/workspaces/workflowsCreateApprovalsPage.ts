/*
 * Dutch texts for confirming a new approval workflow and adding further approvers to it.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsCreateApprovalsPage = {
    additionalApprover: 'Extra goedkeurder',
    header: 'Voeg meer goedkeurders toe en bevestig.',
    submitButton: 'Workflow toevoegen',
    title: 'Bevestigen',
} satisfies TranslationTable['workflowsCreateApprovalsPage'];
