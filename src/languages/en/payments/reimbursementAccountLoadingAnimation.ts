/**
 * Reassures the user in English while submitted information is checked.
 */
export const reimbursementAccountLoadingAnimation = {
    explanationLine: "We’re taking a look at your information. You'll be able to continue with next steps shortly.",
    oneMoment: 'One moment',
};
