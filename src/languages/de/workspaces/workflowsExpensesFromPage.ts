/*
 * Gives the German title and a heading whose colon leads into the list of submitting members.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsExpensesFromPage = {
    header: 'Wenn die folgenden Mitglieder Ausgaben einreichen:',
    title: 'Ausgaben von',
} satisfies TranslationTable['workflowsExpensesFromPage'];
