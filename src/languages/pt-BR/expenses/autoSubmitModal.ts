/*
 * Explains in Portuguese what happened once warnings and violations were resolved: submitted
 * expenses stay editable until approval, and pending card expenses wait in a separate report until
 * they post.
 */
import type {TranslationTable} from '@src/languages/types';

export const autoSubmitModal = {
    description: 'Todos os avisos e violações foram resolvidos, então:',
    pendingExpensesDescription: 'As despesas de cartão pendentes ficam em um relatório separado até serem lançadas.',
    pendingExpensesTitle: 'As despesas pendentes foram movidas',
    submittedExpensesDescription: 'Estas despesas foram enviadas ao seu aprovador, mas podem ser editadas até a aprovação.',
    submittedExpensesTitle: 'Estas despesas foram enviadas',
    title: 'Tudo certo e enviado!',
} satisfies TranslationTable['autoSubmitModal'];
