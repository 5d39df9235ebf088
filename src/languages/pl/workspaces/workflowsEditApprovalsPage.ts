/*
 * Supplies the Polish wording for editing an approval workflow and for the prompt that precedes
 * its deletion.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsEditApprovalsPage = {
    deletePrompt: 'Czy na pewno chcesz usunąć ten przepływ zatwierdzania? Wszystkich jego członków obejmie przepływ domyślny.',
    deleteTitle: 'Usuń przepływ zatwierdzania',
    title: 'Edytuj przepływ zatwierdzania',
} satisfies TranslationTable['workflowsEditApprovalsPage'];
