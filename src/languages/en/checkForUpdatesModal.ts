/**
 * Groups the update dialog's texts by outcome: an update is available, the check failed, or there
 * is nothing newer.
 */
export const checkForUpdatesModal = {
    available: {
        message: ({isSilentUpdating}: {isSilentUpdating: boolean}) => `Message ${isSilentUpdating}`,
        soundsGood: 'Sounds good',
        title: 'Title',
    },
    error: {
        message: 'Message',
        title: 'Title',
    },
    notAvailable: {
        message: 'Message',
        okay: 'Okay',
        title: 'Title',
    },
};
