export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage: 'Auto reporting frequency error message',
    monthlyOffsetErrorMessage: 'Monthly offset error message',
};
