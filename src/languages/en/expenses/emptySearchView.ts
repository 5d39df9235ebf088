/**
 * Offers a test drive where a search has nothing to show.
 */
export const emptySearchView = {
    takeATestDrive: 'Take a test drive',
};
