/*
 * Gives two Italian errors for delayed submission, telling a failed change of the submission
 * frequency from a failed change of the monthly one.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage: "Impossibile cambiare la frequenza di invio. Riprova o contatta l'assistenza.",
    monthlyOffsetErrorMessage: "Impossibile cambiare la frequenza mensile. Riprova o contatta l'assistenza.",
} satisfies TranslationTable['workflowsDelayedSubmissionPage'];
