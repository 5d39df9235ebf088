/*
 * Gives the German heading, default-approver hint and failure message for choosing who approves in
 * a workflow.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsApproverPage = {
    genericErrorMessage: 'Der Genehmiger konnte nicht geändert werden. Bitte versuchen Sie es erneut oder wenden Sie sich an den Support.',
    header: 'Zur Genehmigung an dieses Mitglied senden:',
    approvesByDefault: 'Genehmigt schon standardmäßig',
} satisfies TranslationTable['workflowsApproverPage'];
