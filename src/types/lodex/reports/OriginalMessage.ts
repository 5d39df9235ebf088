import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {Reservation} from '../travel/Reservation';
import type {Attendee} from '../expenses/Transaction';

export type IOUActionType = ValueOf<typeof CONST.IOU.REPORT_ACTION_TYPE>;
export type PaymentMethodType = ValueOf<typeof CONST.IOU.PAYMENT_TYPE>;

interface Whispered {
    whisperedTo?: number[];
}

export interface OriginalMessageAddComment extends Whispered {
    html?: string;
    /** On the comment that stands for a task. */
    taskReportID?: string;
    mentionedAccountIDs?: number[];
}

export interface IOUDetails {
    amount: number;
    currency: string;
    comment?: string;
}

export interface OriginalMessageIOU extends Whispered {
    type: IOUActionType;
    amount?: number;
    currency?: string;
    comment?: string;
    IOUTransactionID?: string;
    /** Absent for a split, and for an expense that somebody only tracks. */
    IOUReportID?: string;
    participantAccountIDs?: number[];
    paymentType?: PaymentMethodType;
    /** On money that was sent without being asked for. */
    IOUDetails?: IOUDetails;
    payAsBusiness?: boolean;
    bankAccountID?: number;
    /** Of the account from which a workspace has paid by itself. */
    last4Digits?: string;
    /** Paid by a rule of the workspace. */
    automaticAction?: boolean;
    deleted?: string;
    cancellationReason?: string;
    lastModified?: string;
}

/** What the approval, submission and forwarding of a report have in common. */
export interface OriginalMessageReportMoney {
    amount?: number;
    currency?: string;
    expenseReportID?: string;
    /** Done by a rule of the workspace. */
    automaticAction?: boolean;
    /** The submission was scheduled. */
    harvesting?: boolean;
    /** The approver who is away: for whom the actor stood in, and for whom whoever the report was submitted to does. */
    managerOnVacation?: string;
    vacationer?: string;
    /** The accounts of all who were away, and for whom the actor approved. */
    insteadOf?: number[];
    to?: string;
}

/** Old and new values of the fields that changed. */
export interface OriginalMessageModifiedExpense extends Whispered {
    oldComment?: string;
    newComment?: string;
    oldCreated?: string;
    created?: string;
    oldMerchant?: string;
    merchant?: string;
    oldAmount?: number;
    amount?: number;
    oldCurrency?: string;
    currency?: string;
    oldCategory?: string;
    category?: string;
    /** Who chose the category. */
    source?: string;
    oldTag?: string;
    tag?: string;
    oldTaxRate?: string;
    taxRate?: string;
    oldTaxAmount?: number;
    taxAmount?: number;
    oldReimbursable?: string;
    reimbursable?: string;
    oldBillable?: string;
    billable?: string;
    oldAttendees?: Attendee[];
    newAttendees?: Attendee[];
    /** The expense moved between reports. */
    movedToReportID?: string;
    movedFromReport?: string;
}

export interface OriginalMessageTask extends Whispered {
    taskReportID?: string;
    type?: string;
    text?: string;
    html?: string;
}

export interface OriginalMessageApproverChange {
    /** The new approver. */
    mentionedAccountIDs?: number[];
    lastModified?: string;
}

export interface OriginalMessageCard {
    assigneeAccountID?: number;
    /** -1 until the server has assigned the card. */
    cardID?: number;
}

export interface OriginalMessageMemberChange {
    targetAccountIDs?: number[];
    /** The room, when the client knows it, and its name otherwise. */
    reportID?: string | number;
    roomName?: string;
    description?: string;
    email?: string;
    role?: string;
    lastModified?: string;
}

/**
 * A change of a workspace's settings. One shape serves them all: which fields are there depends on the setting, and the
 * sentence made of them checks for what it needs.
 */
