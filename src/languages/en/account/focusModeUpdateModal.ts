/**
 * Announces focus mode in English; the prompt embeds the given settings address as a link, so it
 * needs markup rendering.
 */
export const focusModeUpdateModal = {
    prompt: ({priorityModePageUrl}: {priorityModePageUrl: string}) =>
        `Stay on top of things by only seeing unread chats or chats that need your attention. Don’t worry, you can change this at any point in <a href="${priorityModePageUrl}">settings</a>.`,
    title: 'Welcome to #focus mode!',
};
