/*
 * Spanish heading and title for picking whose expenses a workflow covers.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsExpensesFromPage = {
    header: 'Cuando los siguientes miembros envíen gastos:',
    title: 'Gastos de',
} satisfies TranslationTable['workflowsExpensesFromPage'];