export interface OriginalMessagePolicyChangeLog extends OriginalMessageMemberChange {
    /** Which setting of the thing changed. */
    updatedField?: string;
    field?: string;
    oldValue?: string | number | boolean;
    newValue?: string | number | boolean;
    oldName?: string;
    newName?: string;
    name?: string;
    oldCurrency?: string;
    newCurrency?: string;
    currency?: string;
    categoryName?: string;
    taxName?: string;
    tagListName?: string;
    tagName?: string;
    enabled?: boolean;
    count?: number | string;
    customUnitName?: string;
    customUnitRateName?: string;
    oldTaxPercentage?: string;
    newTaxPercentage?: string;
    oldFrequency?: ValueOf<typeof CONST.POLICY.AUTO_REPORTING_FREQUENCIES>;
    newFrequency?: ValueOf<typeof CONST.POLICY.AUTO_REPORTING_FREQUENCIES>;
    updateType?: string;
    fieldName?: string;
    defaultValue?: string;
    optionName?: string;
    optionEnabled?: boolean;
    allEnabled?: boolean;
    toggledOptionsCount?: number;
    oldMaxExpenseAmountNoReceipt?: number;
    newMaxExpenseAmountNoReceipt?: number;
    oldApproverEmail?: string;
    oldApproverName?: string;
    newApproverEmail?: string;
    newApproverName?: string;
    submittersAccountIDs?: number[];
    /** Comment HTML. */
    oldDescription?: string;
    newDescription?: string;
    connectionName?: string;
    value?: boolean;
}

/** The payload of each type of entry that has one. */
export interface OriginalMessages {
    ADDCOMMENT: OriginalMessageAddComment;
    IOU: OriginalMessageIOU;
    REPORTPREVIEW: Whispered & {linkedReportID?: string};

    // The way of a report
    /** What stayed behind of a report knows who had approved that. */
    CREATED: {passedOnBy?: number[]; takenOverBy?: number};
    SUBMITTED: OriginalMessageReportMoney;
    SUBMITTEDCLOSED: OriginalMessageReportMoney;
    APPROVED: OriginalMessageReportMoney;
    UNAPPROVED: OriginalMessageReportMoney;
    FORWARDED: OriginalMessageReportMoney;
    REJECTED: OriginalMessageReportMoney;
    TAKECONTROL: OriginalMessageApproverChange;
    REROUTE: OriginalMessageApproverChange;
    CLOSED: {
        policyName?: string;
        reason?: ValueOf<typeof CONST.REPORT.ARCHIVE_REASON>;
        /** The workspace that an invoice was for. */
        receiverPolicyName?: string;
        /** On a merge of accounts: the one that stays, and the one that is gone. */
        newAccountID?: number;
        oldAccountID?: number;
        lastModified?: string;
        newName?: string;
        oldName?: string;
    };
    REMOVEDFROMAPPROVALCHAIN: {submittersAccountIDs?: number[]; whisperedTo?: number[]};

    // Payment
    REIMBURSEMENTQUEUED: {paymentType?: PaymentMethodType};
    REIMBURSEMENTDEQUEUED: {
        cancellationReason?: ValueOf<typeof CONST.REPORT.CANCEL_PAYMENT_REASONS>;
        expenseReportID?: string;
        amount?: number;
        currency?: string;
    };
    DIRECTORINFORMATIONREQUIRED: {
        bankAccountLastFour?: string;
        currency?: string;
        country?: string;
        policyID?: string;
        bankAccountID?: string;
        completed?: boolean;
    };
    MARKREIMBURSEDFROMINTEGRATION: {amount?: number; currency?: string};

    // Moves and changes
    MOVED: {fromPolicyID?: string; toPolicyID?: string; newParentReportID?: string; movedReportID?: string};
    MOVEDTRANSACTION: {toReportID?: string; fromReportID?: string};
    UNREPORTEDTRANSACTION: {fromReportID?: string};
    CHANGEPOLICY: {fromPolicy?: string; toPolicy?: string; automaticAction?: boolean};
    CHANGEFIELD: {fieldName?: string; newType?: string; newValue?: string; oldType?: string; oldValue?: string};
    RENAMED: {oldName?: string; newName?: string; html?: string; lastModified?: string};
    MODIFIEDEXPENSE: OriginalMessageModifiedExpense;
    MANAGERDETACHRECEIPT: {transactionID?: string; merchant?: string};
    DELETEDTRANSACTION: {amount?: number; currency?: string; merchant?: string};
    DISMISSEDVIOLATION: {reason?: string; violationName?: string};
    SHARE: {to?: string};
    UNSHARE: {to?: string};

