/**
 * Supplies the workspace line of a report's details and the progress and failure texts for its
 * PDF.
 */
export const reportDetailsPage = {
    errorPDF: 'There was an error when trying to generate your PDF',
    generatingPDF: 'Generating PDF...',
    inWorkspace: ({policyName}: {policyName: string}) => `in ${policyName}`,
    waitForPDF: 'Please wait while we generate the PDF',
};
