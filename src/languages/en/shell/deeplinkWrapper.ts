/**
 * Words the English page that hands a session over to the desktop app. Some entries are fragments
 * of a sentence, such as ", or", whose comma must follow the preceding text directly.
 */
export const deeplinkWrapper = {
    continueInWeb: 'continue to the web app',
    doNotSeePrompt: "Can't see the prompt?",
    expired: 'Your session has expired.',
    launching: 'Launching Tallivo',
    loggedInAs: ({email}: {email: string}) =>
        `You're logged in as ${email}. Choose "Open link" in the prompt to log into the desktop app with this account.`,
    or: ', or',
    signIn: 'Please sign in again.',
    tryAgain: 'Try again',
};
