/*
 * Japanese texts for choosing whose expenses a workflow covers.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsExpensesFromPage = {
    header: '次のメンバーが経費を提出したとき:',
    title: '経費の提出者',
} satisfies TranslationTable['workflowsExpensesFromPage'];
