import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type ViolationName = ValueOf<typeof CONST.VIOLATIONS>;
export type ViolationType = ValueOf<typeof CONST.VIOLATION_TYPES>;

/** What the message of a violation needs to know; which fields are there depends on its name. */
export interface TransactionViolationData {
    rejectedBy?: string;
    rejectReason?: string;
    /** An amount with its currency, as the server wrote it. */
    formattedLimit?: string;
    /** The limit is for all that a report has of a category. */
    isTotal?: boolean;
    surcharge?: number;
    invoiceMarkup?: number;
    /** In days. */
    maxAge?: number;
    tagName?: string;
    tagListName?: string;
    tagListIndex?: number;
    /** The tag levels that are missing. */
    errorIndexes?: number[];
    category?: string;
    taxName?: string;
    brokenBankConnection?: boolean;
    isAdmin?: boolean;
    email?: string;
    member?: string;
    isTransactionOlderThan7Days?: boolean;
    pendingPattern?: boolean | string;
    tooltip?: string;
    message?: string;
    field?: string;
    comment?: string;
    prohibitedExpenseRule?: string | string[];
    displayPercentVariance?: number;
    /** IDs of the other expenses that look the same. */
    duplicates?: string[];
    /** What a changed amount differs from. */
    type?: ValueOf<typeof CONST.MODIFIED_AMOUNT_VIOLATION_DATA>;
    /** Why the receipt has not met its card transaction. */
    rterType?: ValueOf<typeof CONST.RTER_VIOLATION_TYPES>;
}

/** A rule of the workspace that an expense breaks. */
export interface TransactionViolation {
    name: ViolationName;
    type: ViolationType;
    data?: TransactionViolationData;
    showInReview?: boolean;
}

export type TransactionViolations = TransactionViolation[];

/** Empty report fields, by violation and then by field. */
export type ReportViolations = Partial<Record<'fieldRequired', Record<string, object>>>;
