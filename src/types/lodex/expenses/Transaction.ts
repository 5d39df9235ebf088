import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {ErrorFields, PendingAction, PendingFields} from '../OfflineFeedback';
import type {ReportAction} from '../reports/ReportAction';
import type {Reservation} from '../travel/Reservation';

export type IOURequestType = ValueOf<typeof CONST.IOU.REQUEST_TYPE>;
export type ReceiptState = ValueOf<typeof CONST.IOU.RECEIPT_STATE>;
export type MccGroup = ValueOf<typeof CONST.MCC_GROUPS>;
export type DistanceUnit = 'mi' | 'km';

/** Somebody who was present. */
export interface Attendee {
    email?: string;
    login?: string;
    displayName?: string;
    accountID?: number;
    text?: string;
    searchText?: string;
    avatarUrl?: string;
    selected?: boolean;
}

export interface Waypoint {
    address?: string;
    name?: string;
    lat?: number;
    lng?: number;
    street?: string;
    city?: string;
    state?: string;
    zipCode?: string;
    country?: string;
    keyForList?: string;
    /** On a recent waypoint. */
    pendingAction?: PendingAction | null;
}

/** By "waypoint0", "waypoint1" and so on, in the order of the route. */
export type WaypointCollection = Record<string, Waypoint>;

export interface Route {
    /** In metres. */
    distance: number | null;
    geometry: {
        type?: string;
        /** Longitude and latitude. */
        coordinates: Array<[number, number]> | null;
    };
}

export type Routes = Record<string, Route>;

export interface Receipt {
    /** A server address, or a file of this device. */
    source?: string;
    filename?: string;
    state?: ReceiptState;
    receiptID?: number;
    type?: string;
    isTestDriveReceipt?: boolean;
    /** What was read on it of the kinds that a workspace can prohibit. */
    goods?: Array<ValueOf<typeof CONST.POLICY.PROHIBITED_EXPENSES>>;
    /** What a scan has read on it, whatever the expense says since. */
    read?: {amount: number; currency: string; created?: string};
    /** What a trip's receipt was for. */
    reservationList?: Reservation[];
}

/** Stands among an expense's errors when a receipt could not be uploaded, so that it can be sent again or saved. */
export interface ReceiptError {
    error?: string;
    source: string | null;
    filename: string;
}

export type ReceiptErrors = Record<string, ReceiptError>;

/** One line of a per-diem expense. */
export interface SubRate {
    id: string;
    name: string;
    /** In minor units. */
    rate: number;
    quantity: number;
}

/** How a distance or per-diem expense is worked out. */
export interface TransactionCustomUnit {
    customUnitID?: string;
    customUnitRateID?: string;
    /** The workspace by whose rate a distance was priced. A copied workspace has the rate IDs of its original. */
    policyID?: string;
    name?: ValueOf<Pick<typeof CONST.CUSTOM_UNITS, 'NAME_DISTANCE' | 'NAME_PER_DIEM_INTERNATIONAL'>>;
    /** The distance, in `distanceUnit`. */
    quantity?: number | null;
    distanceUnit?: DistanceUnit;
    defaultP2PRate?: number | null;
    subRates?: SubRate[];
    attributes?: {dates?: {start: string; end: string}};
}

/** One part of an expense that is being split. */
export interface SplitExpense {
    transactionID: string;
    amount: number;
    description?: string;
    category?: string;
    tags?: string[];
    /** The names of the lists by whose position the tags go. */
    tagLists?: string[];
    created: string;
    merchant?: string;
    statusNum?: number;
    reportID?: string;
    reimbursable?: boolean;
}

/** What one person owes of a split bill. */
export interface Split {
    accountID?: number;
    email?: string;
    amount?: number;
}

/** What people type or choose in an expense beside its amount, day and tax. `EXPENSE_FIELDS` has a row for each. */
export interface PlainFields {
    merchant: string;
    category: string;
    tag: string;
    /** The description, as comment HTML. */
    comment: string;
    reimbursable: boolean;
    billable: boolean;
    attendees: Attendee[];
}

export type PlainField = keyof PlainFields;

/** What an expense is about, with everything that depends on its kind. */
export interface TransactionComment extends Partial<Pick<PlainFields, 'comment' | 'attendees'>> {
    type?: ValueOf<typeof CONST.TRANSACTION.TYPE>;
    /** On parts of a split. */
    source?: string;
    /** The expense that this one was split from. */
    originalTransactionID?: string;

    waypoints?: WaypointCollection;
    customUnit?: TransactionCustomUnit;
    /** The route is being looked up. */
    isLoading?: boolean;

    /** On the shared record of a split bill. */
    splits?: Split[];
    /** On the draft of a split: the planned parts and their sum. */
    splitExpenses?: SplitExpense[];
    splitExpensesTotal?: number;
    /** On the draft of a split: somebody has changed the planned parts. */
    areSplitExpensesChanged?: boolean;
    /** On the draft of a split that was refused: the expenses as they were before it, as text. */
    splitFrom?: string;

