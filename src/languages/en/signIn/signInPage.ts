/** Titles and explanations of the steps of signing in. */
export const signInPage = {
    codeSentTo: ({login}: {login: string}) => `Enter the magic code that we sent to ${login}. It should arrive within a minute or two.`,
    emailSuspendedTitle: "Our emails don't reach you",
    newCodeSent: "We've sent you a new code.",
    newHere: ({login}: {login: string}) => `There is no account for ${login} yet. Join, and we'll send you a magic code.`,
    newHereTitle: 'Nice to meet you',
    orSignInWith: 'or sign in with',
    phoneSuspendedTitle: "Our messages don't reach you",
    phoneValidatedTitle: 'Your number works again',
    secondaryLoginTitle: 'This login belongs to another account',
    singleSignOn: 'Sign in with single sign-on',
    singleSignOnRequired: ({login}: {login: string}) => `The company behind ${login} lets its people in on a page of its own.`,
    singleSignOnTitle: 'Your company signs you in',
    startHere: 'New here or back again, it starts with your email address or phone number.',
    title: 'Good to see you',
    titleCodeByEmail: 'Check your inbox',
    titleCodeByPhone: 'Check your messages',
};
