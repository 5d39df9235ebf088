/*
 * Supplies the Polish error messages for a failed change of submission frequency or of the monthly
 * submission day; both suggest a retry or support.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage:
        'Nie udało się zmienić częstotliwości przesyłania. Spróbuj ponownie lub skontaktuj się z pomocą techniczną.',
    monthlyOffsetErrorMessage: 'Nie udało się zmienić dnia miesiąca. Spróbuj ponownie lub skontaktuj się z pomocą techniczną.',
} satisfies TranslationTable['workflowsDelayedSubmissionPage'];
