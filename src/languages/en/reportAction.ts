/**
 * Holds the single fixed English label for report actions.
 */
export const reportAction = {
    asSidekar: 'As sidekar',
};
