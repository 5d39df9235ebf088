/**
 * Words the English closing step of verification, where the user certifies the information and
 * confirms authority over the account. Each of these two statements has a matching Error string
 * for when it is not accepted.
 */
export const completeVerificationStep = {
    certifyTrueAndAccurate: 'I certify that the information provided is true and accurate',
    certifyTrueAndAccurateError: 'Please certify that the information is true and accurate',
    completeVerification: 'Complete verification',
    confirmAgreements: 'Please confirm the agreements below.',
    isAuthorizedToUseBankAccount: 'I am authorized to use this business bank account for business spend',
    isAuthorizedToUseBankAccountError: 'You must be a controlling officer with authorization to operate the business bank account',
    termsAndConditions: 'terms and conditions',
};
