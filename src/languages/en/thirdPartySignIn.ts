export const thirdPartySignIn = {
    goBackMessage: ({provider}: {provider: string}) => `Go back to sign in with ${provider} or another method.`,
    redirectToDesktopMessage: "We'll take you to the desktop app once you finish signing in.",
};
