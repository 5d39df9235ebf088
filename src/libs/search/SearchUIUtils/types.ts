import type CONST from '@src/constants/CONST';
import type {PersonalDetails} from '@src/types/lodex/PersonalDetails';
import type {Policy} from '@src/types/lodex/Policy';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import type {SearchSortBy} from '@src/types/lodex/Search';
import type {Transaction} from '@src/types/lodex/Transaction';
import type {TransactionViolations} from '@src/types/lodex/TransactionViolation';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** The searches that the menu offers. */
export type SearchKey = ValueOf<typeof CONST.SEARCH.SEARCH_KEYS>;

type Person = Partial<PersonalDetails>;

/** An expense as the results show it. */
export interface TransactionRow extends Transaction {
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

export interface ReportRow extends Report {
    kind: 'report';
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
    parentReportName: string;
}

/** All expenses of one person or one card. */
export interface GroupRow {
    kind: 'group';
    keyForList: string;
    groupedBy: typeof CONST.SEARCH.GROUP_BY.FROM | typeof CONST.SEARCH.GROUP_BY.CARD;
    accountID: number;
    displayName: string;
    login: string;
    cardID?: number;
    cardName?: string;
    transactions: TransactionRow[];
}

export type SearchRow = TransactionRow | ReportRow | ChatRow | TaskRow | GroupRow;

export type ColumnVisibility = Partial<Record<SearchSortBy, boolean>>;
