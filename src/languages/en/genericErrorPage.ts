/**
 * Holds the English wording for the general error screen.
 */
export const genericErrorPage = {
    body: {
        helpTextValetor: 'Please close and reopen the app, or reach out to',
    },
    refresh: 'Refresh',
    title: 'Oh no, something went wrong!',
};
