import type CONST from '@src/constants/CONST';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {FoundTransaction, SearchGroupBy, SearchSortBy} from '@src/types/lodex/Search';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** The searches that the menu offers. */
export type SearchKey = ValueOf<typeof CONST.SEARCH.SEARCH_KEYS>;

export type SearchAction = ValueOf<typeof CONST.SEARCH.ACTION_TYPES>;

type Person = Partial<PersonalDetails>;

interface WithActions {
    /** What the row's button does: the first of all. */
    action: SearchAction;
    allActions: SearchAction[];
}

/** An expense as the results show it. */
export interface TransactionRow extends FoundTransaction, WithActions {
    kind: 'expense';
    keyForList: string;
    report?: Report;
    policy?: Policy;
    /** The entry by which the expense came onto its report. */
    reportAction?: ReportAction;
    /** The entry that put it on hold. */
    holdReportAction?: ReportAction;
    from: Person;
    to: Person;
    formattedFrom: string;
    formattedTo: string;
    formattedTotal: number;
    formattedMerchant: string;
    date: string;
    /** Where the expense is talked about; "0" while nobody has. */
    transactionThreadReportID: string;
    isFromOneTransactionReport: boolean;
    violations: TransactionViolations;
}

export interface ReportRow extends Report, WithActions {
    kind: 'report';
    report: Report;
    policy?: Policy;
    keyForList: string;
    groupedBy: typeof CONST.SEARCH.DATA_TYPES.EXPENSE_REPORT;
    from: Person;
    to: Person;
    transactions: TransactionRow[];
}

export interface ChatRow {
    kind: 'chat';
    keyForList: string;
    action: ReportAction;
    report?: Report;
    from: Person;
    formattedFrom: string;
    reportName: string;
    created: string;
}

export interface TaskRow extends Report {
    kind: 'task';
    keyForList: string;
    report: Report;
    from: Person;
    assignee: Person;
    parentReport?: Report;
    parentReportName: string;
}

/** All expenses of one person, one card or one withdrawal. */
export interface GroupRow {
    kind: 'group';
    keyForList: string;
    groupedBy: SearchGroupBy;
    from: Person;
    accountID: number;
    displayName: string;
    login: string;
    cardID?: number;
    cardName?: string;
    entryID?: string;
    debitPosted?: string;
    transactions: TransactionRow[];
}

export type SearchRow = TransactionRow | ReportRow | ChatRow | TaskRow | GroupRow;

export type ColumnVisibility = Partial<Record<SearchSortBy, boolean>>;
