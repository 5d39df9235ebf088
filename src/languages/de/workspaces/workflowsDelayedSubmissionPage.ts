/*
 * Gives two German failure messages for delayed submission, one for changing the frequency and one
 * for changing the monthly date.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage:
        'Die Einreichungshäufigkeit konnte nicht geändert werden. Bitte versuchen Sie es erneut oder wenden Sie sich an den Support.',
    monthlyOffsetErrorMessage:
        'Der monatliche Termin konnte nicht geändert werden. Bitte versuchen Sie es erneut oder wenden Sie sich an den Support.',
} satisfies TranslationTable['workflowsDelayedSubmissionPage'];
