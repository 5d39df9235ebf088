import type {Errors} from './OfflineFeedback';
import type {Report} from './reports/Report';
import type {Transaction} from './expenses/Transaction';
import type {TransactionViolations} from './expenses/TransactionViolation';

export interface ReportAttributes {
    reportName: string;
    isEmpty: boolean;
    /** The dot beside the report: something failed, or something waits. */
    brickRoadStatus?: 'error' | 'info';
    requiresAttention: boolean;
    reportErrors: Errors;
}

/** What is derived from each report, by report ID. One object for good: an entry is replaced when it changes, so follow the entries. */
export type AttributesByID = Record<string, ReportAttributes>;

export interface ReportAttributesDerivedValue {
    reports: AttributesByID;
    /** The language that the names are in. */
    locale: string | null;
}

/** Under the keys that the records have in the store. */
export interface TransactionsAndViolations {
    transactions: Record<string, Transaction>;
    violations: Record<string, TransactionViolations>;
}

/** By report ID. */
export type ReportTransactionsAndViolations = Record<string, TransactionsAndViolations>;

/** By workspace ID, then by the report's key. */
export type OutstandingReportsByPolicyID = Record<string, Record<string, Report>>;
