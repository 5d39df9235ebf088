/*
 * Labels the menu for a single chat item. Delete, confirm and edit texts share one noun lookup, so
 * the three name the same item in the same way.
 */
import CONST from '@src/constants/CONST';

type About = {action?: {actionName?: string}};

/**
 * Keyed by action type; types without an entry here are called a "message" by nounOf.
 */
const NOUNS: Record<string, string> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: 'expense', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: 'report'};
/**
 * A missing action or action name falls through to "message" instead of throwing, which lets the
 * labels below be called with no argument.
 */
const nounOf = ({action}: About) => NOUNS[action?.actionName ?? ''] ?? 'message';

export const reportActionContextMenu = {
    copied: 'Copied!',
    copyEmail: 'Copy email address',
    copyLink: 'Copy link',
    copyLodexData: 'Copy Lodex data',
    copyMessage: 'Copy message',
    copyToClipboard: 'Copy to clipboard',
    // With a report preview this reads "Delete report"; called without arguments it reads "Delete
    // message".
    deleteAction: (about: About = {}) => `Delete ${nounOf(about)}`,
    deleteConfirmation: (about: About = {}) => `Are you sure you want to delete this ${nounOf(about)}?`,
    editAction: (about: About = {}) => `Edit ${nounOf(about)}`,
    flagAsOffensive: 'Flag as offensive',
    joinThread: 'Join thread',
    leaveThread: 'Leave thread',
    markAsRead: 'Mark as read',
    markAsUnread: 'Mark as unread',
    menu: 'Menu',
    replyInThread: 'Reply in thread',
};
