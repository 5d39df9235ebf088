/**
 * Holds the English labels for location permission and lookup results.
 */
export const location = {
    allowPermission: 'Allow permission',
    notFound: 'Not found',
    permissionDenied: 'Permission denied',
    please: 'Please',
    tryAgain: 'Try again',
    useCurrent: 'Use current',
};
