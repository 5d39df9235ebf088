/**
 * Words the English dialog for a failed data load; the subtitle ends in "reach out to", so a
 * contact must be placed after it.
 */
export const openAppFailureModal = {
    refreshAndTryAgain: 'Refresh and try again',
    subtitle:
        'We have not been able to load all of your data. We have been notified and are looking into the problem. If this persists, please reach out to',
    title: 'Something went wrong...',
};
