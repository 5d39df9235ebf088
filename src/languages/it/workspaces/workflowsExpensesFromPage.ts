/*
 * Gives the Italian heading and title for choosing whose expenses a workflow covers.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsExpensesFromPage = {
    header: 'Quando i seguenti membri inviano spese:',
    title: 'Spese di',
} satisfies TranslationTable['workflowsExpensesFromPage'];
