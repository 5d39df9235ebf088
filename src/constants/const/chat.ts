/** The chat list, its dots, message menus and moderation. */
export const chatConstants = {
    /** What the client has done to a record or field and the service has not confirmed yet. */
    RED_BRICK_ROAD_PENDING_ACTION: {
        ADD: 'add',
        DELETE: 'delete',
        UPDATE: 'update',
    },
    /** The dot of a row: red after a failure, green when the user has something to do. */
    BRICK_ROAD_INDICATOR_STATUS: {
        ERROR: 'error',
        INFO: 'info',
    },
    /** Why the chat list shows a report; the first that applies counts. */
    REPORT_IN_LHN_REASONS: {
        IS_FOCUSED: 'isFocused',
        HAS_DRAFT_COMMENT: 'hasDraftComment',
        HAS_GBR: 'hasGBR',
        PINNED_BY_USER: 'pinnedByUser',
        HAS_IOU_VIOLATIONS: 'hasIOUViolations',
        HAS_ADD_WORKSPACE_ROOM_ERRORS: 'hasAddWorkspaceRoomErrors',
        IS_UNREAD: 'isUnread',
        IS_ARCHIVED: 'isArchived',
        IS_SELF_DM: 'isSelfDM',
        DEFAULT: 'default',
    },
    /** Why a report has a green dot; the first that applies counts. */
    REQUIRES_ATTENTION_REASONS: {
        HAS_UNRESOLVED_CARD_FRAUD_ALERT: 'hasUnresolvedCardFraudAlert',
        HAS_JOIN_REQUEST: 'hasJoinRequest',
        IS_UNREAD_WITH_MENTION: 'isUnreadWithMention',
        IS_WAITING_FOR_ASSIGNEE_TO_COMPLETE_ACTION: 'isWaitingForAssigneeToCompleteAction',
        HAS_CHILD_REPORT_AWAITING_ACTION: 'hasChildReportAwaitingAction',
        HAS_MISSING_INVOICE_BANK_ACCOUNT: 'hasMissingInvoiceBankAccount',
    },
    /** Why a report has a red dot; the first that applies counts. */
    RBR_REASONS: {
        HAS_TRANSACTION_THREAD_VIOLATIONS: 'hasTransactionThreadViolations',
        HAS_ERRORS: 'hasErrors',
        HAS_VIOLATIONS: 'hasViolations',
    },
    PRIORITY_MODE: {
        /** Focus mode, with compact rows. */
        GSD: 'gsd',
        DEFAULT: 'default',
    },
    CONTEXT_MENU_TYPES: {
        LINK: 'LINK',
        REPORT_ACTION: 'REPORT_ACTION',
        EMAIL: 'EMAIL',
        REPORT: 'REPORT',
        TEXT: 'TEXT',
    },
    MINI_CONTEXT_MENU_MAX_ITEMS: 4,
    PROMOTED_ACTIONS: {
        PIN: 'pin',
        SHARE: 'share',
        JOIN: 'join',
        MESSAGE: 'message',
        HOLD: 'hold',
    },
    MODERATION: {
        MODERATOR_DECISION_PENDING: 'pending',
        MODERATOR_DECISION_PENDING_HIDE: 'pendingHide',
        MODERATOR_DECISION_PENDING_REMOVE: 'pendingRemove',
        MODERATOR_DECISION_APPROVED: 'approved',
        MODERATOR_DECISION_HIDDEN: 'hidden',
        FLAG_SEVERITY_SPAM: 'spam',
        FLAG_SEVERITY_INCONSIDERATE: 'inconsiderate',
        FLAG_SEVERITY_INTIMIDATION: 'intimidation',
        FLAG_SEVERITY_BULLYING: 'bullying',
        FLAG_SEVERITY_HARASSMENT: 'harassment',
        FLAG_SEVERITY_ASSAULT: 'assault',
        /** What becomes of a flagged message until a moderator has looked at it, from the mildest reason on. */
        DECISION_BY_SEVERITY: {
            spam: 'pending',
            inconsiderate: 'pending',
            intimidation: 'pendingHide',
            bullying: 'pendingHide',
            harassment: 'pendingRemove',
            assault: 'pendingRemove',
        },
    },
} as const;
