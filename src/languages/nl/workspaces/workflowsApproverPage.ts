/*
 * Dutch texts for choosing the member who approves, including the error for a failed change of
 * approver.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsApproverPage = {
    genericErrorMessage: 'De goedkeurder kon niet worden gewijzigd. Probeer het opnieuw of neem contact op met support.',
    header: 'Ter goedkeuring naar dit lid sturen:',
    approvesByDefault: 'Keurt standaard al goed',
} satisfies TranslationTable['workflowsApproverPage'];
