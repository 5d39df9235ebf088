export const thirdPartySignIn = {
    goBackMessage: ({provider}: {provider: string}) => `Go back message ${provider}`,
    redirectToDesktopMessage: 'Redirect to desktop message',
};
