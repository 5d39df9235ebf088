/**
 * Holds the English label for a local time on a details page.
 */
export const detailsPage = {
    localTime: 'Local time',
};