    /** ID of the entry that put the expense on hold. */
    hold?: string | null;
    /** When each person dismissed a violation: by its name, then by login. */
    dismissedViolations?: Record<string, Record<string, string | number>>;
    liabilityType?: ValueOf<typeof CONST.TRANSACTION.LIABILITY_TYPE>;
    isDemoTransaction?: boolean;
}

/** Somebody, a chat or a workspace that an expense in the making is for. */
export interface TransactionParticipant {
    accountID?: number;
    login?: string;
    displayName?: string;
    reportID?: string;
    policyID?: string;
    chatType?: string;
    ownerAccountID?: number;
    selected?: boolean;
    isSelected?: boolean;
    isPolicyExpenseChat?: boolean;
    isOwnPolicyExpenseChat?: boolean;
    isSelfDM?: boolean;
    isSender?: boolean;
    isInvoiceRoom?: boolean;
    isOptimisticAccount?: boolean;
    iouType?: ValueOf<typeof CONST.IOU.TYPE>;
    text?: string;
    alternateText?: string;
    searchText?: string;
    keyForList?: string;
    phoneNumber?: string;
}

/** Whom a tracked expense is shared with. */
export interface Accountant {
    accountID?: number;
    login?: string;
}

/** By account ID; amounts that the user typed are marked. */
export type SplitShares = Record<string, {amount: number; isModified?: boolean} | null>;

/**
 * One expense, saved or in the making. Amounts are in minor units; on an expense report they are stored negative.
 * A `modified...` field wins over its plain twin.
 */
export interface Transaction extends Partial<Omit<PlainFields, 'merchant' | keyof TransactionComment>> {
    transactionID: string;
    /** "0" for an expense on no report. */
    reportID?: string;
    amount: number;
    currency: string;
    /** The day of the expense. */
    created: string;
    /** When the record was made, or the expense last came onto a report without having been submitted. */
    inserted?: string;
    merchant: string;
    comment?: TransactionComment;

    /** What an expense in another currency counts for in its report's, as the service converted it. */
    convertedAmount?: number;

    modifiedAmount?: number | '';
    modifiedCurrency?: string;
    modifiedCreated?: string;
    modifiedMerchant?: string;
    modifiedWaypoints?: WaypointCollection;
    modifiedMCCGroup?: MccGroup;

    /** A code of the workspace's tax table. */
    taxCode?: string;
    taxAmount?: number;
    taxRate?: string;

    receipt?: Receipt;
    filename?: string;
    hasEReceipt?: boolean;
    routes?: Routes;

    // On a draft
    /** The names of the lists by whose position its tags go. */
    tagLists?: string[];
    iouRequestType?: IOURequestType;
    /** Begun from the button that creates anything, not from a chat. */
    isFromGlobalCreate?: boolean;
    /** What the address of the flow's first page names; the draft itself may have moved to another report since. */
    startReportID?: string;
    /** Tells the flows apart: all of them have the same addresses. */
    flowID?: string;
    participants?: TransactionParticipant[];
    participantsAutoAssigned?: boolean;
    splitShares?: SplitShares;
    accountant?: Accountant;
    /** The offer to move a tracked expense, and the expense that moves. */
    actionableWhisperReportActionID?: string;
    linkedTrackedExpenseReportAction?: ReportAction;
    linkedTrackedExpenseReportID?: string;

    // From a card
    cardID?: number;
    cardName?: string;
    cardNumber?: string;
    bank?: string;
    managedCard?: boolean;
    status?: ValueOf<typeof CONST.TRANSACTION.STATUS>;
    /** The day the bank posted it. */
    posted?: string;
    mccGroup?: MccGroup;
    /** What was paid, in the currency of the purchase. */
    originalAmount?: number;
    originalCurrency?: string;
    shouldShowOriginalAmount?: boolean;

    /** The expense that this one was split from. */
    parentTransactionID?: string;
    isLoading?: boolean;

    pendingAction?: PendingAction | null;
    pendingFields?: PendingFields | null;
    errors?: Record<string, string | ReceiptError> | null;
    errorFields?: ErrorFields<'route' | (string & {})> | null;
}

/** What is kept so far while duplicates are reviewed. */
export interface ReviewDuplicates {
    /** The expense under review, its report, and the expenses that look the same. */
    transactionID: string;
    reportID?: string;
    duplicates: string[];
    merchant?: string;
    category?: string;
    tag?: string;
    /** The names of the lists by whose position the tag goes, as JSON. */
    tagLists?: string;
    description?: string;
    comment?: TransactionComment;
    taxCode?: string;
    billable?: boolean;
    reimbursable?: boolean;
}
