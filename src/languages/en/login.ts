/**
 * Holds the English headline and supporting text for signing in.
 */
export const login = {
    hero: {
        body: 'Sort out receipts, expenses and trips in one conversation with the people they concern.',
        header: 'Travel and expense, at the speed of chat',
    },
};
