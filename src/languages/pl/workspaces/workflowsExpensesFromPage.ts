/*
 * Supplies the Polish title and lead-in for choosing whose expenses a workflow covers.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsExpensesFromPage = {
    header: 'Gdy wydatki przesyłają ci członkowie:',
    title: 'Wydatki od',
} satisfies TranslationTable['workflowsExpensesFromPage'];
