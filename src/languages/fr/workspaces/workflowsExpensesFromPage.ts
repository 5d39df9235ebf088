/*
 * French wording for choosing the members whose expenses a workflow covers.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsExpensesFromPage = {
    header: 'Lorsque les membres suivants soumettent des dépenses :',
    title: 'Dépenses de',
} satisfies TranslationTable['workflowsExpensesFromPage'];
