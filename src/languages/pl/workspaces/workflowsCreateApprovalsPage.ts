/*
 * Supplies the Polish wording for confirming a new approval workflow and adding further approvers
 * to it.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsCreateApprovalsPage = {
    additionalApprover: 'Dodatkowy zatwierdzający',
    header: 'Dodaj kolejnych zatwierdzających i potwierdź.',
    submitButton: 'Dodaj przepływ',
    title: 'Potwierdź',
} satisfies TranslationTable['workflowsCreateApprovalsPage'];
