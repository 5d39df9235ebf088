import type {FileObject} from '@src/libs/files/FileUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {
    PlainFields,
    ReceiptState,
    TransactionCustomUnit,
    TransactionParticipant,
    WaypointCollection,
} from '@src/types/lodex/expenses/Transaction';

/** A receipt on its way to the service. Without a state it is scanned when the expense has no amount. */
export type ReceiptFile = FileObject & {
    /** Where this client shows it from until the service has it. */
    source?: string;
    state?: ReceiptState;
    isTestReceipt?: boolean;
    isTestDriveReceipt?: boolean;
};

export interface GpsPoint {
    lat: number;
    long: number;
}

/**
 * An expense in the making, on its whole way from the draft to the command. Amounts have the sign that people see. Actions take the
 * description as it was typed, and hand it to the builders as HTML.
 */
export interface ExpenseFields extends Partial<PlainFields> {
    amount: number;
    currency: string;
    created: string;
    receipt?: ReceiptFile;
    gpsPoint?: GpsPoint;
    taxCode?: string;
    taxAmount?: number;

    /** A typed distance, in the unit of the rate. */
    distance?: number;
    waypoints?: WaypointCollection;
    /** Another name of `waypoints`. */
    validWaypoints?: WaypointCollection;
    customUnitRateID?: string;
    /** How a draft's distance or per diem is worked out. */
    customUnit?: TransactionCustomUnit;

    /** On a part of a split. */
    originalTransactionID?: string;
    source?: string;
    isTestDrive?: boolean;

    /** On a tracked expense that moves: the offer to move it, its entry, and the chat that holds both. */
    actionableWhisperReportActionID?: string;
    linkedTrackedExpenseReportAction?: ReportAction;
    linkedTrackedExpenseReportID?: string;
    isLinkedTrackedExpenseReportArchived?: boolean;
}

export interface ParticipantParams {
    /** Who pays: a person, or a chat with a workspace. */
    participant: TransactionParticipant;
    payeeEmail?: string;
    payeeAccountID?: number;
}

/** What a caller leaves out is read from the store. */
export interface PolicyParams {
    policy?: Policy;
    policyTagList?: PolicyTagLists;
    policyCategories?: PolicyCategories;
    policyRecentlyUsedCategories?: string[];
}

export interface FlowEnd {
    /** False for all but the last expense of a flow. */
    shouldHandleNavigation?: boolean;
    backToReport?: string;
}
