/*
 * Gives the German titles and deletion prompt for an approval workflow; the prompt warns that
 * members fall back to the default workflow.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsEditApprovalsPage = {
    deletePrompt: 'Möchten Sie diesen Genehmigungsworkflow wirklich löschen? Für alle Mitglieder gilt danach der Standard-Workflow.',
    deleteTitle: 'Genehmigungsworkflow löschen',
    title: 'Genehmigungsworkflow bearbeiten',
} satisfies TranslationTable['workflowsEditApprovalsPage'];
