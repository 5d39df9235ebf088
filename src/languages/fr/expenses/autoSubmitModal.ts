/*
 * Holds the French texts of a dialog about submitted expenses. The description ends in a colon and
 * leads in to two title and description pairs: one for expenses that were submitted, one for
 * pending card expenses moved to a separate report.
 */
import type {TranslationTable} from '@src/languages/types';

export const autoSubmitModal = {
    description: 'Tous les avertissements et toutes les violations ont été levés, par conséquent :',
    pendingExpensesDescription:
        "Les dépenses par carte en attente ont été déplacées dans un rapport distinct jusqu'à leur comptabilisation.",
    pendingExpensesTitle: 'Les dépenses en attente ont été déplacées',
    submittedExpensesDescription: "Ces dépenses ont été envoyées à votre approbateur, mais restent modifiables jusqu'à leur approbation.",
    submittedExpensesTitle: 'Ces dépenses ont été soumises',
    title: 'Tout est clair et soumis !',
} satisfies TranslationTable['autoSubmitModal'];
