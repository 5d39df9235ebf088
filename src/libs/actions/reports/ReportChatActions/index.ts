/** What people do in chats: say something, read it, and change who takes part and how. */
export {addActions, addAttachmentWithComment} from './comments';
export type {CommentAttachment} from './comments';
export {deleteReport} from './deleteReport';
export {clearNewGroupChatDraft, mergeNewGroupChatDraft, setNewRoomFormLoading} from './drafting';
export * from './drafts';
export {deleteReportComment, editReportComment} from './editing';
export {clearAllRelatedReportActionErrors} from './errors';
export {flagComment} from './flagComment';
export type {FlagSeverity} from './flagComment';
export * from './members';
export {navigateToMostRecentReport} from './navigateToMostRecentReport';
export {notifyNewAction, subscribeToNewActionEvent} from './newActions';
export {showReportActionNotification} from './notifications';
export {isUnknownToService, openReport} from './open';
export {SWITCH_TO_PREEXISTING_REPORT_EVENT} from './preexisting';
export type {SwitchToPreexistingReport} from './preexisting';
export {toggleEmojiReaction} from './reactions';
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
