/*
 * Supplies the Polish texts of a dialog about automatic submission. The description ends in a
 * colon and leads into two outcomes: pending card expenses moved to a separate report, and
 * expenses submitted but still editable until approval.
 */
import type {TranslationTable} from '@src/languages/types';

export const autoSubmitModal = {
    description: 'Wszystkie ostrzeżenia i naruszenia zostały usunięte, dlatego:',
    pendingExpensesDescription: 'Oczekujące wydatki z karty przeniesiono do osobnego raportu do czasu ich zaksięgowania.',
    pendingExpensesTitle: 'Oczekujące wydatki zostały przeniesione',
    submittedExpensesDescription: 'Te wydatki trafiły do osoby zatwierdzającej, ale do chwili zatwierdzenia nadal można je edytować.',
    submittedExpensesTitle: 'Te wydatki zostały przesłane',
    title: 'Wszystko w porządku, przesłano!',
} satisfies TranslationTable['autoSubmitModal'];
