/**
 * Names the English keyboard shortcuts by what they do. The key combinations aren't included, so
 * changing a key binding needs no edit here unless the action itself changes.
 */
export const keyboardShortcutsPage = {
    subtitle: 'Save time with these handy keyboard shortcuts:',
    title: 'Keyboard shortcuts',
    shortcuts: {
        copy: 'Copy message',
        enterMessage: 'Go to the buttons in a message',
        escape: 'Close dialogs',
        markAllMessagesAsRead: 'Mark all messages as read',
        newChat: 'Start a new chat',
        openDebug: 'Open the testing preferences',
        openShortcutDialog: 'Open the keyboard shortcuts',
        search: 'Search',
    },
};
