/**
 * English text for choosing how the chat list is filtered and sorted. Each mode key, default or
 * gsd, holds a matching label and description, so one key selects both.
 */
export const priorityModePage = {
    explainerText:
        'Choose whether to #focus on unread and pinned chats only, or show everything with the most recent and pinned chats at the top.',
    priorityMode: 'Priority mode',
    priorityModes: {
        default: {
            description: 'Show all chats sorted by most recent',
            label: 'Most recent',
        },
        gsd: {
            description: 'Only show unread sorted alphabetically',
            label: '#focus',
        },
    },
};
