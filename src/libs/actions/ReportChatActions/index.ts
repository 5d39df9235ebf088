/** What people do in chats: say something, read it, and change who takes part and how. */
export {addActions, addAttachmentWithComment} from './comments';
export type {CommentAttachment} from './comments';
export {clearReportActionEditDraft, saveReportDraftComment, setReportActionEditDraft} from './drafts';
export {deleteReportComment, editReportComment, handleUserDeletedLinksInHtml} from './editing';
export {notifyNewAction, subscribeToNewActionEvent} from './newActions';
export {openReport} from './open';
export type {OpenReportOptions} from './open';
export {
    getNewerActions,
    getOlderActions,
    markAllMessagesAsRead,
    markCommentAsUnread,
    readNewestAction,
    READ_NEWEST_ACTION_EVENT,
    UNREAD_ACTION_EVENT,
} from './reading';
export {
    broadcastUserIsTyping,
    subscribeToReportLeavingEvents,
    subscribeToReportTypingEvents,
    unsubscribeFromReportLeavingEvents,
    unsubscribeFromReportTypingEvents,
} from './typing';
