/** What people do in chats: say something, read it, and change who takes part and how. */
export {addActions, addAttachmentWithComment} from './messages/comments';
export type {CommentAttachment} from './messages/comments';
export {resendAttachment} from './messages/resendAttachment';
export {deleteReport} from './deleteReport';
export {clearNewGroupChatDraft, mergeNewGroupChatDraft, setNewRoomFormLoading} from './newChatForms';
export {getContinuation} from './messages/continuedChats';
export * from './messages/drafts';
export {deleteReportComment, editReportComment} from './messages/editing';
export {clearAllRelatedReportActionErrors, removeFailedChat} from './errors';
export {flagComment} from './messages/flagComment';
export type {FlagSeverity} from './messages/flagComment';
export * from './members';
export {navigateToMostRecentReport} from './navigateToMostRecentReport';
export {notifyNewAction, subscribeToNewActionEvent} from './messages/newActions';
export {showReportActionNotification} from './notifications';
export {isUnknownToService, openReport} from './open';
export {SWITCH_TO_PREEXISTING_REPORT_EVENT} from './preexisting';
export type {SwitchToPreexistingReport} from './preexisting';
export {toggleEmojiReaction} from './messages/reactions';
export {getReportPrivateNote, updatePrivateNotes} from './privateNotes';
export * from './reading';
export {deleteReportField, updateReportField} from './reportFields';
export * from './settings';
export {searchInServer} from './searchInServer';
export {createTransactionThreadReport, navigateToAndOpenChildReport, navigateToAndOpenReport, openChatWithAccountIDs} from './threads';
export {
    broadcastUserIsTyping,
    subscribeToReportLeavingEvents,
    subscribeToReportTypingEvents,
    unsubscribeFromReportLeavingEvents,
    unsubscribeFromReportTypingEvents,
} from './typing';
