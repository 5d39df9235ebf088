/*
 * French wording for the last step of adding an approval workflow, where more approvers can be
 * added before confirming.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsCreateApprovalsPage = {
    additionalApprover: 'Approbateur supplémentaire',
    header: "Ajoutez d'autres approbateurs, puis confirmez.",
    submitButton: 'Ajouter le flux de travail',
    title: 'Confirmer',
} satisfies TranslationTable['workflowsCreateApprovalsPage'];
