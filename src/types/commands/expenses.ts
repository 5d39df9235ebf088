import type {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import type {PlainFields} from '@src/types/lodex/expenses/Transaction';
import type {JSONText, List, None} from './texts';
import type {NewWorkspace} from './workspaces';

interface Coding extends Partial<Omit<PlainFields, 'merchant' | 'comment' | 'attendees'>> {
    /** The names of the lists by whose position the tags go. */
    tagLists?: JSONText;
    taxCode?: string;
    taxAmount?: number;
}

/** What every creating command says of its expense. */
export interface ExpenseParameters extends Coding {
    transactionID: string;
    amount: number;
    currency: string;
    created: string;
    merchant?: string;
    /** HTML. */
    comment: string;
    attendees?: JSONText;
    receipt?: File;
    receiptFilename?: string;
    receiptState?: string;
    receiptGpsPoints?: JSONText;
    distance?: number;
    distanceUnit?: string;
    waypoints?: JSONText;
    customUnitID?: string;
    customUnitRateID?: string;
    subRates?: JSONText;
    startDateTime?: string;
    endDateTime?: string;
}

/** The IDs of the records that the client has made for an expense. */
export interface ExpenseRecords {
    chatReportID: string;
    createdChatReportActionID?: string;
    moneyRequestReportID: string;
    moneyRequestCreatedReportActionID?: string;
    reportPreviewReportActionID: string;
    moneyRequestPreviewReportActionID?: string;
    transactionThreadReportID?: string;
    createdReportActionIDForThread?: string;
}

interface TestDrive {
    isTestDrive?: boolean;
    testDriveComment?: string;
    testDriveCommentReportActionID?: string;
}

/** An expense on a report. */
export interface RequestedExpense extends ExpenseParameters, ExpenseRecords, TestDrive {
    payerAccountID: number;
    payerEmail: string;
    policyID?: string;
    moneyRequestPreviewReportActionID: string;
}

/** An expense that was tracked before. */
export interface MovedExpense extends RequestedExpense {
    actionableWhisperReportActionID?: string;
    modifiedExpenseReportActionID?: string;
}

/** A tracked expense that goes into a workspace, together with that workspace when the flow has only just made it, and an accountant. */
export interface TrackedInWorkspace extends MovedExpense {
    description?: string;
    policyName?: string;
    policyCurrency?: string;
    policyExpenseChatReportID?: string;
    policyExpenseCreatedReportActionID?: string;
    adminsChatReportID?: string;
    adminsCreatedReportActionID?: string;
    engagementChoice?: string;
    guidedSetupData?: JSONText;
    accountantEmail?: string;
    reportCreationData?: JSONText;
    announceChatReportID?: string;
    announceCreatedReportActionID?: string;
}

export interface SplitExpense extends ExpenseParameters {
    description?: string;
    splits: JSONText;
    reportID: string;
    reportActionID: string;
    createdReportActionID?: string;
    policyID?: string;
    chatType?: string;
}

/** Only what has changed. */
export interface EditedExpense extends Coding {
    transactionID: string;
    reportID?: string;
    reportActionID?: string;
    amount?: number;
    currency?: string;
    created?: string;
    merchant?: string;
    comment?: string;
    description?: string;
    attendees?: JSONText;
    waypoints?: JSONText;
    distance?: number;
    customUnitRateID?: string;
    policyID?: string;
}

interface EntryOnReport {
    reportID: string;
    reportActionID: string;
}

/** Expenses that stay behind when the rest of a report goes on: they move to a report of their own. */
export interface LeftBehind {
    /** Also what is on hold. */
    full?: boolean;
    asideReportID?: string;
    asidePreviewReportActionID?: string;
    asideCreatedReportActionID?: string;
    asideTransactionIDList?: List;
}

export interface Payment extends EntryOnReport, LeftBehind {
    paymentMethodType: string;
    full: boolean;
    paymentPolicyID?: string;
    /** What the user has seen; the service pays no other amount, nor one in another currency. */
    amount?: number;
    amountCurrency?: string;
    /** Whether the user has seen it approved; the service does not pay it then once that is taken back. */
    isApproved?: boolean;
    /** From where the money comes, for an invoice. */
    bankAccountID?: number;
    fundID?: number;
    payAsBusiness?: boolean;
}

/** The workspace in whose name an invoice is paid. One that is made for it comes with all that it needs. */
export type PayingBusiness = {paymentPolicyID: string} | NewWorkspace;

interface MoneyForPerson extends ExpenseParameters, ExpenseRecords {
    paymentMethodType: string;
    recipientAccountID: number;
    recipientEmail: string;
    reportActionID: string;
}

/** The values that stay when expenses become one. */
interface KeptValues
    extends Pick<Coding, 'tagLists' | 'taxCode' | 'taxAmount'>, Required<Omit<Coding, 'tagLists' | 'taxCode' | 'taxAmount'>> {
    amount: number;
    currency: string;
    merchant: string;
    created: string;
    comment: string;
}

export interface KeptDuplicate extends KeptValues {
    transactionID?: string;
    transactionIDList: List;
    reportID?: string;
    receiptID: number;
    attendees?: JSONText;
}

interface Stops {
    transactionID: string;
    waypoints: JSONText;
    customUnitRateID?: string;
    currency?: string;
}

interface MoveToReport {
    transactionList: List;
    reportActionIDList: List;
    reportID: string;
    selfDMReportID?: string;
    selfDMCreatedReportActionID?: string;
}

interface Parts {
    transactionID: string;
    splits: JSONText;
}

export interface ExpenseCommands {
    [WRITE_COMMANDS.REQUEST_MONEY]: RequestedExpense;
    [WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST]: RequestedExpense;
    /** Also one that is shared with others. */
    [WRITE_COMMANDS.CREATE_DISTANCE_REQUEST]: RequestedExpense | SplitExpense;
    [WRITE_COMMANDS.SEND_INVOICE]: RequestedExpense & {companyName?: string; companyWebsite?: string};
    /** For the user alone, or in a workspace. */
    [WRITE_COMMANDS.TRACK_EXPENSE]: ExpenseParameters & Partial<TrackedInWorkspace>;
    [WRITE_COMMANDS.CATEGORIZE_TRACKED_EXPENSE]: TrackedInWorkspace;
    [WRITE_COMMANDS.SHARE_TRACKED_EXPENSE]: TrackedInWorkspace;
    [WRITE_COMMANDS.ADD_TRACKED_EXPENSE_TO_POLICY]: MovedExpense;
    [WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST]: MovedExpense;
    [WRITE_COMMANDS.SPLIT_BILL]: SplitExpense;
    [WRITE_COMMANDS.SPLIT_BILL_AND_OPEN_REPORT]: SplitExpense;
    [WRITE_COMMANDS.START_SPLIT_BILL]: SplitExpense;
    [WRITE_COMMANDS.COMPLETE_SPLIT_BILL]: ExpenseParameters & Pick<SplitExpense, 'policyID' | 'splits'>;
    [WRITE_COMMANDS.CREATE_APP_REPORT]: {
        policyID?: string;
        chatReportID: string;
        moneyRequestReportID: string;
        moneyRequestCreatedReportActionID: string;
        reportPreviewReportActionID: string;
    };

    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_MERCHANT]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_CATEGORY]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAG]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_BILLABLE]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_REIMBURSABLE]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_AMOUNT]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_RATE]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_ATTENDEES]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DESCRIPTION]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DATE]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE]: EditedExpense;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE_RATE]: EditedExpense;
    [WRITE_COMMANDS.SPLIT_TRANSACTION]: Parts;
    [WRITE_COMMANDS.UPDATE_SPLIT_TRANSACTION]: Parts;
    [WRITE_COMMANDS.REVERT_SPLIT_TRANSACTION]: Parts;
    [WRITE_COMMANDS.DELETE_MONEY_REQUEST]: {transactionID: string; reportActionID: string; emptiedReportID?: string};
    [WRITE_COMMANDS.REPLACE_RECEIPT]: {transactionID: string; receipt: File; receiptFilename: string};
    [WRITE_COMMANDS.DETACH_RECEIPT]: {transactionID?: string; reportActionID: string};

    [WRITE_COMMANDS.CHANGE_TRANSACTIONS_REPORT]: MoveToReport;
    [WRITE_COMMANDS.DELETE_APP_REPORT]: Partial<MoveToReport>;
    [READ_COMMANDS.OPEN_UNREPORTED_EXPENSES_PAGE]: {offset: number};

    [WRITE_COMMANDS.MERGE_TRANSACTION]: KeptValues & {
        transactionID: string;
        sourceTransactionID: string;
        receiptTransactionID: string;
        reportID: string;
        attendees?: JSONText;
    };
    [WRITE_COMMANDS.MERGE_DUPLICATES]: KeptDuplicate & {reportActionID: string};
    [WRITE_COMMANDS.RESOLVE_DUPLICATES]: KeptDuplicate & {reportActionIDList: List; dismissedViolationReportActionID: string};
    [WRITE_COMMANDS.DISMISS_VIOLATION]: {name: string; transactionIDList: List; reportActionIDList: List; reportID?: string};
    [WRITE_COMMANDS.MARK_AS_CASH]: {transactionID?: string; reportActionID: string};

    [WRITE_COMMANDS.HOLD_MONEY_REQUEST]: {
        transactionIDList: List;
        reportActionIDList: List;
        commentReportActionIDList: List;
        comment: string;
    };
    [WRITE_COMMANDS.UNHOLD_MONEY_REQUEST]: {transactionID: string; reportActionID: string};
    [WRITE_COMMANDS.REJECT_MONEY_REQUEST]: LeftBehind & {
        transactionID: string;
        comment: string;
        reportActionID: string;
        commentReportActionID: string;
    };
    [WRITE_COMMANDS.MARK_TRANSACTION_VIOLATION_AS_RESOLVED]: {transactionID: string; markedAsResolvedReportActionID: string};

    [WRITE_COMMANDS.SUBMIT_REPORT]: EntryOnReport & LeftBehind & {managerAccountID?: number};
    [WRITE_COMMANDS.RETRACT_REPORT]: EntryOnReport;
    [WRITE_COMMANDS.REOPEN_REPORT]: EntryOnReport;
    [WRITE_COMMANDS.APPROVE_MONEY_REQUEST]: EntryOnReport & LeftBehind & {full: boolean; amount?: number};
    [WRITE_COMMANDS.UNAPPROVE_EXPENSE_REPORT]: EntryOnReport;
    [WRITE_COMMANDS.ASSIGN_REPORT_TO_ME]: EntryOnReport;
    [WRITE_COMMANDS.ADD_REPORT_APPROVER]: EntryOnReport & {newApproverEmail: string};

    [WRITE_COMMANDS.PAY_MONEY_REQUEST]: Payment;
    [WRITE_COMMANDS.PAY_MONEY_REQUEST_WITH_WALLET]: Payment;
    [WRITE_COMMANDS.PAY_INVOICE]: Payment & {payAsBusiness: boolean} & Partial<NewWorkspace>;
    [WRITE_COMMANDS.CANCEL_PAYMENT]: EntryOnReport;
    [WRITE_COMMANDS.SEND_MONEY_ELSEWHERE]: MoneyForPerson;
    [WRITE_COMMANDS.SEND_MONEY_WITH_WALLET]: MoneyForPerson;

    [WRITE_COMMANDS.REPORT_EXPORT]: {
        reportIDList: List;
        connectionName: string;
        type: string;
        optimisticReportActions: JSONText;
        /** Whether the sender knows that the reports have gone before. */
        isAgain: boolean;
    };
    [WRITE_COMMANDS.MARK_AS_EXPORTED]: {markedManually: boolean; data: JSONText};
    [WRITE_COMMANDS.EXPORT_REPORT_TO_CSV]: {reportID: string; transactionIDList: List};
    [WRITE_COMMANDS.EXPORT_REPORT_TO_PDF]: {reportID: string};

    [READ_COMMANDS.GET_ROUTE]: Stops;
    [READ_COMMANDS.GET_ROUTE_FOR_BACKUP]: Stops;
    [READ_COMMANDS.GET_ROUTE_FOR_DRAFT]: Stops;
    [READ_COMMANDS.GET_MAPBOX_ACCESS_TOKEN]: None;
}
