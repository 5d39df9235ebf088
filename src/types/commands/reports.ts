/*
 * Ties the commands about reports, chats, rooms and tasks to the parameters they take, keyed by
 * the values of the command constants. Shapes that several commands share stand first, and the map
 * refers to them or intersects them with a few fields more. Many entries require IDs of actions or
 * chats that the command is about to create, so the caller has to make those IDs before it sends.
 * JSONText and List are both plain strings to the compiler, so mixing them up goes unnoticed until
 * the text is read.
 */
import type {WRITE_COMMANDS, READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS} from '@src/constants/commands';
import type {JSONText, List} from './texts';

interface Message {
    reportID: string;
    /**
     * Required, so the message has its ID before it is sent. UPDATE_COMMENT and DELETE_COMMENT
     * take the same pair of IDs.
     */
    reportActionID: string;
    /** HTML. */
    reportComment: string;
    /**
     * Optional because one shape serves text, attachments and both together. The compiler
     * therefore does not notice an attachment command without a file.
     */
    file?: File;
    clientCreatedTime: string;
    isOldDeckValetorChat?: boolean;
    /** The sender's own, when it may have changed. */
    timezone?: JSONText;
}

interface Invitation {
    reportID: string;
    inviteeEmails: List;
    accountIDList: List;
}

/** An expense report that goes to another workspace, with the records that it needs there. */
interface ChangeOfWorkspace {
    policyID: string;
    /**
     * Both report IDs are optional, as four commands share this shape; the caller fills in what
     * its command needs.
     */
    reportID?: string;
    iouReportID?: string;
    optimisticReportID: string;
    reportPreviewReportActionID: string;
    changePolicyReportActionID: string;
    dmMovedReportActionID?: string;
    /** Whoever decides over the workspace's account takes a debt there to pay it, so that it stays handed in. */
    isForPayment?: boolean;
    /**
     * These four form two pairs, a chat with the action that records its creation. The type does
     * not hold a pair together, so whoever sets one half has to set the other.
     */
    policyExpenseChatReportID?: string;
    policyExpenseCreatedReportActionID?: string;
    announceChatReportID?: string;
    announceCreatedReportActionID?: string;
}

/** The chat in which an assignee hears of a task. */
interface AssigneeChat {
    /**
     * All three are optional, so a task can be sent without any such chat.
     */
    assigneeChatReportID?: string;
    assigneeChatReportActionID?: string;
    assigneeChatCreatedReportActionID?: string;
}

export interface ReportCommands {
    [WRITE_COMMANDS.OPEN_REPORT]: {
        reportID: string;
        /** The entry around which to load; the newest ones when it is empty. */
        reportActionID: string;
        emailList: List;
        parentReportActionID?: string;
        /**
         * Goes as a File, not as text like the records and lists around it.
         */
        avatar?: File;
        guidedSetupData?: JSONText;
        createdReportActionID?: string;
        chatType?: string;
        reportName?: string;
    };
    /**
     * Takes the same parameters as GET_NEWER_ACTIONS; the direction lies in the command alone. The
     * action to start from is required in both.
     */
    [READ_COMMANDS.GET_OLDER_ACTIONS]: {reportID: string; reportActionID: string};
    [READ_COMMANDS.GET_NEWER_ACTIONS]: {reportID: string; reportActionID: string};
    [WRITE_COMMANDS.READ_NEWEST_ACTION]: {reportID: string; lastReadTime: string};
    [WRITE_COMMANDS.MARK_AS_UNREAD]: {reportID: string; lastReadTime: string; reportActionID?: string};
    /**
     * One time holds for all the reports in the list.
     */
    [WRITE_COMMANDS.MARK_ALL_MESSAGES_AS_READ]: {reportIDList: List; lastReadTime: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.VISIT_PUBLIC_ROOM]: {reportID: string};

    [WRITE_COMMANDS.ADD_COMMENT]: Message;
    [WRITE_COMMANDS.ADD_ATTACHMENT]: Message;
    [WRITE_COMMANDS.ADD_TEXT_AND_ATTACHMENT]: Message;
    [WRITE_COMMANDS.UPDATE_COMMENT]: {reportID: string; reportActionID: string; reportComment: string};
    [WRITE_COMMANDS.DELETE_COMMENT]: {reportID: string; reportActionID: string};
    [WRITE_COMMANDS.FLAG_COMMENT]: {reportActionID: string; severity: string; isDevRequest: boolean};
    [WRITE_COMMANDS.ADD_EMOJI_REACTION]: {
        reportID?: string;
        reportActionID: string;
        emojiCode: string;
        skinTone: number;
        createdAt: string;
    };
    /**
     * Has no skinTone or createdAt, unlike adding, so the emoji code alone says which reaction
     * goes.
     */
    [WRITE_COMMANDS.REMOVE_EMOJI_REACTION]: {reportID?: string; reportActionID: string; emojiCode: string};
    [WRITE_COMMANDS.RESOLVE_ACTIONABLE_MENTION_WHISPER]: {reportActionID: string; resolution: string};
    [WRITE_COMMANDS.RESOLVE_ACTIONABLE_REPORT_MENTION_WHISPER]: {reportActionID: string; resolution: string};
    [WRITE_COMMANDS.DISMISS_TRACK_EXPENSE_ACTIONABLE_WHISPER]: {reportActionID: string};
    [WRITE_COMMANDS.HOROLO_REMOVE_OOO_EVENT]: {googleEventID: string; reportActionID: string};

