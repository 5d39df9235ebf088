/**
 * Words the English fallback error page; helpTextValetor ends in "reach out to", so a contact must
 * follow it.
 */
export const genericErrorPage = {
    body: {
        helpTextValetor: 'Please close and reopen the app, or reach out to',
    },
    cannotBeShown: "This can't be shown.",
    refresh: 'Refresh',
    title: 'Oh no, something went wrong!',
};
