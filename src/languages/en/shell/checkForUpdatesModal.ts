/**
 * Words the three English outcomes of an update check: a version is available, none is, or the
 * check failed. Each outcome has its own title and message.
 */
export const checkForUpdatesModal = {
    available: {
        // With isSilentUpdating true the text says the version will be ready shortly; with false
        // it says that a background download is running.
        message: ({isSilentUpdating}: {isSilentUpdating: boolean}) =>
            isSilentUpdating
                ? "The new version will be ready shortly. We'll let you know when it's time to update."
                : "We're downloading the new version in the background. We'll let you know when it's ready to install.",
        soundsGood: 'Sounds good',
        title: 'Update available',
    },
    error: {
        message: "We couldn't check for an update. Please try again in a little while.",
        title: 'Update check failed',
    },
    notAvailable: {
        message: 'You already have the latest version.',
        okay: 'Okay',
        title: 'No update available',
    },
};