    [WRITE_COMMANDS.UPDATE_REPORT_PRIVATE_NOTE]: {reportID: string; privateNotes: string};
    [READ_COMMANDS.GET_REPORT_PRIVATE_NOTE]: {reportID: string};

    [READ_COMMANDS.SEARCH_FOR_REPORTS]: {searchInput: string};
    [READ_COMMANDS.SEARCH_FOR_ROOMS_TO_MENTION]: {query: string; policyID: string};

    [WRITE_COMMANDS.INVITE_TO_ROOM]: Invitation;
    [WRITE_COMMANDS.INVITE_TO_GROUP_CHAT]: Invitation;
    /**
     * The account IDs are called targetAccountIDs here but accountIDList for a group chat. Both
     * are a List, yet the names are not interchangeable.
     */
    [WRITE_COMMANDS.REMOVE_FROM_ROOM]: {reportID: string; targetAccountIDs: List};
    [WRITE_COMMANDS.REMOVE_FROM_GROUP_CHAT]: {reportID: string; accountIDList: List};
    [WRITE_COMMANDS.LEAVE_ROOM]: {reportID: string};
    [WRITE_COMMANDS.LEAVE_GROUP_CHAT]: {reportID: string};
    /**
     * JSON rather than a List, since a member and a role belong together and commas alone would
     * not pair them.
     */
    [WRITE_COMMANDS.UPDATE_GROUP_CHAT_MEMBER_ROLES]: {reportID: string; memberRoles: JSONText};

    [WRITE_COMMANDS.ADD_WORKSPACE_ROOM]: {
        reportID: string;
        createdReportActionID: string;
        policyID?: string;
        reportName?: string;
        visibility?: string;
        writeCapability?: string;
        description?: string;
    };
    /**
     * Unlike the other renames, takes policyRoomName and the ID of the action that records the
     * change.
     */
    [WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME]: {reportID: string; policyRoomName: string; renamedRoomReportActionID: string};
    [WRITE_COMMANDS.UPDATE_TRIP_ROOM_NAME]: {reportID: string; reportName: string};
    [WRITE_COMMANDS.UPDATE_GROUP_CHAT_NAME]: {reportID: string; reportName: string};
    [WRITE_COMMANDS.SET_REPORT_NAME]: {reportID: string; reportName: string};
    [WRITE_COMMANDS.UPDATE_ROOM_AVATAR]: {reportID: string; reportActionID: string; file?: File};
    [WRITE_COMMANDS.UPDATE_ROOM_DESCRIPTION]: {reportID: string; reportActionID: string; description: string};
    [WRITE_COMMANDS.UPDATE_ROOM_VISIBILITY]: {reportID: string; visibility: string};
    [WRITE_COMMANDS.UPDATE_REPORT_WRITE_CAPABILITY]: {reportID: string; writeCapability: string};
    [WRITE_COMMANDS.UPDATE_REPORT_NOTIFICATION_PREFERENCE]: {reportID: string; notificationPreference: string};
    /**
     * Carries the state wanted, true or false, despite the word toggle in the command's name.
     */
    [WRITE_COMMANDS.TOGGLE_PINNED_CHAT]: {reportID: string; pinnedValue: boolean};

    [WRITE_COMMANDS.SET_REPORT_FIELD]: {reportID: string; reportFields: JSONText; reportFieldsActionIDs: JSONText};
    [WRITE_COMMANDS.DELETE_REPORT_FIELD]: {reportID: string; fieldID: string};

    [WRITE_COMMANDS.CREATE_TASK]: AssigneeChat & {
        taskReportID: string;
        parentReportID: string;
        parentReportActionID: string;
        createdTaskReportActionID: string;
        htmlTitle: string;
        description?: string;
        assignee: string;
        assigneeAccountID: number;
    };
    /**
     * Title and description are both required, even when one of them stays as it was;
     * changedFields is a comma-separated text beside them.
     */
    [WRITE_COMMANDS.EDIT_TASK]: {
        taskReportID: string;
        editedTaskReportActionID: string;
        htmlTitle: string;
        description: string;
        changedFields: List;
    };
    /**
     * Takes no assigneeAccountID, unlike CREATE_TASK, so the assignee is named by the one string.
     */
    [WRITE_COMMANDS.EDIT_TASK_ASSIGNEE]: AssigneeChat & {taskReportID: string; editedTaskReportActionID: string; assignee: string};
    /**
     * Completing, reopening and cancelling have the same form, but the action's ID has a different
     * name in each.
     */
    [WRITE_COMMANDS.COMPLETE_TASK]: {taskReportID: string; completedTaskReportActionID: string};
    [WRITE_COMMANDS.REOPEN_TASK]: {taskReportID: string; reopenedTaskReportActionID: string};
    [WRITE_COMMANDS.CANCEL_TASK]: {taskReportID: string; cancelledTaskReportActionID: string};

    [WRITE_COMMANDS.CHANGE_REPORT_POLICY]: ChangeOfWorkspace;
    [WRITE_COMMANDS.CHANGE_REPORT_POLICY_AND_INVITE_SUBMITTER]: ChangeOfWorkspace;
    [WRITE_COMMANDS.MOVE_IOU_REPORT_TO_EXISTING_POLICY]: ChangeOfWorkspace;
    [WRITE_COMMANDS.MOVE_IOU_REPORT_TO_POLICY_AND_INVITE_SUBMITTER]: ChangeOfWorkspace;
}