    // Whispers that ask for an answer; `resolution` holds it
    ACTIONABLEMENTIONWHISPER: Whispered & {
        inviteeAccountIDs?: number[];
        inviteeEmails?: string[];
        resolution?: 'invited' | 'inviteToSubmitExpense' | 'done' | 'nothing' | null;
        lastModified?: string;
    };
    ACTIONABLEMENTIONINVITETOSUBMITEXPENSECONFIRMWHISPER: Whispered & {resolution?: 'done' | null; lastModified?: string};
    ACTIONABLEREPORTMENTIONWHISPER: Whispered & {
        mentionedAccountIDs?: number[];
        reportActionID?: number;
        reportID?: number;
        resolution?: 'created' | 'nothing' | null;
        lastModified?: string;
    };
    ACTIONABLETRACKEXPENSEWHISPER: Whispered & {transactionID?: string; resolution?: 'nothing' | null; lastModified?: string};
    ACTIONABLEJOINREQUEST: {policyID?: string; accountID?: number; email?: string; choice?: 'accept' | 'decline' | ''};
    ACTIONABLECARDFRAUDALERT: Whispered & {
        cardID?: number;
        maskedCardNumber?: string;
        triggerAmount?: number;
        triggerMerchant?: string;
        currency?: string;
        resolution?: 'recognized' | 'fraud' | null;
    };

    // Accounting
    EXPORTINTEGRATION: {
        /** Display name of the connection. */
        label?: string;
        type?: string;
        lastModified?: string;
        markedManually?: boolean;
        inProgress?: boolean;
        automaticAction?: boolean;
        reimbursableUrls?: string[];
        nonReimbursableUrls?: string[];
    };
    INTEGRATIONSMESSAGE: {label?: string; result?: {success?: boolean; messages?: string[]; link?: {text?: string; url?: string}}};
    INTEGRATIONSYNCFAILED: {label?: string; source?: string; errorMessage?: string};

    // Tasks
    TASKCOMPLETED: OriginalMessageTask;
    TASKREOPENED: OriginalMessageTask;
    TASKCANCELLED: OriginalMessageTask;

    // Cards
    CARDISSUED: OriginalMessageCard;
    CARDISSUEDVIRTUAL: OriginalMessageCard;
    CARDASSIGNED: OriginalMessageCard;
    CARDMISSINGADDRESS: OriginalMessageCard;

    // Travel
    TRIPPREVIEW: {linkedReportID?: string; whisperedTo?: number[]};
    TRAVEL_TRIP_ROOM_UPDATE: OriginalMessageTravelUpdate;

    // Rooms
    INVITETOROOM: OriginalMessageMemberChange;
    REMOVEFROMROOM: OriginalMessageMemberChange;
    LEAVEROOM: OriginalMessageMemberChange;
    UPDATEROOMDESCRIPTION: {description?: string; lastModified?: string};
    UPDATEROOMAVATAR: {avatarURL?: string; lastModified?: string};

    HOROLOOOOLIST: {events?: OutOfOfficeEvent[]; lastModified?: string};
}

/** The booking as it is now, and what happened to it. */
export type OriginalMessageTravelUpdate = Partial<Reservation> & {operation?: string; details?: string};

export interface OutOfOfficeEvent {
    id: string;
    /** How many days it lasts. */
    lengthInDays: number;
    summary: string;
    start: OutOfOfficeTime;
    end: OutOfOfficeTime;
}

export interface OutOfOfficeTime {
    /** In the database's form and in UTC. */
    date: string;
    timezone?: string;
}
