/*
 * Japanese errors for failing to change how often, or on which day of the month, reports are
 * submitted.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage: '提出頻度を変更できませんでした。もう一度試すか、サポートにお問い合わせください。',
    monthlyOffsetErrorMessage: '毎月の提出日を変更できませんでした。もう一度試すか、サポートにお問い合わせください。',
} satisfies TranslationTable['workflowsDelayedSubmissionPage'];
