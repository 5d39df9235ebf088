/**
 * Provides two short fixed English messages for the SAML sign-in wait.
 */
export const samlSignIn = {
    launching: 'Launching',
    oneMoment: 'One moment',
};
