/**
 * Holds the English instructions for signing bank debit forms through Docusign and uploading the
 * signed copies. Separate strings name the ACH authorization, the Direct Debit Arrangement and the
 * DEFT form, so choose the one that matches the form being requested.
 */
export const docusignStep = {
    pleaseComplete:
        'Please complete the ACH authorization form with the Docusign link below and then upload that signed copy here so we can withdraw funds directly from your bank account',
    pleaseCompleteTheBusinessAccount: 'Please complete the Business Account Application Direct Debit Arrangement',
    pleaseCompleteTheDirect:
        'Please complete the Direct Debit Arrangement using the Docusign link below and then upload that signed copy here so we can withdraw funds directly from your bank account.',
    pleaseUpload: 'Please upload the DEFT form and Docusign signature page',
    pleaseUploadTheDirect: 'Please upload the Direct Debit Arrangements and Docusign signature page',
    subheader: 'Docusign Form',
    takeMeTo: 'Take me to Docusign',
    uploadAdditional: 'Upload additional documentation',
};
