/**
 * Holds the English title and description for locked accounts.
 */
export const lockedAccount = {
    description: 'Description',
    title: 'Title',
};
