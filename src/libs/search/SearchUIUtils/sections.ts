import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getOriginalMessage, isDeletedAction, isMoneyRequestAction, shouldReportActionBeVisible} from '@src/libs/reports/ReportActionsUtils';
import {canUserPerformWriteAction, getReportName, isOpenReport} from '@src/libs/reports/ReportUtils';
import {shouldShowViolation} from '@src/libs/expenses/TransactionUtils';
import type {PersonalDetailsList} from '@src/types/lodex/PersonalDetails';
import type {Policy} from '@src/types/lodex/Policy';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction, ReportActions} from '@src/types/lodex/ReportAction';
import type {SearchQueryJSON, SearchResultsData} from '@src/types/lodex/Search';
import type {Transaction} from '@src/types/lodex/Transaction';
import type {TransactionViolations} from '@src/types/lodex/TransactionViolation';
import type {ChatRow, GroupRow, ReportRow, SearchRow, TaskRow, TransactionRow} from './types';
import {getPerson, getPersonName, getToFieldValueForTransaction, getTransactionItemCommonFormattedProperties} from './values';

const {REPORT, POLICY, REPORT_ACTIONS, REPORT_METADATA, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {DATA_TYPES, GROUP_BY, REPORT_STATUS_NUMS, STATUS} = CONST.SEARCH;
const MONEY_REPORTS: ReadonlyArray<string | undefined> = [CONST.REPORT.TYPE.EXPENSE, CONST.REPORT.TYPE.IOU, CONST.REPORT.TYPE.INVOICE];

interface Family<Record> {
    prefix: string;
    records: Map<string, Record>;
}

/** The results sorted by what they are, each under its own ID. */
interface Results {
    reports: Map<string, Report>;
    policies: Map<string, Policy>;
    transactions: Map<string, Transaction>;
    violations: Map<string, TransactionViolations>;
    reportActions: Map<string, ReportActions>;
    people: PersonalDetailsList;
}

function readResults(data: SearchResultsData): Results {
    const results: Results = {
        reports: new Map(),
        policies: new Map(),
        transactions: new Map(),
        violations: new Map(),
        reportActions: new Map(),
        people: data.personalDetailsList ?? {},
    };
    const families = [
        {prefix: REPORT, records: results.reports},
        {prefix: POLICY, records: results.policies},
        {prefix: TRANSACTION, records: results.transactions},
        {prefix: TRANSACTION_VIOLATIONS, records: results.violations},
        {prefix: REPORT_ACTIONS, records: results.reportActions},
    ] as ReadonlyArray<Family<unknown>>;
    for (const [key, value] of Object.entries(data)) {
        const family = families.find(({prefix}) => key.startsWith(prefix));
        if (value) {
            family?.records.set(key.slice(family.prefix.length), value);
        }
    }
    return results;
}

/** The entries that brought each expense onto its report, and those that put it on hold. */
export function createReportActionsLookupMaps({reportActions, transactions}: Pick<Results, 'reportActions' | 'transactions'>) {
    const moneyRequestActions = new Map<string, ReportAction>();
    const all = new Map<string, ReportAction>();
    for (const actions of reportActions.values()) {
        for (const action of Object.values(actions)) {
            all.set(action.reportActionID, action);
            const transactionID = isMoneyRequestAction(action) ? getOriginalMessage(action)?.IOUTransactionID : undefined;
            if (transactionID) {
                moneyRequestActions.set(transactionID, action);
            }
        }
    }
    const holdActions = new Map<string, ReportAction>();
    for (const {transactionID, comment} of transactions.values()) {
        const hold = comment?.hold ? all.get(comment.hold) : undefined;
        if (hold) {
            holdActions.set(transactionID, hold);
        }
    }
    return {moneyRequestActions, holdActions};
}

/** Whether a report is in one of the statuses that a query asks for. */
export function isReportInStatus(report: Report | undefined, status: SearchQueryJSON['status']): boolean {
    const statuses = [status].flat().filter(Boolean);
    return (
        statuses.length === 0 ||
        statuses.some((name) => (name === STATUS.EXPENSE.UNREPORTED ? !report : !!report && REPORT_STATUS_NUMS[name] === report.statusNum))
    );
}

export interface SectionsParams {
    /** The search whose results these are. */
    query: Pick<SearchQueryJSON, 'type' | 'status' | 'groupBy'>;
    data: SearchResultsData | undefined;
    currentUserEmail: string;
    /** Keys of the reports on which something is being done; they stay in sight until it is finished. */
    isActionLoadingSet?: ReadonlySet<string>;
}

function buildTransactionRows(results: Results, {query, currentUserEmail, isActionLoadingSet}: SectionsParams): TransactionRow[] {
    const {moneyRequestActions, holdActions} = createReportActionsLookupMaps(results);
    const countByReport = new Map<string, number>();
    for (const {reportID = ''} of results.transactions.values()) {
        countByReport.set(reportID, (countByReport.get(reportID) ?? 0) + 1);
    }
    return [...results.transactions.values()].flatMap((transaction): TransactionRow[] => {
        const {transactionID, reportID = CONST.REPORT.UNREPORTED_REPORT_ID} = transaction;
        const report = results.reports.get(reportID);
        const isBusy = isActionLoadingSet?.has(`${REPORT_METADATA}${reportID}`);
        if (!transactionID || (!isBusy && !isReportInStatus(report, query.status))) {
            return [];
        }
        const policy = results.policies.get(report?.policyID ?? '');
        const reportAction = moneyRequestActions.get(transactionID);
        const from = getPerson(results.people, reportAction?.actorAccountID ?? report?.ownerAccountID);
        const to = getToFieldValueForTransaction(transaction, report, results.people, reportAction);
        return [
            {
                ...transaction,
                kind: 'expense',
                keyForList: transactionID,
                report,
                policy,
                reportAction,
                holdReportAction: holdActions.get(transactionID),
                from,
                to,
                ...getTransactionItemCommonFormattedProperties(transaction, from, to, report),
                transactionThreadReportID: reportAction?.childReportID ?? CONST.REPORT.UNREPORTED_REPORT_ID,
                isFromOneTransactionReport: (report?.transactionCount ?? countByReport.get(reportID)) === 1,
                violations: (results.violations.get(transactionID) ?? []).filter(({name}) =>
                    shouldShowViolation(report, policy, name, currentUserEmail),
                ),
            },
        ];
    });
}

function buildReportRows(results: Results, params: SectionsParams): ReportRow[] {
    const rows = new Map<string, ReportRow>();
    for (const report of results.reports.values()) {
        const isBusy = params.isActionLoadingSet?.has(`${REPORT_METADATA}${report.reportID}`);
        if (MONEY_REPORTS.includes(report.type) && (isBusy || isReportInStatus(report, params.query.status))) {
            rows.set(report.reportID, {
                ...report,
                kind: 'report',
                keyForList: report.reportID,
                groupedBy: DATA_TYPES.EXPENSE_REPORT,
                from: {},
                to: isOpenReport(report) ? {} : getPerson(results.people, report.managerID),
                transactions: [],
                pendingAction: report.pendingAction ?? report.pendingFields?.preview,
            });
        }
    }
    for (const transaction of buildTransactionRows(results, params)) {
        const row = rows.get(transaction.reportID ?? '');
        if (row) {
            row.transactions.push(transaction);
            row.from = getPerson(results.people, row.ownerAccountID);
            // Not every report says when it began; its newest expense is close to it
            if (!results.reports.get(row.reportID)?.created && (row.created ?? '') < transaction.date) {
                row.created = transaction.date;
            }
        }
    }
    return [...rows.values()];
}

function buildGroupRows(groupedBy: GroupRow['groupedBy'], transactions: TransactionRow[]): GroupRow[] {
    const groups = new Map<string, GroupRow>();
    for (const transaction of transactions) {
        const {from, cardID, cardName} = transaction;
        const owner = String(from.accountID ?? 0);
        const key = groupedBy === GROUP_BY.FROM ? owner : `${cardID ?? cardName ?? ''} ${owner}`;
        const group = groups.get(key) ?? {
            kind: 'group',
            keyForList: `${CONST.SEARCH.GROUP_PREFIX}${key}`,
            groupedBy,
            accountID: from.accountID ?? 0,
            displayName: getPersonName(from, true),
            login: from.login ?? '',
            ...(groupedBy === GROUP_BY.CARD && {cardID, cardName}),
            transactions: [],
        };
        group.transactions.push(transaction);
        groups.set(key, group);
    }
    return [...groups.values()];
}

function buildChatRows({reportActions, reports, policies, people}: Results): ChatRow[] {
    return [...reportActions].flatMap(([reportID, actions]) => {
        const report = reports.get(reportID);
        const canWrite = canUserPerformWriteAction(report);
        return Object.entries(actions).flatMap(([key, action]): ChatRow[] => {
            const {TYPE} = CONST.REPORT.ACTIONS;
            const isLeftOut = action.actionName !== TYPE.ADD_COMMENT || isDeletedAction(action);
            if (isLeftOut || !shouldReportActionBeVisible(action, key, canWrite)) {
                return [];
            }
            const from = getPerson(people, action.actorAccountID);
            return [
                {
                    kind: 'chat',
                    keyForList: action.reportActionID,
                    action,
                    report,
                    from,
                    formattedFrom: getPersonName(from),
                    reportName: getReportName(report, policies.get(report?.policyID ?? '')),
                    created: action.created,
                },
            ];
        });
    });
}

function buildTaskRows({reports, people}: Results): TaskRow[] {
    return [...reports.values()]
        .filter(({type}) => type === CONST.REPORT.TYPE.TASK)
        .map((report) => ({
            ...report,
            kind: 'task',
            keyForList: report.reportID,
            report,
            reportName: getReportName(report),
            from: getPerson(people, report.ownerAccountID),
            assignee: getPerson(people, report.managerID),
            parentReportName: getReportName(reports.get(report.parentReportID ?? '')),
        }));
}

/** Turns the records that a search has brought into the rows that show them. */
export function getSections(params: SectionsParams): SearchRow[] {
    const {query, data} = params;
    const results = readResults(data ?? {});
    switch (query.type) {
        case DATA_TYPES.CHAT:
            return buildChatRows(results);
        case DATA_TYPES.TASK:
            return buildTaskRows(results);
        case DATA_TYPES.EXPENSE_REPORT:
        case DATA_TYPES.INVOICE:
            return buildReportRows(results, params);
        default: {
            const rows = buildTransactionRows(results, params);
            return query.groupBy === GROUP_BY.FROM || query.groupBy === GROUP_BY.CARD ? buildGroupRows(query.groupBy, rows) : rows;
        }
    }
}
