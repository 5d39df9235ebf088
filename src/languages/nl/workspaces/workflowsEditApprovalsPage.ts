/*
 * Dutch texts for editing an approval workflow, with a deletion prompt warning that members fall
 * back to the default workflow.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsEditApprovalsPage = {
    deletePrompt: 'Weet u zeker dat u deze goedkeuringsworkflow wilt verwijderen? Alle leden volgen daarna de standaardworkflow.',
    deleteTitle: 'Goedkeuringsworkflow verwijderen',
    title: 'Goedkeuringsworkflow bewerken',
} satisfies TranslationTable['workflowsEditApprovalsPage'];
