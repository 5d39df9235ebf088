import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {Errors, OfflineFeedback, PendingAction} from '../OfflineFeedback';
import type {PolicyReportField} from '../workspaces/PolicyReportField';
import type {ReportActionName} from './ReportAction';
import type {ReportNextStep} from './ReportNextStep';
import type {TripData} from '../travel/TripData';

export type ReportType = ValueOf<typeof CONST.REPORT.TYPE> | ValueOf<typeof CONST.REPORT.UNSUPPORTED_TYPE>;
export type ChatType = ValueOf<typeof CONST.REPORT.CHAT_TYPE>;
export type StateNum = ValueOf<typeof CONST.REPORT.STATE_NUM>;
export type StatusNum = ValueOf<typeof CONST.REPORT.STATUS_NUM>;
export type NotificationPreference = ValueOf<typeof CONST.REPORT.NOTIFICATION_PREFERENCE>;
export type WriteCapability = ValueOf<typeof CONST.REPORT.WRITE_CAPABILITIES>;
export type RoomVisibility = ValueOf<typeof CONST.REPORT.VISIBILITY>;
export type ReportPermission = ValueOf<typeof CONST.REPORT.PERMISSIONS>;

export interface Participant extends OfflineFeedback<'role' | 'notificationPreference'> {
    /** Why a change of the role was refused. */
    errors?: Errors;
    /** "hidden" keeps the report out of this person's inbox. */
    notificationPreference?: NotificationPreference;
    role?: ValueOf<typeof CONST.REPORT.ROLE>;
    permissions?: ReportPermission[];
}

/** By account ID. */
export type Participants = Record<string, Participant>;

export interface PrivateNote {
    /** Comment HTML. */
    note?: string;
    pendingAction?: PendingAction | null;
    errors?: Errors | null;
}

export type InvoiceReceiver =
    | {type: 'individual'; accountID: number}
    /** With an account ID where somebody had the invoices in person before they paid one as that business. */
    | {type: 'policy'; policyID: string; accountID?: number};

/** Beside the record's own fields, the names of changes that create a chat or report, and the keys of its report fields. */
export type ReportPendingField =
    | 'createChat'
    | 'createReport'
    | 'addWorkspaceRoom'
    | 'reportName'
    | 'description'
    | 'avatar'
    | 'nextStep'
    | 'partial'
    | 'role'
    | (string & {});

/** A conversation, or something that holds money: every chat, room, task, expense report and invoice is one. */
export interface Report extends OfflineFeedback<ReportPendingField> {
    reportID: string;
    type?: ReportType;
    /** Only chats have one; a chat between two people and the thread of an expense have none. */
    chatType?: ChatType | '';
    /** The stored name; empty when the name is worked out for display. */
    reportName?: string;
    /** Comment HTML. */
    description?: string;
    /** A room's own picture. */
    avatarUrl?: string;
    visibility?: RoomVisibility;
    /** Who may post. */
    writeCapability?: WriteCapability;
    permissions?: ReportPermission[];
    isPinned?: boolean;

    // The workspace it belongs to
    policyID?: string;
    /** As the server last sent it, for when the workspace is not in the store. */
    policyName?: string | null;
    /** The workspace's name when the chat was made. */
    oldPolicyName?: string;
    policyAvatar?: string | null;
    /** The signed-in user's own chat with a workspace. */
    isOwnPolicyExpenseChat?: boolean;

    // People
    /** Creator of a chat or task, submitter of an expense report, payee of an IOU, sender of an invoice; 0 for nobody. */
    ownerAccountID?: number;
    /** Who is expected to act: payer, approver, receiver or assignee. */
    managerID?: number;
    /** The approvers in whose place the manager has the report, since they are away, or were so when it came. */
    insteadOf?: number[];
    participants?: Participants;
    invoiceReceiver?: InvoiceReceiver;

    // Where it hangs
    parentReportID?: string;
    /** The entry of the parent report that this report grows out of. */
    parentReportActionID?: string;
    /** The chat that holds a money report. */
    chatReportID?: string;
    /** On a chat: the money report that is open in it. */
    iouReportID?: string;
    /** False when the signed-in user cannot see the parent report. */
    hasParentAccess?: boolean;
    /** On a chat made up here: the chat that turned out to exist already. */
    preexistingReportID?: string;

    // Money, in the currency's minor unit; expense reports and invoices hold negative totals
    stateNum?: StateNum;
    statusNum?: StatusNum;
    total?: number;
    unheldTotal?: number;
    nonReimbursableTotal?: number;
    unheldNonReimbursableTotal?: number;
    currency?: string;
    /** As the server counts them, for when the expenses are not in the store. */
    transactionCount?: number;
    fieldList?: Record<string, PolicyReportField>;
    nextStep?: ReportNextStep | null;
    /** A payment has started and waits for the payee to add a bank account. */
    isWaitingOnBankAccount?: boolean;
    /** A payment of it was taken back. */
    isCancelledIOU?: boolean;
    hasReportBeenReopened?: boolean;
    hasReportBeenRetracted?: boolean;
    created?: string;
    submitted?: string;
    approved?: string;

    // On a chat: something in it waits for the signed-in user
    hasOutstandingChildRequest?: boolean;
    hasOutstandingChildTask?: boolean;

    // Reading, and the newest visible entry
    lastReadTime?: string;
    lastVisibleActionCreated?: string;
    lastVisibleActionLastModified?: string;
    lastMessageText?: string;
    lastMessageHtml?: string;
    lastActorAccountID?: number | null;
    lastActionType?: ReportActionName;
    lastMentionedTime?: string | null;

    /** On a task: it was deleted, and only its replies are left. */
    isDeletedParentAction?: boolean;

    /** By the account ID of whoever keeps the note. */
    privateNotes?: Record<string, PrivateNote>;
    /** On trip rooms: the booking. */
    tripData?: TripData;
}
