/*
 * Dutch texts introducing the members whose expenses a workflow covers.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsExpensesFromPage = {
    header: 'Wanneer de volgende leden onkosten indienen:',
    title: 'Uitgaven van',
} satisfies TranslationTable['workflowsExpensesFromPage'];
