export const thirdPartySignIn = {
    goBackMessage: ({provider}: {provider: string}) => `Don't want to sign in with ${provider}?`,
    redirectToDesktopMessage: "We'll take you to the desktop app once you finish signing in.",
};
