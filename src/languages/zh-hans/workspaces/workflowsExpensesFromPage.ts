/*
 * Chinese wording for selecting whose expenses a workflow covers.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsExpensesFromPage = {
    header: '当以下成员提交费用时：',
    title: '费用来自',
} satisfies TranslationTable['workflowsExpensesFromPage'];
