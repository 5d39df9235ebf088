export const genericErrorPage = {
    body: {
        helpTextValetor: 'Help text valetor',
    },
    refresh: 'Refresh',
    title: 'Title',
};
