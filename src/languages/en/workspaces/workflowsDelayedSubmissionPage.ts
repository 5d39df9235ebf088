/**
 * Holds the English errors shown when the submission frequency or monthly offset can't be changed.
 */
export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage: "Submission frequency couldn't be changed. Please try again or contact support.",
    monthlyOffsetErrorMessage: "Monthly frequency couldn't be changed. Please try again or contact support.",
};
