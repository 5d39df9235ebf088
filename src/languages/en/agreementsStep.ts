/**
 * English text for the agreements made before a business bank account is added. The authorized,
 * certify and consent errors pair with the iAmAuthorized, iCertify and iConsentToThePrivacyNotice
 * statements, so the wording of each pair should change together. The accessibility variants
 * repeat their statement as a full sentence with a closing full stop.
 */
export const agreementsStep = {
    accept: 'Accept and add bank account',
    agreements: 'Agreements',
    error: {
        authorized: 'You must be a controlling officer with authorization to operate the business bank account',
        certify: 'Please certify that the information is true and accurate',
        consent: 'Please consent to the privacy notice',
    },
    iAcceptTheTermsAndConditions: 'I accept the terms and conditions',
    iAcceptTheTermsAndConditionsAccessibility: 'I accept the terms and conditions.',
    iAmAuthorized: 'I am authorized to use the business bank account for business spend.',
    iCertify: 'I certify that the information provided is true and accurate.',
    iConsentToThePrivacyNotice: 'I consent to the privacy notice',
    iConsentToThePrivacyNoticeAccessibility: 'I consent to the privacy notice.',
    pleaseConfirm: 'Please confirm the agreements below',
    regulationRequiresUs: 'Regulation requires us',
};
