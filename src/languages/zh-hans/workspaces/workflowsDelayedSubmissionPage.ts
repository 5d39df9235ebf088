/*
 * Chinese errors for a submission frequency or monthly setting that could not be changed.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage: '提交频率无法更改。请重试或联系客服。',
    monthlyOffsetErrorMessage: '无法更改每月频率。请重试或联系支持。',
} satisfies TranslationTable['workflowsDelayedSubmissionPage'];
