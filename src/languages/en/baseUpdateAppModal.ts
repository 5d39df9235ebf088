/**
 * English title and prompt text for an app update dialog.
 */
export const baseUpdateAppModal = {
    updateApp: 'Update app',
    updatePrompt: 'Update prompt',
};
