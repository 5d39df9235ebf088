/*
 * Supplies the Dutch texts that explain an automatic submission. They cover two outcomes: expenses
 * sent to the approver, which can still be edited until approval, and pending card expenses, which
 * were moved to a separate report.
 */
import type {TranslationTable} from '@src/languages/types';

export const autoSubmitModal = {
    description: 'Alle waarschuwingen en overtredingen zijn opgelost, dus:',
    pendingExpensesDescription: 'Kaartuitgaven in behandeling zijn naar een apart rapport verplaatst totdat ze zijn geboekt.',
    pendingExpensesTitle: 'Uitgaven in behandeling zijn verplaatst',
    submittedExpensesDescription: 'Deze uitgaven zijn naar uw goedkeurder gestuurd, maar kunnen tot de goedkeuring nog worden bewerkt.',
    submittedExpensesTitle: 'Deze uitgaven zijn ingediend',
    title: 'Alles in orde en ingediend!',
} satisfies TranslationTable['autoSubmitModal'];
