/**
 * Holds the fixed English error and retry label for loading more messages.
 */
export const listBoundary = {
    errorMessage: 'An error occurred while loading more messages',
    tryAgain: 'Try again',
};
