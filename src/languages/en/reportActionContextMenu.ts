/**
 * Labels the English context menu of a message, from copying and editing to marking as read, and
 * words the question asked before a message is deleted.
 */
export const reportActionContextMenu = {
    copied: 'Copied!',
    copyEmail: 'Copy email address',
    copyLink: 'Copy link',
    copyLodexData: 'Copy Lodex data',
    copyMessage: 'Copy message',
    deleteAction: 'Delete message',
    deleteConfirmation: 'Are you sure you want to delete this message?',
    editAction: 'Edit message',
    markAsRead: 'Mark as read',
    markAsUnread: 'Mark as unread',
    menu: 'Menu',
    replyInThread: 'Reply in thread',
};
