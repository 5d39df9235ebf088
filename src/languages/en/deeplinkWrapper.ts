/**
 * Supplies the hand-over page between web and app, including the line naming the signed-in
 * account.
 */
export const deeplinkWrapper = {
    continueInWeb: 'Continue in web',
    doNotSeePrompt: 'Do not see prompt',
    expired: 'Expired',
    launching: 'Launching',
    loggedInAs: ({email}: {email: string}) => `Logged in as ${email}`,
    or: 'Or',
    signIn: 'Sign in',
    tryAgain: 'Try again',
};
