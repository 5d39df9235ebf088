/**
 * Holds the English label for a report action about sidekars.
 */
export const reportAction = {
    asSidekar: 'as sidekar for',
};
