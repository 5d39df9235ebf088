/*
 * Builds the English consent text for adding a business bank account. The two linked statements
 * are functions that insert shared provider URLs, and each has a plain twin without markup for
 * accessibility use. Keep the wording of each pair identical, so that everyone agrees to the same
 * statement.
 */
import {PAYMENT_PROVIDER_PRIVACY_URL, PAYMENT_PROVIDER_TERMS_URL} from '@src/languages/shared/contactDetails';

export const agreementsStep = {
    accept: 'Accept and add bank account',
    agreements: 'Agreements',
    error: {
        authorized: 'You must be a controlling officer with authorization to operate the business bank account',
        certify: 'Please certify that the information is true and accurate',
        consent: 'Please consent to the privacy notice',
    },
    // Takes no arguments but must still be called to get the string.
    iAcceptTheTermsAndConditions: () => `I accept the <a href="${PAYMENT_PROVIDER_TERMS_URL}">terms and conditions</a>.`,
    iAcceptTheTermsAndConditionsAccessibility: 'I accept the terms and conditions.',
    iAmAuthorized: 'I am authorized to use the business bank account for business spend.',
    iCertify: 'I certify that the information provided is true and accurate.',
    // Its plain twin is the Accessibility key that follows.
    iConsentToThePrivacyNotice: () => `I consent to the <a href="${PAYMENT_PROVIDER_PRIVACY_URL}">privacy notice</a>.`,
    iConsentToThePrivacyNoticeAccessibility: 'I consent to the privacy notice.',
    pleaseConfirm: 'Please confirm the agreements below',
    regulationRequiresUs: 'Regulation requires us to verify the identity of any individual who owns more than 25% of the business.',
};
