/**
 * Words the English states of an attachment preview, including the password prompt of a PDF. The
 * prompt's link sentence is split into before, link and after parts without outer spaces, so the
 * caller adds the spaces when joining them.
 */
export const attachmentView = {
    attachmentNotFound: 'Attachment not found',
    failedToLoadPDF: 'Failed to load PDF file',
    passwordIncorrect: 'Incorrect password. Please try again.',
    passwordRequired: 'Please enter a password',
    pdfPasswordForm: {
        afterLinkText: 'to view it.',
        beforeLinkText: 'Please',
        formLabel: 'View PDF',
        infoText: 'This PDF is password protected.',
        linkText: 'enter the password',
        title: 'Password protected PDF',
    },
    retry: 'Retry',
    unknownFilename: 'Unknown filename',
};
