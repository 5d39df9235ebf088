/**
 * Holds the fixed English notification, prompt and button text that announce an available app
 * update.
 */
export const baseUpdateAppModal = {
    notification: 'A new version of this app is available!',
    notificationTitle: 'Update available',
    updateApp: 'Update app',
    updatePrompt: 'A new version of this app is available. Update now, or restart the app later to get the latest changes.',
};
