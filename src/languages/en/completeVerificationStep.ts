/**
 * Supplies the last verification step: the statements to agree to and the errors shown when
 * agreement is missing. The two keys ending in "Error" pair with the statement keys of the same
 * stem.
 */
export const completeVerificationStep = {
    certifyTrueAndAccurate: 'Certify true and accurate',
    certifyTrueAndAccurateError: 'Please certify that the information is true and accurate',
    completeVerification: 'Complete verification',
    confirmAgreements: 'Confirm agreements',
    isAuthorizedToUseBankAccount: 'Is authorized to use bank account',
    isAuthorizedToUseBankAccountError: 'You must be a controlling officer with authorization to operate the business bank account',
    termsAndConditions: 'terms and conditions',
};
