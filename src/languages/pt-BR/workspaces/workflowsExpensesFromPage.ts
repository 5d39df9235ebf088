/*
 * Title and lead-in for picking whose expenses a workflow covers.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsExpensesFromPage = {
    header: 'Quando os seguintes membros enviarem despesas:',
    title: 'Despesas de',
} satisfies TranslationTable['workflowsExpensesFromPage'];
