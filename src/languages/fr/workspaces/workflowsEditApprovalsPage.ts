/*
 * French wording for editing or deleting an approval workflow; the prompt warns that members then
 * fall back to the default workflow.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsEditApprovalsPage = {
    deletePrompt:
        "Êtes-vous sûr de vouloir supprimer ce flux de travail d'approbation ? Tous les membres suivront ensuite le flux de travail par défaut.",
    deleteTitle: "Supprimer le flux de travail d'approbation",
    title: "Modifier le flux de travail d'approbation",
} satisfies TranslationTable['workflowsEditApprovalsPage'];
