/*
 * Dutch errors for a failed change of submission frequency, with a separate message for the
 * monthly setting.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage:
        'De frequentie van inzendingen kon niet worden gewijzigd. Probeer het opnieuw of neem contact op met support.',
    monthlyOffsetErrorMessage: 'De maandelijkse frequentie kon niet worden gewijzigd. Probeer het opnieuw of neem contact op met support.',
} satisfies TranslationTable['workflowsDelayedSubmissionPage'];
