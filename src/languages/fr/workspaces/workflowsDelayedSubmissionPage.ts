/*
 * French errors for a submission frequency that couldn't be changed, with a separate message for
 * the monthly setting.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage: "La fréquence de soumission n'a pas pu être modifiée. Veuillez réessayer ou contacter le support.",
    monthlyOffsetErrorMessage: "La fréquence mensuelle n'a pas pu être modifiée. Veuillez réessayer ou contacter le support.",
} satisfies TranslationTable['workflowsDelayedSubmissionPage'];
